using Game;

namespace Tests;

public sealed class PreviewTests
{
    [Theory]
    [InlineData(BuildUnitId.CanteenSeatingNumber)] // a table that is hidden until then
    [InlineData(BuildUnitId.CanteenIncomeDecoration)] // a bakery that is not even built
    public void One_sees_what_the_next_level_will_bring_until_it_is_there(int unit)
    {
        var village = new Village([new Canteen()], (BuildUnitId.Canteen, 5));
        UpgradeManager.Instance.ShowUIFormUnitId(unit);
        village.Stage.Play(seconds: 0.5f);
        var first = Seen();
        Assert.True(first.Length > 1); // the arrow, and what it points at

        village.Stage.Play(seconds: 0.5f);
        Assert.Equal(first, Seen());
        House.Give(ResourcesType.Money, 10_000);
        village.Stage.Screen.Tap(village.Stage.Root.Find<UpgradeSelectUnit>()!.Node.Find<PriceButton>()!.ScreenPoint);
        village.Stage.Play(seconds: 0.5f);
        Assert.NotEqual(first, Seen());

        UIManager.Close<UpgradePanel>();
        village.Stage.Play(seconds: 0.5f);
        Assert.Empty(Seen());
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void A_place_on_which_nothing_will_ever_stand_is_not_pointed_at()
    {
        var village = new Village([new Dormitory()], (BuildUnitId.Dormitory, 5), (BuildUnitId.DormitoryBedNumber, 6));
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.DormitoryBedNumber);
        village.Stage.Play(seconds: 1);
        Assert.Empty(Seen());
    }

    [Fact]
    public void Nothing_lies_over_a_building_that_has_just_grown_until_its_sheet_is_back()
    {
        var village = new Village([new Canteen()], (BuildUnitId.Canteen, 1));
        House.MakeReady(BuildUnitId.Canteen);
        House.Give(ResourcesType.Coin, 10_000);
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.CanteenSeatingNumber);
        village.Stage.Play(seconds: 1);
        Assert.NotEmpty(Seen());

        UpgradeManager.Instance.UpgradeBuilding(BuildUnitId.Canteen);
        village.Stage.Play(seconds: 1);
        Assert.Equal(2, House.Upgrades.GetBuildLevel(BuildUnitId.Canteen));
        Assert.Empty(Seen());
        village.Stage.Play(seconds: 1);
        Assert.NotEmpty(Seen());
        Assert.Empty(village.Stage.Faults);
    }

    [Fact]
    public void However_much_a_building_sells_the_world_stays_in_view_and_the_chosen_unit_too()
    {
        var house = new House(world: Worlds.Ember);
        while (!House.Upgrades.BuildingDic[BuildUnitId.Arsenal].IsFullyGrown) House.Upgrades.GM_UpgradeBuilding(BuildUnitId.Arsenal);
        House.Upgrades.ShowUIFormUnitId(House.Upgrades.AllUnitInBuilding[BuildUnitId.Arsenal][^1]);
        house.Stage.Play(seconds: 1);

        house.Stage.Screen.Arrange();
        var sheet = UIManager.Get<UpgradePanel>();
        Assert.InRange(sheet.Node.Find<UpgradeTopPanel>()!.ScreenPoint.Y, 0, 0.6f * house.Stage.Camera.Screen.Y);
        Assert.Equal((true, false), (sheet.Node.FindAll<UpgradeUnitItem>().Last(tile => tile.Node.IsLive).IsSeen, sheet.Node.Find<UpgradeUnitItem>()!.IsSeen));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void The_cross_of_the_sheet_stays_where_it_is_from_the_first_level_of_a_building_to_the_last()
    {
        var house = new House();
        House.Upgrades.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        var canteen = House.Upgrades.BuildingDic[BuildUnitId.Canteen];
        var seen = new List<float> { Cross() };
        while (canteen.Missing is var (unit, level)) unit.UpgradeToLevel(level);
        seen.Add(Cross()); // it can be enlarged
        while (!canteen.IsFullyGrown) House.Upgrades.GM_UpgradeBuilding(BuildUnitId.Canteen);
        seen.Add(Cross());
        Assert.Single(seen.Distinct());

        float Cross()
        {
            house.Stage.Play(seconds: 1);
            house.Stage.Screen.Arrange();
            return UIManager.Get<UpgradePanel>().Node.Find<Card>()!.Node.Find<Engine.Button>()!.ScreenPoint.Y;
        }
    }

    [Theory]
    [InlineData(BuildUnitId.VIPDormitoryNumber1, true)]
    [InlineData(BuildUnitId.VIPNunIncome, false)]
    public void The_sheet_makes_way_for_what_one_sees_evolve_and_for_nothing_else(int unit, bool isToBeSeen)
    {
        var village = new Village([new VIPDormitory()], (BuildUnitId.VIPDormitory, 2), (unit, 10));
        UpgradeManager.Instance.ShowUIFormUnitId(unit);
        village.Stage.Play(seconds: 1);
        Assert.Equal(unit, UpgradeManager.Instance.SelectUnitId);

        Wallet.Add(ResourcesType.Money, new Currency(1, "T"), "Test");
        UpgradeManager.Instance.Buy(UpgradeManager.Instance.UnitDic[unit]);
        Assert.Equal((1, isToBeSeen), (UpgradeManager.Instance.UnitDic[unit].curEvolveLevel, UIManager.Get<UpgradePanel>().IsClose));
        Assert.Equal(isToBeSeen, BuildManager.Instance.GetBuild(unit)!.Node.FindAll<Engine.Scenery>().Any(piece => piece.Node.Scale < 1));
        Assert.Empty(village.Stage.Faults);
    }

    private static System.Numerics.Vector3[] Seen() => [.. UpgradeTipsMgr.Instance.Node.FindAll<Engine.Model>().Where(model => model.Node.IsLive)
        .Select(model => model.Position with { Y = 0 })];
}
