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

    public GameData gd { get; } = DataManager.ReadObject<GameData>(gdPath);
    public GameSceneData gsd { get; private set; } = new();

    /// <summary>Reads what belongs to the world that starts, and the wallet as it was saved.</summary>
    public void Load()
    {
        gsd = GameManager.Kind.ReadScene(GameManager.Instance.WorldId);
        gsd.Init();
        LoadItems();
    }

    internal SceneData GetSettings(int world)
    {
        if (!settings.TryGetValue(world, out var known)) settings[world] = known = SceneData.Read(world);
        return known;
    }
}
