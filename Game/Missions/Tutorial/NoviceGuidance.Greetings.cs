namespace Game;

// How the worlds receive somebody who comes for the first time.
public sealed partial class NoviceGuidance
{
    private const int FirstFamilies = 3;
    private const float GateSize = 11;

    /// <summary>Families wait at the gate until it has been opened for them.</summary>
    private async Routine OpenTheGate()
    {
        var camera = CameraManager.Instance;
        var (home, size) = (camera.Position, camera.GetCameraSize());
        await Say(1);
        await Say(2);
        if (Stage.Root.Find<GateDoors>() is not { } doors) return;
        camera.isLimit = false; // the gate stands at the edge of the ground
        await camera.LookAt(doors.Position, GateSize);
        (BuildManager.Instance.GetBuild(BuildUnitId.Reception) as Reception)?.AdsComeFamily(FirstFamilies);
        await doors.Open();
        await camera.LookAt(home, size);
        camera.isLimit = true;
    }

    private async Routine Greet()
    {
        await Say(1);
        await Say(2);
    }
}
