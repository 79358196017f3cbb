namespace Game;

public static partial class Workbench
{
    private static FollowCamera Follower => FollowCamera.Instance;
    private static FreeCamera Flyer => FreeCamera.Instance;

    private static Drawer Cameras => new("Camera",
        new("Follow who is tapped", "Stop following", static () => GM.isGMCameraFollow, static isOn => Follower.Switch(isOn)),
        new("Follow anybody", static () => Follower.FollowAnybody()) { IsPossible = static () => GM.isGMCameraFollow },
        new("Fly", "Stop flying", static () => Flyer.IsFlying, static isOn => Flyer.SetFreeShow(isOn)),
        new("Show the sticks", "Hide the sticks", static () => Flyer.ShowsSticks, static isOn => Flyer.ShowsSticks = isOn))
    {
        Dials =
        [
            new(static value => $"Turned {value:0}", -180, 180, 0, static value => Follower.Turn = value),
            new(static value => $"Tilted {value:0}", -45, 45, 0, static value => Follower.Tilt = value),
            new(static value => $"Distance {value:0}", 5, 60, 20, static value => Follower.Distance = value),
        ],
    };
}
