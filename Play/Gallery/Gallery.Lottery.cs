namespace Play;

// The slot machine of the harvest fair.
public static partial class Gallery
{
    /// <summary>Before a draw.</summary>
    public static void SlotMachine(Stage stage) => ShowLottery(stage);

    /// <summary>The discs are turning. The first has come to rest.</summary>
    public static void SlotsTurning(Stage stage)
    {
        ShowLottery(stage).Machine.Spin(0, 0, 3);
        stage.Play(seconds: 3.6f);
    }

    /// <summary>Three sevens, ten times over.</summary>
    public static void SlotsWon(Stage stage)
    {
        var page = ShowLottery(stage);
        page.Machine.Spin(0, 0, 0);
        stage.Play(seconds: 5.6f);
        page.Machine.Cheer(0, 0, 0);
        stage.Play(seconds: 0.2f);
        stage.Screen.Node.Add(new LotteryWin(new ResData(ResourcesType.Diamond, 600), 10));
        stage.Play(seconds: 0.8f);
    }

    /// <summary>What there is to win.</summary>
    public static void SlotPrizes(Stage stage) => Over(stage, new LotteryPrizes(FairLottery(), Say("What three bring"), Nothing));

    /// <summary>Too few tokens for another draw.</summary>
    public static void CoinsShort(Stage stage) => Over(stage, new OfferSheet(
        Say("Berta wants more"), Say("Twelve tokens are missing. She lays nothing on credit."), Nothing,
        new(Icons.ThemedGachaCoin, Say("10 tokens"), new PriceButton(Price.Ad(() => true), Nothing)),
        new(Icons.ThemedGachaCoin, Say("10 tokens"), new PriceButton(Price.Free(), Nothing)) { Children = [Ribbon.New(Say("Today"))] },
        new(Icons.ThemedGachaCoin, Say("50 tokens"), new PriceButton(ResourcesType.Diamond, () => new(40), Nothing), Rarity.Rare)));

    /// <summary>What the basket is worth, and what it would be worth with a film.</summary>
    public static void BasketSold(Stage stage) => Over(stage, new OfferSheet(
        Say("Sold!"), Say("The cook would take the pie as it is. With a film he pays three times as much."), Nothing,
        new(MergeItems.Apples[2].Icon, Say("12.5K"), new PriceButton(Price.Free(), Nothing)),
        new(MergeItems.Apples[2].Icon, Say("37.5K"), new PriceButton(Price.Ad(() => true), Nothing), Rarity.Epic) { Children = [Ribbon.Best(() => "x3")] }));

    private static LotteryPage ShowLottery(Stage stage)
    {
        var page = new LotteryPage(FairLottery(), Nothing);
        Over(stage, page);
        GameManager.Instance.AddResource(ResourcesType.ThemedGachaCoin, new Currency(340), "Gallery");
        return page;
    }

    private static LotteryGame FairLottery()
    {
        var table = FairBook.Read<LotteryData>("LotteryData");
        return new(Say("Berta's golden egg"))
        {
            Symbols = [.. table.ItemStrList.Select(name => Symbol(name)!)],
            Prizes = [.. table.ExtractDatas.Zip(table.GetDatas, (prize, pattern) =>
                new LotteryPrize([.. pattern.GetStrList.Split(',').Select(Symbol)], new(prize.ResData), () => pattern.Probability))],
            Coins = () => new(340),
            Jokers = () => new(25),
            Cost = () => new(6 * table.LotteryOnceCoin),
            Discount = 40,
            Stakes = table.LevelDatas[0].MagnificationList,
            Stake = () => 10,
            Choose = _ => { },
            DrawWords = Say("Ten draws"),
            Draw = Nothing,
            ShowPrizes = Nothing,
        };

        static Picture? Symbol(string name) => name switch { "7" => Icons.Seven, "?" => null, _ => Icons.Find(name) };
    }
}
