namespace Game;

/// <summary>The player's wallet, and the tables of the game and of the world that runs.</summary>
public sealed partial class DataCenter : SingleInstance<DataCenter>
{
    public const string gdPath = "GameData/global_data";

    private const int FirstEventWorld = 1000;

    private readonly Dictionary<int, SceneData> settings = [];

    public DataCenter()
    {
        Node.Survives = true;
        gd.Init();
    }

    public GameData gd { get; } = DataManager.ReadObject<GameData>(gdPath);
    public GameSceneData gsd { get; private set; } = new();

    /// <summary>Reads what belongs to the world that starts, and the wallet as it was saved.</summary>
    public void Load()
    {
        int world = GameManager.Instance.WorldId;
        gsd = DataManager.ReadObject<GameSceneData>(ScenePath(world));
        gsd.Init();
        if (world >= FirstEventWorld) gsd.activityData.Init();
        LoadItems();
    }

    public static string ScenePath(int world) => world < FirstEventWorld ? $"GameData/SceneData/game_scene_{world}" : $"ActivityData/{world}/game_scene";

    internal SceneData GetSettings(int world)
    {
        if (!settings.TryGetValue(world, out var known)) settings[world] = known = SceneData.Read(world);
        return known;
    }
}
