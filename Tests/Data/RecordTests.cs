using System.Numerics;
using System.Text.Json;
using Engine;
using Game;

namespace Tests;

public sealed class RecordTests
{
    private readonly Stage stage = new();

    [Fact]
    public void What_a_table_leaves_out_keeps_its_own_value_and_a_list_replaces_the_old_one()
    {
        var table = Read<GameSceneData>("""{ "cameraBoundary": { "maxSize": 12, "CameraStartPosition": { "x": 1, "y": 2 } }, "starLevelRelationConfigs": [{ "VaultNumbers": [5] }] }""");

        Assert.Equal((10, 12, new Vector2(1, 2), 0.8f),
            (table.cameraBoundary.minSize, table.cameraBoundary.maxSize, table.cameraBoundary.CameraStartPosition, table.sceneBase.OfflineCoefficient));
        Assert.Equal([5], table.starLevelRelationConfigs[0].VaultNumbers);
        Assert.Equal([60, 80], Read<GameData>("{}").baseData.RatTime);
    }

    [Fact]
    public void Repair_points_of_a_building_take_turns()
    {
        var table = Read<RepairTable>("""{ "repairPoints": [{ "id": 1, "buildingId": 11 }, { "id": 2, "buildingId": 11 }] }""");
        table.Init();

        Assert.Equal([1, 2, 1], Enumerable.Range(0, 3).Select(_ => table.TryGetRepairPointMsg(BuildingType.Churches, out var point) ? point.id : 0));
        Assert.False(table.TryGetRepairPointMsg(BuildingType.Canteen, out _));
    }

    [Fact]
    public void An_event_world_has_names_and_worth_for_its_resources()
    {
        var table = Read<ActivityData>("""{ "DesName": ["Honey:ActivityCoin1", "Wax:ActivityCoin1", "Wine:ActivityCoin2"], "CoinBaselines": ["Honey:2.5/K", "Wine:300"] }""");

        Assert.Equal(("Honey", ""), (table.GetName(ResourcesType.ActivityCoin1), table.GetName(ResourcesType.Coin)));
        Assert.Equal(("2500", "300"), ($"{table.BaselineDic[ResourcesType.ActivityCoin1]}", $"{table.BaselineDic[ResourcesType.ActivityCoin2]}"));
    }

    [Fact]
    public void Evolutions_without_a_model_keep_the_one_before()
    {
        var table = Read<UnitEvolveLimit>("""{ "unitEvolveDatas": [{ "ChangemodelIndex": 3 }, {}, { "ChangemodelIndex": 5 }] }""");
        table.Init();

        Assert.Equal([(3, true), (3, false), (5, true)], table.unitEvolveDatas.Select(row => (row.ChangemodelIndex, row.IsChangeMode)));
    }

    [Fact]
    public void Amounts_say_what_is_counted_in_minutes()
    {
        LanguageManager.Instance.ChangeText(LanguageManager.All[1]);

        Assert.Equal(["1500 Min.", "12,35K"], [new ResourcesData(ResourcesType.Income, "1.5/K").GetResourcesCurrencyText(),
            new ResData(ResourcesType.Money, new Currency(12345)).GetResourcesCurrencyText()]);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Ids_tell_building_and_kind()
    {
        Assert.Equal((UnitType.ChurchesIncome, 11, 108, 13, 0),
            (BuildUnitId.GetUnitType(110201), BuildUnitId.GetBuildId(110201), BuildUnitId.GetBuildId(1080101), BuildUnitId.GetBuildId(13),
                BuildUnitId.GetBuildId(1102)));
        Assert.Equal((UnitOrBuildType.Unit, UnitOrBuildType.Build), (BuildUnitId.GetIdType(101), BuildUnitId.GetIdEventType(101)));
        Assert.Equal((170106, 10, 130110), (BuildUnitId.GetUnitId(UnitType.LibraryRoom, 6), BuildUnitId.GetUnitList(1301).Count,
            BuildUnitId.GetUnitList(1301)[^1]));
        Assert.Equal((BuildingType.None, BuildingType.GiftReception), (BuildUnitId.GetBuildingType(9), BuildUnitId.GetBuildingType(50)));
    }

    private static T Read<T>(string table) => JsonSerializer.Deserialize<T>(table, DataManager.Options)!;
}
