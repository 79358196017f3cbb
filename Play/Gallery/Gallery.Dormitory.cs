namespace Play;

public static partial class Gallery
{
    /// <summary>The dormitory as it is in the beginning, with more nuns than beds.</summary>
    public static void FirstBeds(Stage stage) => Bedtime(stage, level: 1, beds: 1, lamps: 0);

    /// <summary>The dormitory half grown.</summary>
    public static void MoreBeds(Stage stage) => Bedtime(stage, level: 3, beds: 6, lamps: 3);

    /// <summary>The dormitory with all there is to buy.</summary>
    public static void AllBeds(Stage stage) => Bedtime(stage, level: 5, beds: 10, lamps: 10);

    private static void Bedtime(Stage stage, int level, int beds, int lamps)
    {
        var dormitory = Open(stage, new Dormitory(), level, (BuildUnitId.DormitoryBedNumber, beds), (BuildUnitId.DormitoryIncomeDecoration, lamps), (BuildUnitId.DormitoryRestoreTime, 1));
        for (int i = 0; i < beds + 4; i++)
        {
            var nun = CharacterManager.Instance.CreateNuns(CharacterType.Nun);
            nun.Position = new(-12, 0, -8);
            stage.Play(seconds: 0.9f);
            nun.NunTakeLantern(true);
            nun.M_NunLife?.InitLife(0);
            dormitory.InBuilding(nun);
        }
        stage.Play(seconds: 12);
    }

    /// <summary>A building by itself on a lawn, with levels that nobody has paid for.</summary>
    private static T Open<T>(Stage stage, T building, int level, params (int Unit, int Level)[] units) where T : BuildSceneBase
    {
        stage.Camera.Target = new(0, 0, -1);
        stage.Camera.Size = 9;
        stage.Root.Add(Garden.Lawn());
        UpgradeManager.Instance.Init();
        stage.Root.Add(building);
        BuildManager.Instance.UnlockBuild(building.unitId);
        BuildManager.Instance.BuildUpGrade(building.unitId, level);
        foreach (var (unit, unitLevel) in units)
        {
            UpgradeManager.Instance.UnitDic[unit].UpgradeToLevel(unitLevel);
            BuildManager.Instance.UnitUpGrade(unit, unitLevel);
        }
        stage.Play(seconds: 1);
        return building;
    }
}
