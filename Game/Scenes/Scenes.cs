using System.Runtime.CompilerServices;

namespace Game;

/// <summary>Every world by its id, and what lives from the start of the program to its end.</summary>
public static class Scenes
{
    public static bool Exists(int world) => world is Worlds.Snow or Worlds.Bright or Worlds.Ember or Worlds.Harvest;

    /// <summary>Gets the recipes of all that can be seen ready in the background, and builds what the first picture shows many of.</summary>
    public static Task Preload() => Task.Run(static () =>
    {
        foreach (var recipes in (Type[])[typeof(Skins), typeof(Motions), typeof(Garden), typeof(Furniture), typeof(Bodies), typeof(Themes), typeof(Icons)])
            RuntimeHelpers.RunClassConstructor(recipes.TypeHandle);
        foreach (var shape in (Shape[])[Garden.Balustrade, Garden.LampPost, Garden.FlowerBed, Garden.Bush, Garden.BellTower, Garden.Gate, Garden.Bench,
            .. Garden.BlossomTrees]) _ = shape.Mesh;
    });

    /// <summary>Reads the large tables that every start needs, and those of the world the player was in, while the window opens.</summary>
    public static void ReadTables()
    {
        DataManager.Preload(typeof(GameData), typeof(GameSceneData), typeof(SceneUpgradeData), typeof(DirectorJsonData), typeof(IconConfig), typeof(ShopData));
        DataManager.ReadAhead<GameData>(DataCenter.gdPath);
        DataManager.ReadAhead<ShopData>("GameData/shop_data");
        DataManager.ReadAhead<InAppPurchaseConfig>("GameData/shop_iap");
        DataManager.ReadAhead<IconConfig>("GameData/icons_config");
        DataManager.ReadAhead<MunicipalConfig>("GameData/municipal_data");
        DataManager.ReadAhead<PuzzleJsonData>("GameData/PuzzleData");
        int world = Keys.NowWorld.Value;
        if (WorldKind.Of(world).IsEvent) return;
        GameSceneData.ReadAhead(world);
        DataManager.ReadAhead<SceneUpgradeData>($"GameData/UpgradeData/SceneUpgradeData{world}");
        DataManager.ReadAhead<MissionData>("GameData/mission_data");
        DataManager.ReadAhead<DirectorJsonData>("GameData/manager_data");
    }

    /// <summary>Begins the game: the splash, the first loading screen, then the world the player was in.</summary>
    public static void Launch()
    {
        var stage = Stage.Current;
        stage.Root.Add([new Analytics(), new SDKManager(), new LanguageManager(), new AudioManager(), new AppMgr(), new ClientManager()]);
        stage.Screen.Node.Add(new LoadingManager(new Splash(), new LoadingCanvas()));
    }

    public static Node Open(int world)
    {
        Stage.Current.Root.Add(new GameManager { WorldId = world, StartsWorld = true }); // first, so that whatever is built next can ask it
        Theme.Now.Apply(Stage.Current);
        Stage.Current.Root.Add(new GameTimeCtrl());
        return GameManager.Kind.MakeScene();
    }
}
