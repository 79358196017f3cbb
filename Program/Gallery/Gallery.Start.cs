namespace Play;

// The way into the game and from world to world.
public static partial class Gallery
{
    public static void Logo(Stage stage) => Launch(stage, seconds: 0.9f);
    public static void Loading(Stage stage) => Launch(stage, seconds: 2.5f);

    /// <summary>The real game, half a minute after its start.</summary>
    public static void Start(Stage stage) => Launch(stage, seconds: 35);

    public static void Travel(Stage stage) => GoTo(stage, Worlds.First);
    public static void TravelToFair(Stage stage) => GoTo(stage, Worlds.Harvest);

    private static void GoTo(Stage stage, int world)
    {
        Launch(stage, seconds: 10);
        GameManager.Instance.SwitchScene(world);
        stage.Play(seconds: 0.8f);
    }

    private static void Launch(Stage stage, float seconds)
    {
        Scenes.Launch();
        stage.Play(seconds);
    }
}
