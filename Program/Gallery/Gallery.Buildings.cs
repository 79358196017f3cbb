namespace Play;

// Any building by its name, as it is in the middle of the game, or at the level that follows the name: Canteen5.
public static partial class Gallery
{
    private const float NewFamilyEvery = 6;

    private static Action<Stage>? FindBuilding(string name)
    {
        int level = char.IsDigit(name[^1]) ? name[^1] - '0' : 3;
        var type = typeof(BuildSceneBase).Assembly.GetTypes()
            .FirstOrDefault(type => type.IsSubclassOf(typeof(BuildSceneBase)) && Is(type, name.TrimEnd('1', '2', '3', '4', '5')));
        return type is null || Make(type) is not { } make ? null : stage => Work(stage, (BuildSceneBase)make(), level);
    }

    /// <summary>
    /// All its units have come as far as they can at that level. Families come one after the other to where they pray or eat, nuns to where they
    /// sleep, wheat to where it is brewed, soldiers to where weapons are made, and to any other building those whose tours lead there.
    /// </summary>
    private static void Work(Stage stage, BuildSceneBase building, int level)
    {
        stage.Root.Add([building, Garden.Lawn(), new NunsPathManager { CivilianOutPath = new LinePath(new(20, 0, -12), new(30, 0, -12)) }]);
        GameManager.Instance.GetStarRelationData();
        SaveLevels(level, building.unitId);
        UpgradeManager.Instance.Init();
        UpgradeManager.Instance.InitUnit();
        NoviceGuidance.Instance.isFinishGuide = true;
        stage.Camera.Target = new(2, 0, -2);
        stage.Camera.Size = 15;
        bool forFamilies = IsVisitedBy(CharacterType.Civilian, building), forGuests = IsVisitedBy(CharacterType.VIP, building);
        for (int i = 0; i < 12; i++)
        {
            stage.Play(seconds: NewFamilyEvery);
            if (building is Churches or Canteen) BringFamily(building);
            if (building is Dormitory) BringTiredNun(building);
            if (forFamilies || forGuests) BringAudience(building, isNoble: forGuests && (!forFamilies || i % 4 == 1));
            if (building is BrewingHouse brewery) brewery.wheatWarehouse.AddNumber(8);
            if (building is Arsenal) building.InBuilding(CharacterManager.Instance.CreateCharacter(new(-0.5f, 0, -9), CharacterType.Soldier));
        }
        stage.Play(seconds: 4);
    }

    // The first buildings have people of their own, and so has the one where guests arrive.
    private static bool IsVisitedBy(CharacterType kind, BuildSceneBase building) =>
        building is not VIPDormitory && BuildingFacts.Of(building.unitId) is { Site: not null } facts && facts.Tours.Any(tour => tour.Visitor == kind);

    private static void BringFamily(BuildSceneBase building)
    {
        var nun = CharacterManager.Instance.CreateCharacter(new(-13, 0, -10), CharacterType.Nun);
        var family = CharacterManager.Instance.CreateCivilian(new(-14, 0, -10));
        nun.CList.AddRange(family.GetClistIncludeMyself());
        family.FollowCharacter = nun;
        building.InBuilding(nun);
    }

    private static void BringAudience(BuildSceneBase house, bool isNoble)
    {
        var people = CharacterManager.Instance;
        var leader = isNoble ? people.CreateNun(CharacterType.VIPNun) : people.CreateCivilian(default);
        if (isNoble)
        {
            var guest = people.CreateCharacter(default, CharacterType.VIP);
            people.CreateFamily(guest, default, 1);
            guest.FollowCharacter = leader;
            leader.CList.AddRange(guest.GetClistIncludeMyself());
        }
        foreach (var member in leader.GetClistIncludeMyself()) member.Position = house.Entrance!.For(leader);
        house.InBuilding(leader);
    }

    private static void BringTiredNun(BuildSceneBase building)
    {
        var nun = CharacterManager.Instance.CreateCharacter(new(-13, 0, -10), CharacterType.Nun);
        nun.PhysicalStrength = 0;
        building.InBuilding(nun);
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
                int reached = Math.Max(1, table.UpgradeChargeDataDic[unit].GetMaxLevel() * level / 5);
                var evolutions = table.unitEvolveLimitDic.GetValueOrDefault(table.UnitDataDic[unit].UnitEvolveLimitId)?.unitEvolveDatas ?? [];
                SavedLevels.Set(unit, reached);
                SavedLevels.SetEvolutions(unit, evolutions.Count(evolution => evolution.level < reached));
            }
        }
    }
}
