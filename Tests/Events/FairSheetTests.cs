using Engine;
using Game;

namespace Tests;

public sealed class FairSheetTests
{
    private const int Orchard = 101, BeeGarden = 102, Apples = 1010101, Tools = 1010201; // as players have saved them

    private readonly Fair fair = new();

    private static EventUpgradeMgr Economy => EventUpgradeMgr.Instance;
    private static EventUpgradePanel Sheet => UIManager.Get<EventUpgradePanel>();

    [Fact]
    public void A_held_button_buys_levels_until_the_money_is_gone()
    {
        House.Give(ResourcesType.Money, 50 + 56 + 64 + 71);
        Open(Orchard);
        fair.Hold<EventUpgradePanel>(seconds: 3);
        Assert.Equal((4, 71), (Economy.GetLevel(Apples), House.Money));
        Assert.Empty(fair.Stage.Faults);
    }

    [Fact]
    public void A_building_is_bought_in_its_sheet_which_then_shows_what_is_for_sale_inside()
    {
        House.Give(ResourcesType.Money, 2000);
        House.Give(ResourcesType.Ticket, 1);
        Open(BeeGarden);
        fair.Hold<EventUpgradePanel>(seconds: 0.05f);
        fair.Stage.Screen.Tap(fair.Stage.Input.Pointer); // by now a ticket shortens the works there
        Assert.Equal((true, 0, 1), (Economy.BuildingDic[BeeGarden].IsUnlocking, House.Money, G.dc.GetItemInt("Ticket")));
        Assert.Empty(Sheet.Node.FindAll<OfferRow>());
        fair.Stage.Play(seconds: 25);
        Assert.Equal((1, 2), (Economy.GetLevel(BeeGarden), Sheet.Node.FindAll<OfferRow>().Count()));
        fair.Stage.Screen.Arrange();
        Assert.True(Sheet.Node.Find<Card>()!.ScreenPoint.Y > 0); // and not below the window
        Assert.Empty(fair.Stage.Faults);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_field_on_which_nothing_can_be_built_yet_says_what_comes_first(int level)
    {
        fair.Enter((BeeGarden, level));
        var field = Economy.BuildingDic.Values.First(house => house is { IsDormitory: false, IsUnlock: false, IsAnnounced: false });
        Economy.Open(field.BuildingId);
        var before = Economy.BuildingDic[BuildUnitId.GetBuildId(field.buildModleData.ShowUnlockId)];
        Assert.Contains((before.IsUnlock ? before.MainUnit.Name : before.Name).ToString(), Toast.Instance.Node.FindAll<Text>().First().Words);
        Assert.False(UIManager.IsOpen<EventUpgradePanel>());
    }

    [Fact]
    public void A_sheet_that_is_opened_again_at_once_stays_open()
    {
        Open(Orchard);
        UIManager.Close<EventUpgradePanel>();
        Assert.Equal(-1, Economy.SelectBuildingId);
        Open(BeeGarden);
        Assert.Equal((true, BeeGarden), (Sheet.Active, Economy.SelectBuildingId));
        Assert.Empty(fair.Stage.Faults);
    }

    [Theory]
    [InlineData(Apples, 7, 10, "+1")]
    [InlineData(Apples, 10, 25, "x2")]
    [InlineData(Apples, 25, 25, "")] // the orchard has to grow first
    [InlineData(Tools, 3, 10, "")]
    public void The_way_of_a_unit_leads_from_one_reward_to_the_next(int unit, int level, int end, string reward)
    {
        fair.Enter((unit, level));
        var way = Economy.UnitDic[unit];
        Assert.Equal((end, reward), (way.UIMaxLevel, way.NextMark is { } next ? next.Words().ToString() : ""));
        Assert.InRange(way.Progress, 0, 1);
    }

    [Fact]
    public void A_task_shows_in_the_sheet_what_brings_it_on()
    {
        Economy.OpenForTask(Orchard);
        Assert.True(Sheet.Signpost.IsAt(Apples));
        fair.Enter((Apples, 25));
        Economy.OpenForTask(Orchard);
        fair.Stage.Play(seconds: 1);
        Assert.True(Sheet.Signpost.IsAt(Orchard));
        fair.Stage.Input.Press();
        fair.Stage.Play(seconds: 0.1f);
        Assert.False(Sheet.Signpost.IsAt(Orchard));
    }

    [Fact]
    public void Barns_and_carts_are_bought_in_the_storehouse_and_closing_it_ends_that()
    {
        const int FirstCart = 200, SecondCart = 300;
        var trade = EventWarehouseMgr.Instance;
        var barn = trade.warehouses[0];
        House.Give(ResourcesType.Money, 1_000_000);
        Open(barn.Id);
        var buttons = UIManager.Get<EventStoreHousePanel>().Node.FindAll<PriceButton>().ToArray();
        buttons[1].Clicked!();
        Assert.Equal((1, true, barn.Id), (barn.curlevel, barn.IsSell, trade.Wid));

        int before = House.Money;
        fair.Stage.Screen.Arrange();
        fair.Stage.Screen.Press(buttons[0].ScreenPoint);
        fair.Stage.Play(seconds: 0.35f);
        UIManager.Close<EventStoreHousePanel>();
        fair.Stage.Play(seconds: 2);
        Assert.Equal((2, FirstCart + SecondCart), (trade.CarNumber, before - House.Money));
        Assert.Empty(fair.Stage.Faults);
    }

    [Theory]
    [InlineData(0.05f, 2)]
    [InlineData(0.5f, 1)]
    public void Whoever_builds_a_barn_with_two_quick_clicks_or_a_long_one_has_not_enlarged_it_yet(float held, int clicks)
    {
        var barn = EventWarehouseMgr.Instance.warehouses[0];
        House.Give(ResourcesType.Money, 1_000_000);
        Open(barn.Id);
        fair.Stage.Screen.Arrange();
        var place = UIManager.Get<EventStoreHousePanel>().Node.Find<BarnRow>()!.Node.Find<PriceButton>()!.ScreenPoint;
        for (int click = 0; click < clicks; click++)
        {
            fair.Stage.Screen.Press(place);
            for (float passed = 0; passed < held; passed += 0.05f)
            {
                fair.Stage.Play(seconds: 0.05f);
                fair.Stage.Screen.Arrange();
            }
            fair.Stage.Screen.Release(place);
            fair.Stage.Play(seconds: 0.1f);
        }
        Assert.Equal(1, barn.curlevel);
    }

    [Fact]
    public void The_storehouse_opens_at_the_barn_that_somebody_is_sent_to()
    {
        foreach (var (place, barn) in EventWarehouseMgr.Instance.warehouses.Index().Reverse())
        {
            GameManager.Instance.OpenStoreHouseUIByRay(barn.Id);
            fair.Stage.Play(seconds: 0.5f);
            fair.Stage.Screen.Arrange();
            Assert.True(UIManager.Get<EventStoreHousePanel>().Node.FindAll<BarnRow>().ElementAt(place).IsSeen, $"{barn.Id}");
        }
    }

    [Fact]
    public void A_place_is_new_until_somebody_has_worked_there()
    {
        Economy.BuildingDic[Orchard].NowPeopleNumber = 1;
        Economy.BuildingDic[Orchard].NowPeopleNumber = 0;
        fair.Enter();
        Open(Orchard);
        fair.Stage.Screen.Arrange();
        Assert.Equal([false, true], Sheet.Node.FindAll<CrewPlace>().Take(2).Select(place =>
            place.Node.FindAll<Image>().Any(mark => mark.Picture == Skins.Badge && mark.IsSeen)));
    }

    private void Open(int building)
    {
        Economy.ShowUIFormBuildId(building);
        fair.Stage.Play(seconds: 1);
    }
}
