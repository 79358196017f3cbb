using Engine;
using Game;

namespace Tests;

public sealed class FairShopTests
{
    private const int Film = 0, Gift = 1, Lesson = 4, Hour = 3600;

    private readonly Fair fair = new();
    private readonly DateTime noon = new(2026, 10, 3, 12, 0, 0, DateTimeKind.Utc);

    public FairShopTests()
    {
        ServerTime.Instance.SyncServerTime(noon);
        ShopManager.Instance.Init();
    }

    private static int Tokens => G.dc.GetItemInt(nameof(ResourcesType.ThemedGachaCoin));

    [Fact]
    public void Gifts_have_a_pause_and_come_back_when_a_day_begins_on_the_server()
    {
        Take(Gift);
        Take(Gift); // too soon
        Assert.Equal(10, Tokens);
        for (int i = 0; i < 3; i++)
        {
            Pass(3 * Hour);
            Take(Gift);
        }
        Assert.Equal(30, Tokens); // three a day

        ServerTime.Instance.SyncServerTime(noon.AddHours(12.1));
        Pass(1);
        Take(Gift);
        Assert.Equal(40, Tokens);
        ServerTime.Instance.SyncServerTime(noon.AddHours(12.2));
        Pass(1);
        Take(Gift);
        Assert.Equal(40, Tokens);

        foreach (int days in (int[])[30, 1]) // the clock was wrong for a while
        {
            ServerTime.Instance.SyncServerTime(noon.AddDays(days));
            Pass(1);
            Take(Gift);
        }
        Assert.Equal(60, Tokens);
    }

    [Fact]
    public void A_machine_gives_a_lesson_before_diamonds_do()
    {
        House.Give(ResourcesType.DirectorExpMachine, 1);
        House.Give(ResourcesType.Diamond, 30);
        int[] left = [30, 10, 10]; // the third has to be paid and cannot
        foreach (int diamonds in left)
        {
            Take(Lesson);
            Assert.Equal(diamonds, G.dc.GetItemInt(G.DIAMOND));
        }
        Assert.Equal(3, ShopManager.Instance.lstEventSceneRes[Lesson].Payment.LeftToday);
    }

    [Fact]
    public void Goods_that_nobody_counts_are_not_counted_after_a_purchase_either()
    {
        var goods = new ProductEventSceneRes(new() { productId = "Endless", reward = new(ResourcesType.ThemedGachaCoin, 1) });
        goods.BuyItem();
        Assert.Equal((1, null), (Tokens, goods.Payment.LeftToday));
    }

    [Fact]
    public void Whoever_has_a_ticket_sees_that_tokens_for_a_film_take_it()
    {
        var price = fair.Stage.Screen.Node.Add(new ProductCard(ShopManager.Instance.lstEventSceneRes[Film])).Node.Find<PriceButton>()!;
        Assert.True(Shows(Icons.Ad));
        House.Give(ResourcesType.Ticket, 1);
        Assert.True(Shows(Icons.Of(ResourcesType.Ticket)));
        ShopManager.Instance.noAdsItem.BuyComplete();
        Assert.False(Shows(Icons.Ad) || Shows(Icons.Of(ResourcesType.Ticket)));

        bool Shows(Picture icon)
        {
            fair.Stage.Play(seconds: 0.1f);
            fair.Stage.Screen.Arrange();
            return price.Node.FindAll<Image>().Any(image => image.Picture == icon);
        }
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_bag_comes_with_the_milestone_it_waits_for_and_lets_the_player_take_that_first(bool hasLeft, bool hasLooked)
    {
        var visit = new FairVisit();
        Reach(0);
        Take(0);
        Assert.False(UIManager.IsOpen<AllPackPanel>());

        Reach(1);
        Assert.False(UIManager.IsOpen<AllPackPanel>());
        if (hasLeft) visit.Enter();
        if (hasLooked)
        {
            UIManager.Open<AllPackPanel>();
            UIManager.Close<AllPackPanel>();
        }
        Take(1);
        Assert.Equal(!hasLooked, UIManager.IsOpen<AllPackPanel>());
        Assert.Null(UIManager.Get<AllPackPanel>().Node.Find<PriceDisplayAnimator>()); // it has never cost more
        Assert.Empty(visit.Stage.Faults);

        void Reach(int milestone)
        {
            House.Give(ResourcesType.Money, EventMilestoneManager.Instance.Milestones[milestone].Need.GetValueInt());
            visit.Stage.Play(seconds: 5);
        }

        void Take(int milestone)
        {
            EventMilestoneManager.Instance.Milestones[milestone].Take();
            visit.Stage.Play(seconds: 5);
        }
    }

    [Fact]
    public void Whoever_comes_back_sees_what_the_fair_has_earned_before_a_bag_is_offered()
    {
        var visit = new FairVisit();
        var milestones = EventMilestoneManager.Instance.Milestones;
        House.Give(ResourcesType.Money, milestones[1].Need.GetValueInt());
        visit.Stage.Play(seconds: 5);
        foreach (var milestone in milestones.Take(2)) milestone.Take();

        visit.Enter(secondsLater: 3600, seconds: 0);
        for (int picture = 0; picture < 50; picture++) visit.Stage.Frame(seconds: 0.2f); // on a slow machine
        Assert.IsType<EventOfflinePanel>(UIManager.Front);
    }

    [Fact]
    public void No_film_is_offered_for_directors_who_have_learnt_everything()
    {
        House.Give(ResourcesType.ActivityDirectorExp, 100_000_000);
        foreach (var director in EventDirectorMgr.Instance.directors)
            while (director.UpgradeBtnClick()) { }
        EventFilms.Instance.Init();
        var offered = new HashSet<ResourcesType>();
        for (int second = 0; second < Hour; second++)
        {
            PassSeconds(1);
            if (EventFilms.Instance.Shown is { } film) offered.Add(film.Gives);
        }
        Assert.Equal([ResourcesType.Money], offered);
    }

    [Fact]
    public void Offers_for_films_come_one_at_a_time_and_only_so_often_a_day()
    {
        EventFilms.Instance.Init();
        var films = EventFilms.Instance;
        var first = Await(seconds: 302);
        films.Withdraw();
        PassSeconds(30);
        Assert.Null(films.Shown); // a pause follows
        Assert.NotEqual(first.Tag, Await(seconds: 40).Tag);

        for (int day = 0; day < 2; day++)
        {
            int taken = 0;
            for (int second = 0; second < 4 * Hour; second++)
            {
                PassSeconds(1);
                if (films.Shown is not { } film || film.Tag != first.Tag) continue;
                film.Take();
                films.Withdraw();
                taken++;
            }
            Assert.Equal(4, taken);
            GameTimeManager.DailyRefreshAction.Send();
        }
        Assert.Empty(fair.Stage.Faults);

        EventFilm Await(int seconds)
        {
            while (films.Shown is null && seconds-- > 0) PassSeconds(1);
            return Assert.IsType<EventFilm>(films.Shown);
        }
    }

    private static void Take(int product) => ShopManager.Instance.lstEventSceneRes[product].BuyItem();
    private static void Pass(float seconds) => GameTimeManager.AllOfflineRefreshAction.Send(seconds);

    private static void PassSeconds(int seconds)
    {
        while (seconds-- > 0) GameManager.perSecondUpdataAction.Send();
    }
}
