namespace Play;

// The merge events of the year.
public static partial class Gallery
{
    // Chain and level of what lies on each square.
    private const string HarvestBoard = "15 23 10 21 -  12 31 13 20 40  - 11 11 50 21  14 26 10 30 60",
        ChristmasBoard = "15 23 10 21 -  12 41 13 20 30  - 11 11 50 24  14 26 10 32 60";

    private static readonly MergeItem[][] Chains =
    [
        MergeItems.Beer, MergeItems.Pumpkin, [.. MergeItems.Apples, .. MergeItems.Mushrooms], MergeItems.Gifts, MergeItems.Lights,
        [.. MergeItems.Snows, .. MergeItems.Nuts],
    ];

    /// <summary>Everything that can lie on the boards, a chain a row.</summary>
    [Wide]
    public static void MergeChains(Stage stage) => LayOut(stage, Layout.Column(gap: 22, padding: 40),
        Chains.Select(chain => new Widget
        {
            Layout = Layout.Row(gap: 16),
            Children = [.. chain.Select(item => Framed(item.Icon, Skins.Sand, new(185, 185)))],
        }));

    /// <summary>The stall of the autumn, with a sheaf under the finger.</summary>
    public static void HarvestStall(Stage stage)
    {
        var squares = Squares(ShowStall(stage, MergeSeason.Autumn, HarvestBoard));
        stage.Screen.Press(squares[11].ScreenPoint);
        stage.Screen.Move(Vector2.Lerp(squares[11].ScreenPoint, squares[12].ScreenPoint, 0.5f) + new Vector2(0, 40));
        stage.Play(seconds: 0.2f);
    }

    /// <summary>The stall before Christmas. Two sisters have just become a jar.</summary>
    public static void ChristmasStall(Stage stage)
    {
        var squares = Squares(ShowStall(stage, MergeSeason.Christmas, ChristmasBoard));
        squares[12].Dropped!(squares[11]);
        stage.Play(seconds: 0.2f);
    }

    /// <summary>A mug has been delivered.</summary>
    public static void HarvestToast(Stage stage)
    {
        Squares(ShowStall(stage, MergeSeason.Autumn, HarvestBoard))[0].Clicked!();
        stage.Play(seconds: 1.55f);
    }

    /// <summary>What deliveries bring.</summary>
    public static void HarvestRewards(Stage stage) => Over(stage, new MergeRewardsPage(Play(stage, MergeSeason.Autumn), Nothing, Nothing));

    /// <summary>The larder is empty.</summary>
    public static void MoreGrain(Stage stage) => Over(stage, MergeOffers.Supplies(Play(stage, MergeSeason.Autumn), Nothing));

    /// <summary>Both packs of the autumn.</summary>
    public static void HarvestPacks(Stage stage) => Over(stage, MergeOffers.Packs(Play(stage, MergeSeason.Autumn), Nothing));

    /// <summary>How Christmas is played.</summary>
    public static void ChristmasRules(Stage stage)
    {
        Over(stage, new MergeRules(MergeSeason.Christmas, Nothing));
        stage.Play(seconds: 4);
    }

    /// <summary>What is in the last reward of all.</summary>
    public static void SupplyChest(Stage stage) => Over(stage, new SupplyChestCard(Nothing));

    private static Image Framed(Picture picture, Skin frame, Vector2 size) =>
        new(frame) { OwnSize = size, Children = [new Image(picture) { Place = Place.Fill(14) }] };

    private static Widget[] Squares(MergePage page) => [.. page.Board.Node.FindAll<Image>().Where(image => image.Dropped is not null)];

    private static MergePage ShowStall(Stage stage, MergeSeason season, string board)
    {
        var page = new MergePage(Play(stage, season, board), Nothing, Nothing);
        Over(stage, page);
        stage.Screen.Arrange();
        return page;
    }

    // As somebody finds it who has been here before.
    private static MergeEvent Play(Stage stage, MergeSeason season, string board = "")
    {
        const int Rewarded = 4, Taken = 2;

        var name = season == MergeSeason.Autumn ? G.Oktoberfest : G.Christmas;
        var pieces = board.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < pieces.Length; i++)
            if (pieces[i] is [var chain, var level]) stage.Saves.Set($"Composite{name}{i}", $"{chain}:{level}");
        for (int i = 1; i <= Rewarded; i++) stage.Saves.Set($"CP_ProReward{name}{i}", Taken);
        stage.Saves.Set($"CompositeTime{name}{pieces.Length - 1}", 95f);
        stage.Saves.Set($"{name}Level", 13);
        stage.Saves.Set($"{name}Number", 12);
        var game = new MergeEvent(name, season);
        game.GMOpen();
        return game;
    }
}
