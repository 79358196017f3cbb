namespace Game;

/// <summary>Brings the player from the start of the program into a world, and from one world into another.</summary>
public sealed partial class LoadingManager : SingleInstance<LoadingManager>
{
    private const float SecondsBefore = 1, SwitchSeconds = 0.2f;

    private readonly Splash? splash;
    private readonly LoadingBase? mainLoading;
    private bool hasFinished = true, isSceneReady;

    /// <summary>Loads nothing by itself, which is how a single room is tried out.</summary>
    public LoadingManager() => Node.Survives = true;

    /// <summary>Begins the game with a splash, and a screen that covers the way into the first world.</summary>
    public LoadingManager(Splash splash, LoadingBase mainLoading) : this() => Children = [this.mainLoading = mainLoading, this.splash = splash];

    /// <summary>No loading screen covers the world.</summary>
    public static bool isLoadingFinish { get => Instance.hasFinished; set => Instance.hasFinished = value; }

    /// <summary>A loading screen can be seen; it stays a little longer than the world takes to load.</summary>
    public bool IsCovering => !hasFinished || Node.Find<LoadingBase>() is not null;

    /// <summary>All units of the world are set up.</summary>
    public static bool isLoadSceneFinish { get => Instance.isSceneReady; set => Instance.isSceneReady = value; }

    /// <summary>The player has left an event; the next home world takes note of it.</summary>
    public bool IsEventBack { get; set; }

    protected override Node Home => Stage.Current.Screen;

    /// <summary>Goes to another world. Asked for a second one on the way, it stays with the first.</summary>
    public void GotoWorldLoading(int worldId)
    {
        if (!hasFinished) return;
        if (!Scenes.Exists(worldId))
        {
            ToastManager.Show(Texts.ComeBackLater());
            return;
        }
        Keys.NowWorld.Value = worldId;
        GameTimeManager.Instance.ClearAllAction(); // what there is to tell after a long pause is for the next world
        hasFinished = false;
        Run(Switch(worldId));
    }

    protected override void OnStart()
    {
        if (splash is not null && mainLoading is not null) Run(ColdStart(splash, mainLoading));
    }

    // Whatever a world opens while it starts stays below the loading screen.
    protected override void OnLateUpdate() => Node.ToFront();

    private async Routine ColdStart(Splash logo, LoadingBase screen)
    {
        hasFinished = false;
        await logo.Show();
        screen.StartLoading();
        await Load(screen, WorldAtStart);
    }

    private async Routine Switch(int worldId)
    {
        var screen = Node.Add(new SwitchWorldLoading(worldId));
        screen.StartLoading();
        await Seconds(SwitchSeconds);
        await Load(screen, () => worldId);
    }

    private async Routine Load(LoadingBase screen, Func<int> choose)
    {
        await Until(() => SDKGAAnalytics.isLoadAbFinish);
        isSceneReady = false;
        await Seconds(SecondsBefore);
        int world = choose();
        await Stage.Load(() => Scenes.Open(world));
        await WaitForOpenAd();
        AppMgr.Instance.Loading();
        await Creep(screen);
        screen.EndLoading();
    }

    /// <summary>Nobody starts in an event, nor in a world that is not there any more.</summary>
    private static int WorldAtStart()
    {
        if (WorldKind.Of(Keys.NowWorld.Value).IsEvent) Keys.NowWorld.Value = Keys.WorldBeforeEvent.Value;
        return Scenes.Exists(Keys.NowWorld.Value) ? Keys.NowWorld.Value : Worlds.First;
    }
}
