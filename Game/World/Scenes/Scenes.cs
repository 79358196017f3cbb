namespace Game;

/// <summary>Every world by its id, and what lives from the start of the program to its end.</summary>
public static class Scenes
{
    private static readonly Dictionary<int, Func<Node>> Worlds = new() { [2] = () => new World2() };

    public static bool Exists(int world) => Worlds.ContainsKey(world);

    /// <summary>Begins the game: the splash, the first loading screen, then the world the player was in.</summary>
    public static void Launch()
    {
        var stage = Stage.Current;
        stage.Root.Add([new SDKManager(), new LanguageManager(), new AudioManager(), new AppMgr(), new ClientManager()]);
        stage.Screen.Node.Add(new LoadingManager(new Splash(), new LoadingCanvas()));
    }

    public static Node Open(int world)
    {
        Stage.Current.Root.Add(new GameManager { WorldId = world, StartsWorld = true }); // first, so that whatever is built next can ask it
        return Worlds[world]();
    }
}
