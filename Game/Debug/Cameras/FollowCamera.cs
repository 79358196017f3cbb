namespace Game;

/// <summary>Lets a developer pick somebody by a tap, follows him, and looks at him from any side.</summary>
public sealed class FollowCamera : SingleInstance<FollowCamera>
{
    private const float DegreesPerPixel = 0.2f;

    private float sizeBefore, distance = 20;

    /// <summary>Degrees away from where players look from.</summary>
    public float Turn { get => Stage.Camera.Yaw - Camera.UsualYaw; set => Look(value, Tilt); }

    /// <inheritdoc cref="Turn"/>
    public float Tilt { get => Stage.Camera.Tilt - Camera.UsualTilt; set => Look(Turn, value); }

    /// <summary>Half the visible height.</summary>
    public float Distance
    {
        get => distance;
        set
        {
            distance = value;
            if (GM.isGMCameraFollow) CameraManager.Instance.SetCameraSizeOnValue(value);
        }
    }

    /// <summary>From now on a tap picks somebody, or no longer.</summary>
    public void Switch(bool isOn)
    {
        GM.isGMCameraFollow = isOn;
        if (isOn)
        {
            sizeBefore = CameraManager.Instance.GetCameraSize();
            WorkbenchKey.Instance.Close();
            return;
        }
        GM.isOnGMCameraFollow = false;
        CameraManager.Instance.CameraFollowStop();
        CameraManager.Instance.SetCameraSizeOnValue(sizeBefore);
        CameraManager.Instance.isLimit = true;
        (Stage.Camera.Yaw, Stage.Camera.Tilt) = (Camera.UsualYaw, Camera.UsualTilt);
    }

    /// <summary>Follows the person at that point of the screen. Of several it is the one behind.</summary>
    public void OnClick(Vector2 pos)
    {
        if (Stage.Space.All(pos).Select(hit => hit.Node.Find<Character>()).LastOrDefault(person => person is not null) is not { } person) return;
        Follow(person);
        CameraManager.Instance.SetCameraSizeOnValue(distance);
    }

    /// <summary>Follows somebody or other.</summary>
    public void FollowAnybody()
    {
        var people = CharacterManager.Instance.characters;
        if (GM.isGMCameraFollow && people.Count > 0) Follow(people[Stage.Random.Next(Math.Max(people.Count - 1, 1))]);
    }

    /// <summary>A drag turns the camera about him.</summary>
    public void Swing(Vector2 way) => Look(Turn + DegreesPerPixel * way.X, Tilt - DegreesPerPixel * way.Y);

    // A world begins as players see it.
    protected override void OnCreate()
    {
        (Stage.Camera.Yaw, Stage.Camera.Tilt) = (Camera.UsualYaw, Camera.UsualTilt);
        GM.isOnGMCameraFollow = false;
        sizeBefore = CameraManager.Instance.WantedSize; // taps may have picked people in the last world already
    }

    private static void Follow(Character person)
    {
        GM.isOnGMCameraFollow = true;
        CameraManager.Instance.isLimit = false;
        CameraManager.Instance.CameraFollow(person);
    }

    private void Look(float turn, float tilt)
    {
        if (GM.isGMCameraFollow)
            (Stage.Camera.Yaw, Stage.Camera.Tilt) = (Camera.UsualYaw + turn, Camera.UsualTilt + Math.Clamp(tilt, -45, 45));
    }
}
