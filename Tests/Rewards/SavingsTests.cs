using Engine;
using Game;

namespace Tests;

public sealed class SavingsTests
{
    private readonly House house = new();

    private static PiggyBankCtr Pig => PiggyBankCtr.Instance;
    private static GrowthFundManager Fund => GrowthFundManager.Instance;
    private static int Diamonds => G.dc.GetItemInt(G.DIAMOND);

    [Fact]
    public void Everything_the_player_does_feeds_the_pig()
    {
        Pig.Init();
        var news = house.Stage.News;
        List<int> content = [Pig.CurRewardValue()];
        foreach (var tell in (Action[])
        [
            () => news.Tell(new BuildingEnlarged(12, 2, new Currency(40))), () => news.Tell(new DiamondsPaid(60)), () => news.Tell(new DirectorRaised(1, 2)),
            () => news.Tell(new UnitEvolved(110201)), () => news.Tell(new WorksShortened(13)), () => news.Tell(new AdRewarded("Test", "ShowAds")),
        ])
        {
            tell();
            content.Add(Pig.CurRewardValue());
        }
        Assert.Equal([0, 8, 14, 18, 20, 22, 24], content);
    }

    [Fact]
    public void What_falls_into_the_pig_flies_to_its_key_which_comes_forward_for_it()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 9);
        saves.Set("hud_known_PiggyBankButton", 1);
        var run = new Run(saves);
        run.Enter();

        Assert.False(IsSeen());
        run.Stage.News.Tell(new DiamondsPaid(100));
        Assert.True(IsSeen());
        Assert.Empty(run.Stage.Faults);

        bool IsSeen()
        {
            bool isSeen = false;
            for (int second = 0; second < 10; second++)
            {
                UIWindown.Instance.HideAllUI(); // one greeting after the other
                run.Play(seconds: 1);
                run.Stage.Screen.Arrange();
                isSeen |= GameManager.Instance.mainUI!.GetTag("PiggyBankButton")!.IsSeen;
            }
            return isSeen;
        }
    }

    [Fact]
    public void A_house_of_the_fair_does_not_feed_it()
    {
        var fair = new Fair();
        Pig.Init();
        fair.Stage.News.Tell(new BuildingEnlarged(101, 2, new Currency(5000)));
        Assert.Equal(0, Pig.CurRewardValue());
    }

    [Fact]
    public void A_pig_is_emptied_with_a_hammer_and_a_full_one_comes_back_larger_until_it_is_the_largest()
    {
        Feed(99);
        ShopManager.Instance.piggyBank.Deliver();
        Assert.False(Pig.Reward());
        Feed(1);
        Assert.True(Pig.Reward());
        Assert.Equal((100, 1, 0), (Diamonds, Pig.CurLevel, Pig.CurRewardValue()));

        for (int i = 0; i < 10; i++)
        {
            Feed(5000);
            Assert.Equal(Pig.RewardMaxValue, Pig.CurRewardValue());
            Assert.True(Pig.Reward());
        }
        Assert.True(Pig.IsMaxLevel);
        Assert.Equal(100 + 300 + 450 + 650 + 900 + 1200 + 1600 + 2000 + 3 * 2500, Diamonds);
    }

    [Fact]
    public void Without_a_hammer_it_only_grows_and_every_bonus_is_paid_once()
    {
        Feed(5000);
        Assert.False(Pig.Reward());
        Assert.Equal(300, Pig.CurRewardValue());
        house.Stage.Saves.Set("PiggyBankLevel", 4);
        foreach (var bonus in Pig.Bonuses.Concat(Pig.Bonuses)) Pig.Take(bonus);
        Assert.Equal(30 + 60, Diamonds);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(100, 0.5f)]
    [InlineData(200, 0.75f)]
    [InlineData(300, 1)]
    public void Half_of_the_bar_leads_to_where_it_can_be_emptied(int content, float share) => Assert.Equal(share, PiggyBankPanel.Share(content, 100, 300));

    [Fact]
    public void The_pig_of_events_takes_a_hammer_each_time()
    {
        Pig.AddPiggyBankActivityValue(80);
        Assert.Equal(1, house.Waiting(RedDotTag.EventPiggy));
        Assert.False(Pig.RewardPiggyBankActivity());
        ShopManager.Instance.piggyBankActivity.Deliver();
        Assert.True(Pig.RewardPiggyBankActivity());
        Assert.Equal(0, house.Waiting(RedDotTag.EventPiggy));
        Pig.AddPiggyBankActivityValue(80);
        Assert.False(Pig.RewardPiggyBankActivity());
        Assert.Equal(100, G.dc.GetItemInt("ThemedGachaCoin"));
    }

    [Fact]
    public void Savings_pay_each_star_level_once_and_savers_also_for_those_behind_them()
    {
        Fund.Init();
        house.ReachStarLevel(8);
        int before = Diamonds;
        TakeAll();
        Assert.Equal((before + 15, 0), (Diamonds, Fund.Waiting));

        ShopManager.Instance.growthFund.Deliver();
        Assert.Equal((3, 80 + 80 + 100), (Fund.Waiting, Fund.AtOnce));
        TakeAll();
        TakeAll();
        Assert.Equal((before + 15 + 260, 0, false), (Diamonds, Fund.Waiting, Fund.IsOver));

        static void TakeAll()
        {
            foreach (var row in Fund.Rows)
                foreach (var gift in (OneTimeGift[])[row.Free, row.Premium]) Fund.Take(row, gift);
        }
    }

    [Fact]
    public void What_has_been_reached_since_the_last_visit_opens_one_after_the_other()
    {
        house.ReachStarLevel(8);
        Assert.Equal((0, 3), (Open(seconds: 0.1f), Open(seconds: 2)));
        Assert.Equal(3, Open(seconds: 0.1f));

        int Open(float seconds)
        {
            UIManager.Close<GrowthFundPanel>();
            UIManager.Open<GrowthFundPanel>();
            house.Stage.Play(seconds);
            house.Stage.Screen.Arrange();
            return UIManager.Get<GrowthFundPanel>().Node.FindAll<GiftTile>().Count(tile => tile.Picture == Skins.ChosenTile);
        }
    }

    private void Feed(int diamonds)
    {
        Pig.Init();
        house.Stage.News.Tell(new DiamondsPaid(diamonds * 10));
    }
}
