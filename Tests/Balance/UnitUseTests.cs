using Engine;
using Game;
using Xunit.Abstractions;

namespace Tests;

/// <summary>What is bought has to be felt: a full house in which one unit has stayed at level 1 takes clearly less.</summary>
[Trait("Category", "Long")]
public sealed class UnitUseTests(ITestOutputHelper output)
{
    private const int LastLevel = 5, Speed = 8, Warming = 10, Minutes = 40;
    private const double LeastUse = 0.03;

    // Through these every family goes, and nobody else pays here. Later guests bring most of the money.
    private static readonly int[] House = [BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.Dormitory, BuildUnitId.Farm];

    [Fact]
    public void Every_unit_that_has_been_left_behind_holds_up_the_whole_house()
    {
        double full = (Measure(leftBehind: 0, seed: 1) + Measure(leftBehind: 0, seed: 2)) / 2;
        var units = House.SelectMany(id => UpgradeManager.Instance.BuildingDic[id].UnitList)
            .Where(unit => unit is { chargeType: UpgradeChargeType.Count or UpgradeChargeType.Time, Table.UnitShowNeedId: 0 });
        var uses = units.ToArray().AsParallel().Select(unit => (Type: (UnitType)unit.UnitTypeId, Use: full / Measure(unit.UnitId, seed: 1) - 1)).ToArray();
        foreach (var (type, use) in uses) output.WriteLine($"{type}: {use:0 %}");
        Assert.All(uses, unit => Assert.True(unit.Use > LeastUse, $"From level 1 to its last, {unit.Type} brings {unit.Use:0.0 %}."));
    }

    /// <summary>What a bright world takes in a minute where everything has its last level, but for one unit.</summary>
    private static double Measure(int leftBehind, int seed)
    {
        var stage = new Stage { Random = new Random(seed) };
        NoviceGuidance.Skip(Worlds.Bright);
        stage.Load(() => Scenes.Open(Worlds.Bright));
        var table = DataManager.ReadObject<SceneUpgradeData>("GameData/UpgradeData/SceneUpgradeData2");
        foreach (int id in House) SavedLevels.Set(id, LastLevel);
        foreach (var charge in table.upgradeChargeData.Where(charge => House.Contains(BuildUnitId.GetBuildId(charge.UnitUpgradeDataId))))
            SavedLevels.Set(charge.UnitUpgradeDataId, charge.UnitUpgradeDataId == leftBehind ? 1 : charge.GetMaxLevel());
        foreach (var evolution in table.unitEvolveLimits) SavedLevels.SetEvolutions(evolution.UnitEvolveLimitId, evolution.unitEvolveDatas.Length);
        stage.Play(seconds: 5);
        stage.Clock.Speed = Speed;
        var takings = new Takings();
        stage.Play(seconds: Warming * 60f / Speed);
        stage.Root.Add(takings);
        stage.Play(seconds: Minutes * 60f / Speed);
        Assert.Empty(stage.Faults);
        return takings.Paid / Minutes;
    }
}
