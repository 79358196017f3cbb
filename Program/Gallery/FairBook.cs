namespace Play;

/// <summary>The fair on somebody's second day. What he has bought is made up; all that follows from it stands in the tables.</summary>
public static class FairBook
{
    private const int Carts = 5;

    /// <summary>
    /// The levels of what makes the goods, of the tools, the barn and the director, and how many work there. Nobody gathers honey at the moment, and the
    /// last house is still to be built.
    /// </summary>
    public static readonly (int Makes, int Tools, int Barn, int Leader, int Working)[] Houses =
        [(128, 50, 57, 6, 6), (111, 43, 55, 5, 0), (97, 38, 50, 4, 5), (81, 32, 45, 4, 4), (71, 28, 40, 3, 4), (50, 20, 31, 2, 3), (0, 0, 0, 1, 0)];

    /// <summary>In each cottage that he has built.</summary>
    private static readonly int[] Beds = [8, 8, 6, 3];

    private static readonly int[] Skills = [4, 2, 6, 10];

    public static readonly EventSceneUpgradeData Prices = Read<EventSceneUpgradeData>("SceneUpgradeData");
    public static readonly EventWarehouseData Trade = Read<EventWarehouseData>("WarehouseData");
    public static readonly EventDirectorAllData People = Read<EventDirectorAllData>("manager_data");

    private static readonly EventCreateConsumeData[] Recipes = Read<GameSceneData>("game_scene").activityData.consumeDatas;

    /// <summary>Saves everything as he left it, for the fair that is opened next.</summary>
    public static void Save() => Save(Houses, Beds, Carts);

    /// <summary>Saves a fair at which nothing is left to be bought.</summary>
    public static void SaveAll() =>
        Save([.. HarvestFair.Houses.Select(static _ => (Makes: 200, Tools: 80, Barn: 60, Leader: 10, Working: 6))], [8, 8, 8, 8, 8, 8], carts: 10);

    private static void Save((int Makes, int Tools, int Barn, int Leader, int Working)[] houses, int[] beds, int carts)
    {
        for (int i = 0; i < houses.Length; i++)
        {
            var (makes, tools, barn, leader, working) = houses[i];
            var house = Prices.buildModleData[i];
            Keep(house.AllUnitIdList[0], makes);
            Keep(house.AllUnitIdList[1], tools);
            Keep(house.BuildingId, makes == 0 ? 0
                : (house.buildUpgradeDatas.FirstOrDefault(level => level.NeedMainUnitIdLevel >= makes) ?? house.buildUpgradeDatas[^1]).level);
            PlayerPrefsDictionary.SetInt($"{ActivitySave.BuildPeopleNumber}{house.BuildingId}", working);
            PlayerPrefsDictionary.SetInt($"{ActivitySave.A_Directore}{People.DirectorDatas[i].Id}", leader);
            PlayerPrefsDictionary.SetInt($"Active_{Goods.All[i].Type}_Level", barn);
            PlayerPrefsDictionary.SetInt($"Active_{Goods.All[i].Type}_Sell", working > 0 ? 1 : 0);
        }
        for (int i = 0; i < beds.Length; i++)
        {
            var cottage = Prices.buildModleData.First(row => row.BuildingId == HarvestFair.Cottages[i].Id);
            Keep(cottage.BuildingId, 1);
            Keep(cottage.MainUnitId, Array.FindIndex(LevelsOf(cottage.MainUnitId), level => level.value == $"{beds[i]}") + 1);
            PlayerPrefsDictionary.SetInt($"{ActivitySave.BuildPeopleNumber}{cottage.BuildingId}", beds[i]);
        }
        for (int i = 0; i < Skills.Length; i++) PlayerPrefsDictionary.SetInt($"{ActivitySave.SkillLevel}{i + 1}", Skills[i]);
        PlayerPrefsDictionary.SetInt(ActivitySave.Active_Car, carts);
        foreach (var over in (string[])[ActivitySave.MissionFirstIn, "EventProgress_First", "IRAclaimReward"]) PlayerPrefsDictionary.SetInt(over, 1);
        foreach (var bag in ShopManager.ShopData.eventScenePacks) PlayerPrefsDictionary.SetInt($"product_res_pack_first_{bag.productId}", 1);
        PlayerPrefsDictionary.SetInt("IncentiveRaffleActivityCount", 2);

        static void Keep(int id, int level) => PlayerPrefsDictionary.SetInt($"{Worlds.Harvest}_{id}", level);
    }

    public static T Read<T>(string table) => DataManager.ReadObject<T>($"ActivityData/1001/{table}");

    /// <summary>What a unit does and costs, level by level from 1 up.</summary>
    public static ChargeData[] LevelsOf(int unit) => Prices.upgradeChargeData.First(row => row.Id == unit).chargeData;

    /// <summary>What goes into one of it, and how much of that.</summary>
    public static (int House, float Share)[] Needs(int house) => [.. Recipes[house].ConsumeStr.Select(need => need.Split(':'))
        .Select(need => (Array.FindIndex(Recipes, row => row.CreateStr == need[0]), float.Parse(need[1])))];
}
