namespace Play;

public static partial class Gallery
{
    private static readonly (int Id, int Cards, bool IsNew)[] DirectorsFound =
    [
        (DirectorIds.Anselm, 4, false), (DirectorIds.Kuno, 9, false), (DirectorIds.Valentin, 1, true), (DirectorIds.Blum, 2, false),
        (DirectorIds.Wilma, 3, true), (DirectorIds.Emil, 5, false), (DirectorIds.Otto, 1, false), (DirectorIds.Clara, 2, false),
        (DirectorIds.Kunibert, 2, false), (DirectorIds.Fips, 2, false),
    ];

    /// <summary>The chest waits for a tap.</summary>
    public static void ChestClosed(Stage stage) => Open(stage, cards: 3);

    /// <summary>The chest has burst, and the cards come out.</summary>
    public static void ChestBursting(Stage stage) => Tap(Open(stage, cards: 3), stage, seconds: 1.3f);

    /// <summary>The cards of a chest are being turned round.</summary>
    public static void ChestCards(Stage stage) => Tap(Open(stage, cards: 3), stage, seconds: 3.1f);

    /// <summary>All have been seen, and the epic one has come forward.</summary>
    public static void ChestOpening(Stage stage) => Tap(Open(stage, cards: 3), stage, seconds: 6);

    /// <summary>Many chests at once.</summary>
    public static void ChestsOpening(Stage stage)
    {
        var show = Open(stage, cards: 10);
        Tap(show, stage, seconds: 6);
        Tap(show, stage, seconds: 4);
    }

    /// <summary>The great prize of the wheel has come.</summary>
    public static void GreatPrize(Stage stage)
    {
        House(stage);
        Rewards.Give(ResourcesType.RouletteDirector, new Currency(1), "Gallery");
        stage.Play(seconds: 5);
    }

    /// <summary>What was in a bag of the album: new cards, and pieces for those that one has already.</summary>
    public static void BagOpening(Stage stage)
    {
        foreach (int card in Enumerable.Range(201, 8).Concat(Enumerable.Range(401, 8))) stage.Saves.Set($"PuzzleCardStatus{card}", 2);
        House(stage);
        Rewards.Give(ResourcesType.PuzzleBag5, new Currency(1), "Gallery");
        stage.Play(seconds: 2);
        Tap(stage.Screen.Node.Find<TreasureShow>()!, stage, seconds: 9);
    }

    /// <summary>What the shop tells about one.</summary>
    public static void BagContents(Stage stage) => Over(stage, new Card(() => Texts.NameOf(ResourcesType.PuzzleBag5), Nothing)
    {
        Place = Place.Centre(),
        Children = [new CardBagContents(ResourcesType.PuzzleBag5)],
    });

    private static TreasureShow Open(Stage stage, int cards)
    {
        House(stage);
        Open<ChestPanel>(stage, panel =>
            panel.Surprise = new(ChestKind.Epic, [.. DirectorsFound[..cards]], [new(ResourcesType.Coin, 45), new(ResourcesType.Diamond, 60)]));
        return stage.Screen.Node.Find<TreasureShow>()!;
    }

    private static void Tap(TreasureShow show, Stage stage, float seconds)
    {
        show.Clicked!();
        stage.Play(seconds);
    }
}
