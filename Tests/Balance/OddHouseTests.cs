using Engine;
using Game;

namespace Tests;

/// <summary>Houses as nobody would plan them: some buildings have whatever chance has bought, the others nothing.</summary>
[Trait("Category", "Long")]
public sealed class OddHouseTests
{
    private const int Houses = 6, MostPurchases = 400, Stars = 40, Settling = 30, Minutes = 30;
    private const float Speed = 16;

    // What a building lives on. Without that it has to wait.
    private static readonly Dictionary<int, int> Sources = new()
    {
        [BuildUnitId.BrewingHouse] = BuildUnitId.Farm,
        [BuildUnitId.Library] = BuildUnitId.VIPDormitory,
    };

    [Theory]
    [InlineData(Worlds.Bright)]
    [InlineData(Worlds.Snow)]
    [InlineData(Worlds.Ember)]
    public void Whatever_stands_in_a_house_and_whatever_is_missing_each_open_building_goes_on_earning(int world) =>
        Assert.Empty(Enumerable.Range(1, Houses).AsParallel().SelectMany(seed => FindIdle(world, seed)).ToArray());

    private static string[] FindIdle(int world, int seed)
    {
        var stage = new Stage { Random = new Random(seed) };
        NoviceGuidance.Skip(world);
        Keys.Star.Value = Stars;
        stage.Load(() => Scenes.Open(world));
        stage.Play(seconds: 5);
        BuyAnything(new Random(seed));
        stage.Clock.Speed = Speed;
        stage.Play(seconds: Settling * 60 / Speed);
        var takings = stage.Root.Add(new Takings());
        stage.Play(seconds: Minutes * 60 / Speed);
        Assert.Empty(stage.Faults);
        return [.. UpgradeManager.Instance.BuildingDic.Values.Where(building => Earns(building) && takings.ShareOf(building.BuildingId) == 0)
            .Select(building => $"House {seed}: {building.Name}")];
    }

    private static void BuyAnything(Random chance)
    {
        var liked = UpgradeManager.Instance.BuildingDic.Values.Where(building => building.UnitList.Count > 0 && chance.Next(2) == 0).ToArray();
        for (int left = liked.Length == 0 ? 0 : chance.Next(MostPurchases); left > 0; left--)
        {
            var building = liked[chance.Next(liked.Length)];
            var unit = building.UnitList[chance.Next(building.UnitList.Count)];
            if (!building.IsUnlock) building.FinishUnlock();
            else if (building is { IsFullyGrown: false, NowProgress: 1 }) building.UpgradeBuilding();
            else if (unit.GetNowCost() is { } price)
            {
                Wallet.Add(price.GetResourcesType(), price.GetResourcesCurrency(), "Test");
                UpgradeManager.Instance.Buy(unit);
            }
        }
    }

    private static bool Earns(BuildingStagingData building) =>
        building.IsUnlock && building.UnitList.Any(unit => unit.chargeType == UpgradeChargeType.Income)
        && (!Sources.TryGetValue(building.BuildingId, out int source) || BuildManager.Instance.IsUnlock(source));
}
