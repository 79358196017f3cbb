using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class MergePanelTests
{
    private readonly DateTime christmas = new(2026, 12, 25, 15, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void A_newcomer_is_led_through_his_first_merge_and_who_leaves_before_its_end_begins_anew()
    {
        var house = new House(wall: () => christmas);
        var game = CompositePairingMgr.Instance.ChristmasData;
        var screen = house.Stage.Screen;
        Open();
        screen.Tap(Find<MergePage>().AddButton.ScreenPoint);
        house.Stage.Play(seconds: 0.5f);
        Assert.Equal(2, Lying());
        Assert.NotNull(GuideMaskController.Instance.Target);

        UIWindown.Instance.HideCurUI();
        house.Stage.Play(seconds: 0.5f);
        Assert.Equal((null, false), (GuideMaskController.Instance.Target, game.IsLesson));

        Open();
        Assert.Equal(1, Lying());
        Drag(0, 1);
        Drag(0, 5);
        screen.Tap(Find<MergePage>().AddButton.ScreenPoint);
        house.Stage.Play(seconds: 1);
        Drag(0, 1);
        Assert.Equal((2, 32, null), (Lying(), game.Supplies, GuideMaskController.Instance.Target));
        house.Stage.Play(seconds: 2);
        Assert.True(UIManager.IsOpen<MergeWindow>());

        UIManager.Close<MergeWindow>();
        UIManager.Close<ChristmasPanel>();
        Open();
        screen.Tap(PointOf(0)); // the surprise of the lesson
        Assert.Equal((1, 2), (Lying(), G.dc.GetItemInt(G.COIN)));
        Assert.Empty(house.Stage.Faults);

        int Lying() => game.Squares.Count(square => square.Piece is not null);
        Vector2 PointOf(int square) => Find<MergePage>().Board.PointOf(game.Squares[square]);
        T Find<T>() where T : Component => UIManager.Get<ChristmasPanel>().Node.FindAll<T>().First();

        void Open()
        {
            UIManager.Open<ChristmasPanel>();
            house.Stage.Play(seconds: 1);
        }

        void Drag(int from, int to)
        {
            screen.Press(PointOf(from));
            screen.Move(Vector2.Lerp(PointOf(from), PointOf(to), 0.5f));
            screen.Release(PointOf(to));
            house.Stage.Play(seconds: 0.3f);
        }
    }

    [Theory]
    [InlineData("2026-12-25", 8, true, false)]
    [InlineData("2026-12-25", 7, false, false)]
    [InlineData("2027-10-20", 8, false, true)]
    [InlineData("2027-11-20", 8, false, false)]
    public void The_way_there_is_seen_in_its_season_by_who_has_come_far_enough(string day, int star, bool isChristmas, bool isAutumn)
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, star);
        new Run(saves, start: DateTime.SpecifyKind(DateTime.Parse(day), DateTimeKind.Utc)).Enter();
        var home = GameManager.Instance.mainUI!;
        Assert.Equal((isChristmas, isAutumn), (home.GetTag("ChristmasButton")!.Active, home.GetTag("OktoberfestButton")!.Active));
    }

    [Fact]
    public void When_it_is_over_it_closes_and_nothing_of_it_is_left()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 8);
        var run = new Run(saves, start: new(2026, 12, 30, 23, 59, 0, DateTimeKind.Utc));
        run.Stage.Clock.Zone = TimeZoneInfo.Utc;
        run.Enter();
        UIWindown.Instance.HideAllUI();
        UIManager.Open<ChristmasPanel>();
        run.Play(seconds: 1);
        MergeWindow.Open(close => MergeOffers.Supplies(CompositePairingMgr.Instance.ChristmasData, close));
        Assert.True(UIManager.IsOpen<ChristmasPanel>());
        run.Play(seconds: 60);
        Assert.Equal((false, false, null),
            (UIManager.IsOpen<ChristmasPanel>() || UIManager.IsOpen<MergeWindow>(), GameManager.Instance.mainUI!.GetTag("ChristmasButton")!.Active,
                GuideMaskController.Instance.Target));
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_reward_that_comes_over_the_stall_is_closed_before_the_lesson_begins()
    {
        var house = new House(wall: () => christmas);
        UIManager.Open<ChristmasPanel>();
        house.Stage.Play(seconds: 0.1f);
        UIManager.Open<StarRewardPlane>();
        house.Stage.Play(seconds: 1);
        Assert.Null(GuideMaskController.Instance.Target);

        UIManager.Close<StarRewardPlane>();
        house.Stage.Play(seconds: 0.2f);
        Assert.NotNull(GuideMaskController.Instance.Target);
    }

    [Fact]
    public void Two_clicks_on_an_offer_buy_it_once()
    {
        var house = new House(wall: () => christmas);
        var game = CompositePairingMgr.Instance.ChristmasData;
        House.Give(ResourcesType.Diamond, 2 * game.Diamonds);
        MergeWindow.Open(close => MergeOffers.Supplies(game, close));
        house.Stage.Play(seconds: 1);
        house.Stage.Screen.Arrange();
        house.Stage.Input.Move(UIManager.Get<MergeWindow>().Node.Find<PriceButton>()!.ScreenPoint);
        for (int i = 0; i < 2; i++)
        {
            house.Stage.Screen.Tap(house.Stage.Input.Pointer);
            house.Stage.Play(seconds: 0.1f);
        }
        Assert.Equal((game.Diamonds, game.PerPurchase), (G.dc.GetItemInt(G.DIAMOND), game.Supplies));
    }

    [Fact]
    public void Who_has_taken_a_reward_as_it_is_cannot_pay_for_more_of_it_while_the_offer_closes()
    {
        var house = new House(wall: () => christmas);
        House.Give(ResourcesType.Ticket, 1);
        int taken = 0;
        MergeOffers.Give(new(ResourcesType.Income, "10/1"), most: 2, times => taken += times);
        house.Stage.Play(seconds: 1);
        var offer = UIManager.Get<MergeWindow>().Node;
        foreach (var button in (Widget[])[offer.Find<GreenButton>()!, offer.Find<AdButton>()!])
        {
            house.Stage.Screen.Tap(button.ScreenPoint);
            house.Stage.Play(seconds: 0.1f);
        }
        Assert.Equal((1, 1), (taken, G.dc.GetItemInt(ResourcesType.Ticket.ToString())));
    }

    [Fact]
    public void Who_leaves_it_at_once_takes_no_advertisement_home_that_covers_the_desk()
    {
        var run = new Run(start: christmas);
        run.Enter();
        run.Play(seconds: 3); // by then there is one
        UIManager.Open<ChristmasPanel>();
        run.Play(seconds: 0.25f);
        UIManager.Close<ChristmasPanel>();
        run.Play(seconds: 1);
        run.Press(GameManager.Instance.mainUI!.GetTag("KeysBtn")!.ScreenPoint);
        Assert.True(UIManager.IsOpen<KeysPanel>());
    }
}
