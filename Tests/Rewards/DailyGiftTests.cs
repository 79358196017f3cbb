using Engine;
using Game;

namespace Tests;

public sealed class DailyGiftTests
{
    private readonly House house = new();

    public DailyGiftTests() => Gifts.Init();

    private static DailyLoginManager Gifts => DailyLoginManager.Instance;
    private static int Diamonds => G.dc.GetItemInt(G.DIAMOND);
    private int Waiting => house.Waiting(RedDotTag.DailyLoginShowButtonRedDot);

    [Fact]
    public void A_player_who_comes_every_other_day_gets_every_gift_of_every_week_in_order_and_then_a_kind_word()
    {
        var listener = house.Stage.Root.Add(new Listener());
        int gifts = G.dc.gd.dailyLoginData.dailyLoginWeekData.Length * DailyLoginManager.cycle;
        for (int i = 0; i < gifts; i++)
        {
            GameTimeManager.DailyRefreshAction.Send();
            Assert.Equal((1, i + 1, i / 7 * 7 + 1), (Waiting, Gifts.Today.Day, Gifts.OfThisWeek(0).Day));
            for (int press = 0; press < 3; press++) Gifts.Take();
            Assert.Equal((0, i + 1, RewardState.Taken), (Waiting, Gifts.Today.Day, Gifts.StateOf(Gifts.OfThisWeek(i % 7))));
            BrixTime.GMNextDay();
            BrixTime.GMNextDay();
        }
        Assert.Equal(Enumerable.Range(1, gifts), listener.Days);
        Assert.Equal(gifts / 7 * 150, Diamonds);
        Assert.True(Gifts.rewardEnd);
        Assert.False(Gifts.canTodayReward);

        Gifts.Take();
        Assert.Equal(gifts, listener.Days.Count);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void A_clock_that_is_turned_back_brings_no_second_gift_and_loses_none()
    {
        Assert.True(Gifts.canTodayReward);
        for (int i = 0; i < 5; i++) BrixTime.GMNextDay();
        Gifts.Take();
        house.Stage.Saves.Set("gm_offset_days", 2);
        Assert.False(Gifts.canTodayReward);
        Gifts.Take();
        Assert.Equal((30, 1), (Diamonds, Gifts.Today.Day));

        house.Stage.Saves.Set("gm_offset_days", 5); // and put right
        Assert.False(Gifts.canTodayReward);

        foreach (int day in (int[])[3, 4, 5]) // or it was ahead at first
        {
            house.Stage.Saves.Set("gm_offset_days", day);
            Assert.Equal((true, day - 1), (Gifts.canTodayReward, Gifts.Today.Day));
            Gifts.Take();
        }
    }

    [Fact]
    public void Midnight_with_the_panel_open_opens_the_next_window()
    {
        Gifts.Take();
        UIManager.Open<DailyLogin>();
        house.Stage.Play(seconds: 1);
        Assert.Equal(0, Lit());

        BrixTime.GMNextDay();
        house.Stage.Play(seconds: 0.1f);
        Assert.Equal(1, Lit());
        UIManager.Get<DailyLogin>().Node.FindAll<DayWindow>().ElementAt(1).Clicked!();
        house.Stage.Play(seconds: 2);
        Assert.Equal((60, false), (Diamonds, UIManager.IsOpen<DailyLogin>()));

        int Lit()
        {
            house.Stage.Screen.Arrange();
            return UIManager.Get<DailyLogin>().Node.FindAll<DayWindow>().Count(window => window.Picture == Icons.LitWindow);
        }
    }

    [Fact]
    public void Whoever_closes_the_panel_just_when_it_does_so_by_itself_presses_nothing_behind_it()
    {
        int presses = 0;
        house.Stage.Screen.Node.Add(new Button(null) { Place = Place.Fill(0), Clicked = () => presses++ }).Node.Index = 0;
        UIManager.Open<DailyLogin>();
        house.Stage.Play(seconds: 1);
        var cross = UIManager.Get<DailyLogin>().Node.Find<Card>()!.Node.Find<Button>()!.ScreenPoint;
        Gifts.Take();
        while (UIManager.IsOpen<DailyLogin>()) house.Stage.Frame(1 / 60f);
        foreach (int meant in (int[])[0, 1])
        {
            house.Stage.Screen.Tap(cross);
            Assert.Equal(meant, presses);
            house.Stage.Play(seconds: 1);
        }
    }

    [Fact]
    public void A_gift_that_was_taken_before_its_panel_could_greet_the_player_is_not_shown_to_him_again()
    {
        Keys.Star.Value = G.dc.gd.dailyLoginData.showButtonUnlockStarLevel;
        UIManager.Greet<OfflinePanel>();
        Gifts.Greet();
        house.Stage.Await(UIManager.IsOpen<OfflinePanel>);
        UIManager.Close<OfflinePanel>();
        Gifts.Take();
        house.Stage.Play(seconds: UIManager.Get<OfflinePanel>().Peace + 10);
        Assert.False(UIManager.IsOpen<DailyLogin>());
    }

    [Fact]
    public void Players_without_ads_get_twice_as_much_at_once_and_diamonds_for_tickets()
    {
        var ticket = new DailyGift(99, new() { name = ResourcesType.Ticket, reward = 3, diamondsReplace = 40 });
        Assert.Equal((ResourcesType.Ticket, 3), (ticket.Reward.eType, ticket.Reward.value));

        ShopManager.Instance.noAdsItem.BuyComplete();
        Assert.Equal((ResourcesType.Diamond, 40), (ticket.Reward.eType, ticket.Reward.value));
        Gifts.TakeDoubled();
        Gifts.TakeDoubled();
        Assert.Equal(60, Diamonds);
    }

    [Fact]
    public void Of_thirty_days_each_opens_when_the_game_was_played_so_often_and_stays_open()
    {
        var days = Gifts.Days;
        foreach (var day in days) TakeAll(day);
        Assert.Equal((30, 1), (Diamonds, Gifts.WaitingGifts)); // one for a film, and there is none

        for (int visit = 2; visit <= 3; visit++)
        {
            for (int night = 0; night < 5; night++) BrixTime.GMNextDay();
            GameTimeManager.GetActualDay();
        }
        Assert.Equal([true, true, true, false], days.Take(4).Select(DailyLoginManager.IsOpen));
        DailyLoginManager.MoreGifts.Deliver();
        Assert.Equal(2 + 3 + 3, Gifts.WaitingGifts);
        foreach (var day in days.Concat(days)) TakeAll(day);
        Assert.Equal((90 + 60, 3), (Diamonds, Gifts.WaitingGifts));

        static void TakeAll(DayOfGifts day)
        {
            foreach (var gift in day.Gifts) DailyLoginManager.Take(day, gift);
        }
    }

    [Fact]
    public void A_press_on_a_gift_that_has_to_be_bought_leads_to_the_offer_which_closes_when_it_has_been()
    {
        UIManager.Open<DailyLoginPanel>();
        house.Stage.Play(seconds: 1);
        var gift = UIManager.Get<DailyLoginPanel>().Node.FindAll<GiftTile>().ElementAt((int)DailyRewardType.Purchase);
        gift.Clicked!();
        Assert.True(UIManager.IsOpen<GiftOfferPanel>());
        DailyLoginManager.MoreGifts.Deliver();
        Assert.False(UIManager.IsOpen<GiftOfferPanel>());
        gift.Clicked!();
        Assert.Equal((false, 2), (UIManager.IsOpen<GiftOfferPanel>(), Gifts.WaitingGifts)); // the one for all and the one for a film
        Assert.Empty(house.Stage.Faults);
    }

    private sealed class Listener : Component
    {
        public List<int> Days { get; } = [];

        protected override void OnCreate() => Hear<DailyGiftTaken>(news => Days.Add(news.Day));
    }
}
