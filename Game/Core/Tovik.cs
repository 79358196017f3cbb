namespace Game;

/// <summary>Small questions that many features ask.</summary>
public static class Tovik
{
    /// <summary>The environment variable that allows keys that players must not have.</summary>
    public const string DeveloperSwitch = "VESPER_DEVELOPER";

    /// <summary>The game was started with the developers' switch, which allows keys that players must not have.</summary>
    public static bool IsMyDevice() => Environment.GetEnvironmentVariable(DeveloperSwitch) == "1";

    /// <summary>Whether a point of the world is to be seen; its very edge is not.</summary>
    public static bool IsInViewport(Vector3 point)
    {
        var view = Stage.Current.Camera.ToScreen(point) / Stage.Current.Camera.Screen;
        return view is { X: > 0 and < 1, Y: > 0 and < 1 };
    }
}
