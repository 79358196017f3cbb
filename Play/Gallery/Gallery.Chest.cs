namespace Play;

public static partial class Gallery
{
    private static readonly (int Id, int Cards, bool IsNew)[] DirectorsFound =
    [
        (DirectorIds.Anselm, 4, false), (DirectorIds.Kuno, 9, false), (DirectorIds.Valentin, 1, true), (DirectorIds.Blum, 2, false),
        (DirectorIds.Wilma, 3, true), (DirectorIds.Emil, 5, false), (DirectorIds.Otto, 1, false), (DirectorIds.Clara, 2, false),
        (DirectorIds.Kunibert, 2, false), (DirectorIds.Fips, 2, false),
    ];

    /// <summary>It waits for a tap.</summary>
    public static void ChestClosed(Stage stage) => OpenChest(stage, cards: 3, seconds: 0.1f);

    /// <summary>It has burst, and the cards come out.</summary>
    public static void ChestBursting(Stage stage) => OpenChest(stage, cards: 3, seconds: 1.3f);

    /// <summary>The cards of a chest are being turned round.</summary>
    public static void ChestCards(Stage stage) => OpenChest(stage, cards: 3, seconds: 3.1f);

    /// <summary>All have been seen, and the epic one has come forward.</summary>
    public static void ChestOpening(Stage stage) => OpenChest(stage, cards: 3, seconds: 6);

    /// <summary>Many chests at once.</summary>
    public static void ChestsOpening(Stage stage)
    {
        OpenChest(stage, cards: 10, seconds: 6);
        stage.Screen.Node.Find<ChestShow>()!.Clicked!();
        stage.Play(seconds: 4);
    }

    private static void OpenChest(Stage stage, int cards, float seconds)
    {
        Over(stage, new Image(Skins.Shade) { Place = Place.Fill(-4) });
        var found = new Surprise(ChestKind.Epic, [.. DirectorsFound[..cards]], [new(ResourcesType.Coin, 45), new(ResourcesType.Diamond, 60)]);
        var show = stage.Screen.Node.Add(new ChestShow(found, Nothing));
        stage.Play(seconds: 1);
        show.Clicked!();
        stage.Play(seconds);
    }
}
