namespace Play;

// The buildings that families visit, at work.
public static partial class Gallery
{
    private const float NewFamilyEvery = 6;

    /// <summary>The two buildings in the world, three minutes after it has opened.</summary>
    [Wide]
    public static void ChurchAndCanteen(Stage stage)
    {
        World(stage);
        CameraManager.Instance.MoveToLookatPointByTime(new(5, 0, 5), 1);
        stage.Play(seconds: 120);
    }

    /// <summary>The same when everything has been bought.</summary>
    [Wide]
    public static void GrownChurchAndCanteen(Stage stage)
    {
        SaveLevels(5, BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.Dormitory);
        ChurchAndCanteen(stage);
    }

    public static void Church1(Stage stage) => Work(stage, new Churches(), level: 1);
    public static void Church2(Stage stage) => Work(stage, new Churches(), level: 2);
    public static void Church3(Stage stage) => Work(stage, new Churches(), level: 3);
    public static void Church4(Stage stage) => Work(stage, new Churches(), level: 4);
    public static void Church5(Stage stage) => Work(stage, new Churches(), level: 5);

    public static void Canteen1(Stage stage) => Work(stage, new Canteen(), level: 1);
    public static void Canteen2(Stage stage) => Work(stage, new Canteen(), level: 2);
    public static void Canteen3(Stage stage) => Work(stage, new Canteen(), level: 3);
    public static void Canteen4(Stage stage) => Work(stage, new Canteen(), level: 4);
    public static void Canteen5(Stage stage) => Work(stage, new Canteen(), level: 5);

    /// <summary>A building of that level, with all its units as far as they can be there, and families that come one after the other.</summary>
    private static void Work(Stage stage, BuildSceneBase building, int level)
    {
        stage.Root.Add([building, Garden.Lawn(), new NunsPathManager { CivilianOutPath = new LinePath(new(20, 0, -12), new(30, 0, -12)) }]);
        Grow(building.unitId, level);
        stage.Camera.Target = new(2, 0, -2);
        stage.Camera.Size = building is Canteen ? 17 : 14;
        for (int i = 0; i < 12; i++)
        {
            stage.Play(seconds: NewFamilyEvery);
            var nun = CharacterManager.Instance.CreateCharacter(new(-13, 0, -10), CharacterType.Nun);
            var family = CharacterManager.Instance.CreateCivilian(new(-14, 0, -10));
            nun.CList.AddRange(family.GetClistIncludeMyself());
            family.FollowCharacter = nun;
            building.InBuilding(nun);
        }
        stage.Play(seconds: 4);
    }

    private static void Grow(int building, int level)
    {
        GameManager.Instance.GetStarRelationData();
        SaveLevels(level, building);
        UpgradeManager.Instance.Init();
        UpgradeManager.Instance.InitUnit();
    }

    /// <summary>Every unit has come as far as it can in a building of that level.</summary>
    private static void SaveLevels(int level, params int[] buildings)
    {
        var table = DataManager.ReadObject<SceneUpgradeData>($"GameData/UpgradeData/SceneUpgradeData{GameManager.Instance.WorldId}");
        table.Init();
        foreach (var row in table.buildModleData.Where(row => buildings.Contains(row.BuildingId)))
        {
            SavedLevels.Set(row.BuildingId, level);
            foreach (int unit in row.AllUnitIdList)
            {
                SavedLevels.Set(unit, Math.Max(1, table.UpgradeChargeDataDic[unit].GetMaxLevel() * level / 5));
                SavedLevels.SetEvolutions(unit, level - 1);
            }
        }
    }
}
