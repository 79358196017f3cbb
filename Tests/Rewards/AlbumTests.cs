using Engine;
using Game;

namespace Tests;

public sealed class AlbumTests
{
    private readonly House house = new();

    private static PuzzleMgr Album => PuzzleMgr.Instance;
    private static PuzzleTheme Theme => Album.Current;

    [Theory]
    [InlineData(ResourcesType.PuzzleBag1, 2, 0)]
    [InlineData(ResourcesType.PuzzleBag3, 4, 3)]
    [InlineData(ResourcesType.PuzzleBag5, 6, 5)]
    public void A_bag_holds_as_many_cards_as_it_says_and_spare_ones_become_pieces(ResourcesType bag, int cards, int certain)
    {
        Rewards.Give(bag, new Currency(1), "Test");
        int found = Theme.Cards.Count(card => card.Status == PuzzleStatus.Found);
        Assert.InRange(found, 1, cards);
        Assert.Equal(found < cards, Theme.Pieces > 0); // one that came twice
        if (certain > 0) Assert.Contains(Theme.Cards, card => card.Star == certain && card.Status == PuzzleStatus.Found);

        FindAll();
        int pieces = Theme.Pieces;
        Rewards.Give(bag, new Currency(1), "Test");
        Assert.InRange(Theme.Pieces - pieces, cards, 15 * cards);
        Assert.DoesNotContain(Theme.Cards, card => card.Status != PuzzleStatus.Found);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Cards_in_their_place_pay_for_every_step_once_and_all_of_it_lasts()
    {
        Assert.False(Album.Light(Theme.Chapters[0].Cards[0])); // it is missing
        FindAll();
        Album.InitPanel();
        var (chapter, trophy) = (Theme.Chapters[0], Theme.Trophies[0]);
        Assert.Equal(Theme.Cards.Length, house.Waiting(RedDotTag.Puzzle));

        foreach (var card in chapter.Cards)
        {
            Album.GetReward(chapter);
            Album.GetReward(Theme, trophy);
            Assert.Equal((false, Theme.Lit >= trophy.Number), (chapter.IsRewarded, trophy.IsTaken));
            Assert.True(Album.Light(card));
            Assert.False(Album.Light(card));
        }
        int diamonds = G.dc.GetItemInt(G.DIAMOND);
        for (int i = 0; i < 2; i++) Album.GetReward(chapter);
        Assert.Equal(diamonds + chapter.Reward.GetResourcesCurrency().GetValueInt(), G.dc.GetItemInt(G.DIAMOND));

        house.Open();
        Album.GetReward(Theme.Chapters[0]);
        Album.GetReward(Theme, Theme.Trophies[0]);
        Assert.Equal((chapter.Cards.Count, diamonds + chapter.Reward.GetResourcesCurrency().GetValueInt()), (Theme.Lit, G.dc.GetItemInt(G.DIAMOND)));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Pieces_buy_what_there_is_as_often_as_it_can_be_had()
    {
        var goods = Theme.Goods.First(goods => goods is { Left: not null, Reward.ResourcesType: ResourcesType.Diamond });
        int limit = goods.Left!.Value, each = goods.Reward.GetResourcesCurrency().GetValueInt();
        Album.Exchange(Theme, goods);
        Assert.Equal(0, G.dc.GetItemInt(G.DIAMOND));

        G.dc.AddItem(G.PUZZLEPIECE, new Currency((limit + 2) * goods.Price), Theme.Id);
        for (int i = 0; i < limit + 2; i++) Album.Exchange(Theme, goods);
        Assert.Equal((limit * each, 2 * goods.Price, 0), (G.dc.GetItemInt(G.DIAMOND), Theme.Pieces, goods.Left!.Value));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void One_leafs_through_it_and_back_and_a_complete_chapter_comes_alive()
    {
        FindAll();
        UIManager.Open<PuzzlePanel>();
        var panel = UIManager.Get<PuzzlePanel>().Node;
        panel.Find<ChapterTile>()!.Clicked!();
        Assert.False(IsAlive());
        foreach (var card in panel.FindAll<PictureCard>()) card.Clicked!();
        house.Stage.Play(seconds: 1);
        Assert.True(IsAlive());

        UIWindown.Instance.HideCurUI(); // the back key does the same
        house.Stage.Play(seconds: 0.5f);
        Assert.NotNull(panel.Find<ChapterTile>());
        Back();
        Assert.False(UIManager.IsOpen<PuzzlePanel>());
        Assert.Empty(house.Stage.Faults);

        bool IsAlive() => house.Stage.Root.FindAll<Clockwork>().All(clockwork => clockwork.IsWound);

        void Back()
        {
            panel.Find<Card>()!.Node.FindAll<Button>().First(button => button.Picture == Skins.Close).Clicked!();
            house.Stage.Play(seconds: 0.5f);
        }
    }

    [Fact]
    public void Who_has_been_to_the_shop_for_more_bags_is_back_in_the_album()
    {
        UIManager.Open<PuzzlePanel>();
        house.Stage.Play(seconds: 0.5f);
        UIManager.Get<PuzzlePanel>().Node.Find<LabelButton>()!.Clicked!();
        house.Stage.Play(seconds: 0.5f);
        Assert.Equal((true, false), (UIManager.IsOpen<ShopPanel>(), UIManager.IsOpen<PuzzlePanel>()));

        UIWindown.Instance.HideCurUI();
        house.Stage.Play(seconds: 0.5f);
        Assert.NotNull(UIManager.Get<PuzzlePanel>().Node.Find<ChapterTile>());
        Assert.Empty(house.Stage.Faults);
    }

    private void FindAll()
    {
        foreach (var card in Theme.Cards) house.Stage.Saves.Set($"PuzzleCardStatus{card.Id}", (int)PuzzleStatus.Found);
        house.Open();
    }
}
