using Engine;
using Game;

namespace Tests;

public sealed class HandbookTests
{
    private readonly House house = new();
    private readonly DropCtrl drops = new();
    private readonly Node place = new(), bench = new();

    public HandbookTests()
    {
        house.Stage.Root.Add([drops.Node, place, bench]);
        foreach (var row in G.dc.gsd.starLevelRelationConfigs) row.ItemDropRatio = 1;
        Handbook.Init();
    }

    private static CollectionManager Handbook => CollectionManager.Instance;
    private int Waiting => house.Waiting(RedDotTag.CollectionRewardTips);

    [Fact]
    public void So_many_things_are_lost_in_a_day_and_the_next_morning_brings_more_even_if_the_night_was_slept_through()
    {
        Assert.Equal(0, PickUpAll());
        drops.InitItemDrop();
        drops.Unlock();

        int most = GameManager.Instance.StarRelationData.ItemDayMaxNumber;
        Assert.Equal((most, 0), (PickUpAll(), PickUpAll()));
        BrixTime.GMNextDay();
        Assert.Equal(most, PickUpAll());
        Assert.Equal(2 * most, house.Stage.Saves.Get("GetCollectionItem", 0));
        Assert.Equal(Handbook.Things.Entries.Count(entry => entry.IsFound), Handbook.Things.Found);
        Assert.InRange(Handbook.Things.Found, 3, 12);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void One_thing_lies_at_a_place_the_next_is_another_one_and_it_takes_a_while()
    {
        drops.InitItemDrop();
        drops.Unlock();
        Node[] places = [place, bench];

        Assert.True(Ask());
        Assert.False(Ask());
        Assert.True(drops.IsShowItem_Library(places, BuildUnitId.Library, isExclusiveToNoble: false)); // it does not wait for the others
        var lying = house.Stage.Root.FindAll<Prop>().ToArray();
        Assert.Equal((1, 1, 2), (places[0].Children.Count, places[1].Children.Count, lying.DistinctBy(prop => prop.Thing).Count()));

        house.Stage.Play(seconds: 60);
        Assert.True(Ask());
        Assert.Equal(2, house.Stage.Root.FindAll<Prop>().Count()); // there was no room
        foreach (var prop in lying) prop.Node.Destroy(); // what it lay on has been rebuilt
        Assert.Null(drops.Relic);

        bool Ask() => drops.IsShowItem(places, BuildUnitId.Canteen, isExclusiveToNoble: false);
    }

    [Fact]
    public void Every_find_counts_once_and_rewards_are_paid_in_turn_and_once()
    {
        Find(1, 1, 999);
        Assert.Equal((1, 1), (Handbook.Things.Found, Waiting));
        Handbook.TakeReward(Handbook.Things);
        Handbook.TakeReward(Handbook.Things);
        Assert.Equal((10, 0), (G.dc.GetItemInt(G.COIN), Waiting));

        Find([.. Handbook.Things.Entries.Select(entry => entry.Id)]);
        ShopManager.Instance.noAdsItem.BuyComplete();
        Handbook.TakeDoubled(Handbook.Things);
        Assert.Equal((10, 5), (G.dc.GetItemInt(G.DIAMOND), Waiting));
        Assert.False(Handbook.Things.IsComplete);
        for (int i = 0; i < 9; i++) Handbook.TakeReward(Handbook.Things);
        Assert.Equal((true, 0, 0), (Handbook.Things.IsComplete, Waiting, Handbook.Guests.Found));

        void Find(params int[] ids)
        {
            foreach (int id in ids) house.Stage.News.Tell(new RelicPickedUp(id));
        }
    }

    [Theory]
    [InlineData("Star", 1, "", 0, true)]
    [InlineData("Star", 2, "", 0, false)]
    [InlineData("ConsecutiveDays", 1, "", 0, true)]
    [InlineData("TipIncome", 5, "TipIncome", 4, false)]
    [InlineData("TipIncome", 5, "TipIncome", 5, true)]
    [InlineData("12", 3, "3_12", 3, true)] // in another world
    [InlineData("12", 3, "3_13", 3, false)]
    public void What_is_in_the_handbook_can_be_found_from_a_certain_moment_on(string condition, int needed, string key, int saved, bool canBeFound)
    {
        if (key.Length > 0) house.Stage.Saves.Set(key, saved);
        var entry = new HandbookEntry(new() { Icon = "Test", UnlockType = condition, UnlockLevel = needed }, Icons.Album);
        Assert.Equal(canBeFound, entry.CanBeFound);
    }

    [Fact]
    public void Both_of_a_noble_pair_come_into_the_handbook()
    {
        var leader = CharacterManager.Instance.CreateCharacter(default, CharacterType.VIP);
        CharacterManager.Instance.CreateFamily(leader, default, 1);
        house.Stage.Play(seconds: 0.1f);
        house.Stage.News.Tell(new GuestsReceived(leader));
        Assert.Equal(2, Handbook.Guests.Found);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Who_has_looked_into_the_handbook_is_not_told_afterwards_what_is_new_in_it()
    {
        var tips = Tell(finds: 3);
        house.Stage.Play(seconds: 2);
        Assert.True(IsTelling(tips));

        UIManager.Open<CollectionPanel>();
        house.Stage.Play(seconds: 1);
        UIManager.Close<CollectionPanel>();
        house.Stage.Play(seconds: 2);
        Assert.True(UIManager.IsCalm);
        Assert.False(IsTelling(tips));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void What_is_new_in_it_waits_until_a_lesson_is_over()
    {
        NoviceGuidance.Instance.isFinishGuide = false;
        var tips = Tell(finds: 1);
        house.Stage.Play(seconds: 10);
        Assert.False(IsTelling(tips));
        NoviceGuidance.Instance.isFinishGuide = true;
        house.Stage.Play(seconds: 2);
        Assert.True(IsTelling(tips));
    }

    private static bool IsTelling(FoundTips tips) => tips.Node.FindAll<Image>().First().ShownIf!();

    private FoundTips Tell(int finds)
    {
        LoadingManager.isLoadingFinish = true;
        var tips = house.Stage.Screen.Node.Add(new FoundTips { Place = Place.Top(0, 330, 92) });
        foreach (int id in Handbook.Things.Entries.Take(finds).Select(entry => entry.Id)) house.Stage.News.Tell(new RelicPickedUp(id));
        return tips;
    }

    private int PickUpAll()
    {
        int picked = 0;
        for (int i = 0; i < 40; i++)
        {
            drops.IsShowItem([place], BuildUnitId.Canteen, isExclusiveToNoble: false);
            if (drops.Relic is { } relic)
            {
                relic.Find<Prop>()!.Tap();
                picked++;
            }
            house.Stage.Play(seconds: 41);
        }
        return picked;
    }
}
