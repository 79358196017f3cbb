namespace Game;

/// <summary>Brings the player from the start of the program into a world, and from one world into another.</summary>
public sealed partial class LoadingManager : SingleInstance<LoadingManager>
{
    /// <summary>Where a new player begins.</summary>
    public const int FirstWorld = 2;

    private bool hasFinished = true, isSceneReady;

    public LoadingManager() => Node.Survives = true;

    /// <summary>No loading screen covers the world.</summary>
    public static ref bool isLoadingFinish => ref Instance.hasFinished;

    /// <summary>All units of the world are set up.</summary>
    public static ref bool isLoadSceneFinish => ref Instance.isSceneReady;

    /// <summary>The player has left an event; the next home world takes note of it.</summary>
    public bool IsEventBack { get; set; }

    protected override Node Home => Stage.Current.Screen;

    public void GotoWorldLoading(int worldId) { }
}
