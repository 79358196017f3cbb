using Engine;
using Game;

namespace Tests;

public sealed class ChestTests
{
    private readonly House house = new();

    private static readonly int[] Directors = [.. DataManager.ReadObject<DirectorJsonData>("GameData/manager_data").directorDatas.Select(row => row.id)];

    private static Dictionary<int, int> Cards => Directors.ToDictionary(id => id, id => DirectorManager.Instance.GetDiretor(id)!.exp);

    [Theory]
    [InlineData(ResourcesType.FreeChest, 3, 0)]
    [InlineData(ResourcesType.RareChest, 7, 1)]
    [InlineData(ResourcesType.EpicChest, 16, 4)]
    [InlineData(ResourcesType.ResourceChest, 0, 0)]
    public void A_chest_gives_at_once_exactly_what_it_promises_and_every_one_is_told_of(ResourcesType chest, int rare, int epic)
    {
        const int Chests = 20;
        var listener = house.Stage.Root.Add(new Listener());

        Rewards.Give(chest, new Currency(Chests), "Test");
        Assert.Equal((Chests * rare, Chests * epic, Chests), (Sum(DirectorQuality.Rare), Sum(DirectorQuality.Epic), listener.Opened));
        Assert.True(G.dc.GetItemInt(G.COIN) > 0 && House.Money > 0);
        Assert.Empty(house.Stage.Faults);

        static int Sum(DirectorQuality quality) =>
            Directors.Where(id => DirectorManager.Instance.GetDiretor(id)!.directorData.quality == quality).Sum(id => Cards[id]);
    }

    [Fact]
    public void Coins_and_money_out_of_a_chest_that_is_opened_at_the_fair_are_for_the_house_and_as_much_as_it_earns()
    {
        const int Income = 7001;
        _ = new Fair();
        DirectorManager.Instance.InitValue();
        PlayerPrefsDictionary.SetString($"WordIncome{Keys.HighestWorld.Value}", new Currency(Income).GetValueText("/"));
        Rewards.Give(ResourcesType.EpicChest, new Currency(1), "Test");
        Assert.True(G.dc.GetItemInt(G.COIN, Worlds.First) > 0);
        int money = G.dc.GetItemInt(G.MONEY, Keys.HighestWorld.Value);
        Assert.Equal((true, 0), (money > 0, money % Income));
    }

    [Fact]
    public void The_first_free_chests_hold_the_directors_that_help_most_in_the_beginning()
    {
        Rewards.Give(ResourcesType.RareChest, new Currency(1), "Test");
        Assert.Equal(0, house.Stage.Saves.Get("first_chest_open", 0));

        var first = G.dc.gd.baseData.FristCoachIdList;
        for (int i = 0; i < first.Length; i++)
        {
            int before = Cards[first[i]];
            Rewards.Give(ResourcesType.FreeChest, new Currency(1), "Test");
            Assert.Equal(before + 3, Cards[first[i]]);
        }
        Rewards.Give(ResourcesType.FreeChest, new Currency(3), "Test");
        Assert.Equal(first.Length, house.Stage.Saves.Get("first_chest_open", 0));
    }

    [Fact]
    public void Directors_of_a_world_that_was_left_get_cards_in_others_too()
    {
        house.Stage.Saves.Set($"director_level{DirectorIds.Kuno}", 1); // there is no farm in the snow
        Worlds.NoteEntry(Worlds.Bright);
        _ = new House(house.Stage.Saves, Worlds.Snow);
        Assert.Contains(DirectorIds.Kuno, DirectorManager.Instance.GetGainNormalDirector(DirectorQuality.Rare));
    }

    [Fact]
    public void A_chest_with_room_for_one_director_gives_him_all_its_cards_and_one_without_a_line_for_cards_none()
    {
        var chests = new ChestData([new() { id = 2, rareCardCount = 5, RewardIdList = [7, 8] }, new() { id = 3, rareCardCount = 3, RewardIdList = [9] }],
            [
                new() { id = 7, chestItemType = ResourcesType.RareCard, CountNumber = [1, 2] },
                new() { id = 9, chestItemType = ResourcesType.Coin, CountNumber = [4, 4] },
            ], []);

        var cards = chests.OpenChest(ChestKind.Rare).Cards;
        Assert.Equal((5, 1), (cards.Count, cards.Distinct().Count()));
        Assert.Equal([(ResourcesType.Coin, 4)], chests.OpenChest(ChestKind.Epic).Resources);
        Assert.Empty(chests.OpenChest(ChestKind.Epic).Cards);
        Assert.Empty(chests.OpenChest(ChestKind.Free).Resources); // it is on no list
    }

    [Fact]
    public void A_fixed_first_card_counts_as_given_only_when_it_has_been()
    {
        foreach (int id in Cards.Keys) DirectorManager.Instance.GetDiretor(id)!.directorData.ChestCanOpen_NoUnlock = false;
        Rewards.Give(ResourcesType.FreeChest, new Currency(1), "Test");
        Assert.Equal((0, 0), (Cards.Values.Sum(), house.Stage.Saves.Get("first_chest_open", 0)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Players_without_ads_find_diamonds_in_place_of_tickets(bool isFreeOfAds)
    {
        house.Stage.Saves.Set("product_no_ads", isFreeOfAds ? 1 : 0);
        Rewards.Give(ResourcesType.ResourceChest, new Currency(500), "Test");
        Assert.Equal(isFreeOfAds, G.dc.GetItemInt("Ticket") == 0);
        Assert.Equal(isFreeOfAds, G.dc.GetItemInt(G.DIAMOND) > 1000);
    }

    [Fact]
    public void What_is_of_one_kind_is_added_up_and_minutes_of_income_become_money()
    {
        house.Stage.Saves.Set("WordIncome1", "500/1"); // what the highest world earns says nothing about this one
        var income = GameManager.Instance.GetIncome();

        var sums = ChestManager.GetRes([(ResourcesType.Income, 2), (ResourcesType.Coin, 3), (ResourcesType.Income, 4), (ResourcesType.Coin, 5)]);
        Assert.Equal([(ResourcesType.Money, income * 6), (ResourcesType.Coin, new Currency(8))],
            sums.Select(sum => (sum.eType, sum.GetCurrency())));
    }

    [Fact]
    public void Chests_are_shown_one_after_another_wait_for_a_tap_and_can_be_hurried_or_closed_at_any_moment()
    {
        LoadingManager.isLoadingFinish = true;
        Rewards.Give(ResourcesType.EpicChest, new Currency(1), "Test");
        Rewards.Give(ResourcesType.RareDirector, new Currency(1), "Test"); // it comes without a chest
        Rewards.Give(ResourcesType.RareChest, new Currency(1), "Test");
        var granted = Cards;

        house.Stage.Play(seconds: 30);
        Assert.False(IsAllTurned());
        Tap();
        house.Stage.Play(seconds: 1.5f);
        UIManager.Close<ChestPanel>(); // in the middle of it

        house.Stage.Play(seconds: 20);
        Assert.True(IsAllTurned());
        Tap();
        house.Stage.Play(seconds: 0.1f);
        Tap();
        house.Stage.Play(seconds: 1);
        Assert.True(UIManager.IsOpen<ChestPanel>()); // two clicks close only one
        Assert.False(IsAllTurned());
        Tap();
        Tap();
        house.Stage.Play(seconds: 2.5f);
        Assert.True(IsAllTurned());
        Tap();
        house.Stage.Play(seconds: 1);
        Assert.False(UIManager.IsOpen<ChestPanel>());
        Assert.Equal(granted, Cards);
        Assert.Empty(house.Stage.Faults);

        TreasureShow Show() => UIManager.Get<ChestPanel>().Node.Find<TreasureShow>()!;
        void Tap() => Show().Clicked!();
        bool IsAllTurned() => Show().Node.FindAll<FlipCard>().All(card => card.Turn >= 1);
    }

    [Fact]
    public void A_new_director_is_admired_for_as_long_as_one_likes_and_the_screen_says_how_to_go_on()
    {
        LoadingManager.isLoadingFinish = true;
        Rewards.Give(ResourcesType.RareChest, new Currency(1), "Test");
        house.Stage.Play(seconds: 1);
        var show = UIManager.Get<ChestPanel>().Node.Find<TreasureShow>()!;
        show.Clicked!();
        house.Stage.Play(seconds: 30);
        Assert.Equal((true, false), (Says(Texts.NewDirector().ToString()), show.Node.FindAll<FlipCard>().All(card => card.Turn >= 1)));
        Assert.True(Says(Texts.TapToContinue().ToString()));

        bool Says(string words) => show.Node.FindAll<Text>().Any(text => text.IsSeen && text.Words == words);
    }

    private sealed class Listener : Component
    {
        public int Opened { get; private set; }

        protected override void OnCreate() => Hear<ChestsOpened>(news => Opened += news.Count);
    }
}
