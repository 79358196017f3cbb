namespace Play;

// The slot machine of the harvest fair.
public static partial class Gallery
{
    /// <summary>Before a draw. Draws are cheaper for a while.</summary>
    public static void SlotMachine(Stage stage)
    {
        OpenLottery(stage, tokens: 340);
        EventAttributeMgr.Instance.UpdateAttributeValue(LotteryMgr.CostName, "Gallery", 0.6f, BonusType.DoublingAndAdd);
        stage.Play(seconds: 0.5f);
    }

    /// <summary>The panel has nothing to show without its fair.</summary>
    public static void LotteryPanel_1001(Stage stage) => SlotMachine(stage);

    /// <summary>The discs are turning. The first has come to rest.</summary>
    public static void SlotsTurning(Stage stage) => Draw(stage, tokens: 340, seconds: 3.6f);

    /// <summary>The egg breaks.</summary>
    public static void SlotsWon(Stage stage) => Draw(stage, tokens: 340, seconds: 6.2f);

    /// <summary>What there is to win.</summary>
    public static void SlotPrizes(Stage stage)
    {
        OpenLottery(stage, tokens: 340);
        Over(stage, new LotteryPrizes(LotteryMgr.Instance.Prizes, Nothing));
    }

    /// <summary>Golden tokens can stand in for those that are missing.</summary>
    public static void GoldenTokens(Stage stage) => Draw(stage, tokens: 32, seconds: 0.5f);

    /// <summary>Too few tokens for another draw.</summary>
    public static void TokensShort(Stage stage) => Draw(stage, tokens: 12, seconds: 0.5f);

    /// <summary>What the basket is worth, and what it would be worth with a film.</summary>
    public static void BasketSold(Stage stage) => Over(stage, new OfferSheet(
        Say("Sold!"), Say("The cook would take the pie as it is. With a film he pays three times as much."), Nothing,
        new(MergeItems.Apples[2].Icon, Say("12.5K"), new PriceButton(Price.Free(), Nothing)),
        new(MergeItems.Apples[2].Icon, Say("37.5K"), new PriceButton(Price.Ad(() => true), Nothing), Rarity.Epic) { Children = [Ribbon.Best(() => "x3")] }));

    private static void Draw(Stage stage, int tokens, float seconds)
    {
        OpenLottery(stage, tokens);
        UIManager.Get<LotteryPanel_1001>().Node.Find<PriceButton>()!.Clicked!();
        stage.Play(seconds);
    }

    private static void OpenLottery(Stage stage, int tokens)
    {
        EnterFair(stage, Daylight.Noon);
        Wallet.Add(ResourcesType.ThemedGachaCoin, new Currency(tokens), "Gallery");
        Wallet.Add(ResourcesType.OmnipotentGachaCoin, new Currency(25), "Gallery");
        LotteryMgr.Instance.Stake = 10;
        Open<LotteryPanel_1001>(stage);
    }
}
