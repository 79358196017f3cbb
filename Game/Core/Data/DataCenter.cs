namespace Game;

/// <summary>The player's wallet, and the tables of the game and of the world that runs.</summary>
public sealed partial class DataCenter : SingleInstance<DataCenter>
{
    public const string gdPath = "GameData/global_data";

    /// <summary>What is the same in all home worlds.</summary>
    public const string HomeScenes = "GameData/SceneData/home_scenes";

    private readonly Dictionary<int, SceneData> settings = [];

    public DataCenter()
    {
        Node.Survives = true;
        gd.Init();
    }

    /// <summary>The number of the world that runs.</summary>
    public int WorldId { get; private set; } = Worlds.First;

    public GameData gd { get; } = DataManager.ReadObject<GameData>(gdPath);
    public GameSceneData gsd { get => field ??= GameSceneData.Read(WorldId); private set; }

    /// <summary>A world begins, with tables of its own.</summary>
    public void Load(int world)
    {
        WorldId = world;
        gsd = GameSceneData.Read(world);
        KeepGood();
    }

    protected override void OnCreate() => LoadItems();

    internal SceneData GetSettings(int world)
    {
        if (!settings.TryGetValue(world, out var known)) settings[world] = known = SceneData.Read(world);
        return known;
    }
}
