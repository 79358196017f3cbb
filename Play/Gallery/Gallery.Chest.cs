namespace Play;

public static partial class Gallery
{
    private static RewardCard[] Found =>
    [
        new(Rarity.Common, () => Icons.CoinPile, Say("Coins"), Say("x45")), CardOf(BuildUnitId.Canteen, 4), CardOf(BuildUnitId.Farm, 9),
        new(Rarity.Rare, () => Icons.DiamondPile, Say("Diamonds"), Say("x60")), CardOf(BuildUnitId.VIPDormitory, 1),
    ];

    private static RewardCard CardOf(int building, int count) =>
        new(Leader(building).Rarity, () => Leader(building).Portrait, Say(Leader(building).Name), () => $"x{count}");

    /// <summary>The cards of a chest are being turned round.</summary>
    public static void ChestCards(Stage stage) => OpenChest(stage, seconds: 2.3f);

    /// <summary>All have been seen, and the epic one has come forward.</summary>
    public static void ChestOpening(Stage stage) => OpenChest(stage, seconds: 6);

    private static void OpenChest(Stage stage, float seconds)
    {
        Over(stage, new Image(Skins.Shade) { Place = Place.Fill(-4) });
        stage.Screen.Node.Add(new ChestShow(Rarity.Epic, Found, end: new Widget
            {
                Place = Place.Fill(),
                Children =
                [
                    new Text(Say("A new director!"), Styles.BigTitle) { Place = Place.Top(70, 690), Align = Align.Centre },
                    new GreenButton(Say("Wonderful!"), Nothing) { Place = Place.Bottom(36, 300, 92) },
                ],
            }));
        stage.Play(seconds);
    }
}
