namespace Play;

public static partial class Gallery
{
    /// <summary>A film doubles what the house earns: where one sister works, there are two.</summary>
    public static void DoubleIncome(Stage stage)
    {
        BusyHouse(stage);
        G.dc.AddItem("Ticket", new Currency(12));
        Open<AdsDouble>(stage, seconds: 3);
    }

    /// <summary>Double income begins, and money pours.</summary>
    public static void DoubleIncomeBegins(Stage stage)
    {
        BusyHouse(stage);
        Game.DoubleIncome.Instance.Begin();
        stage.Play(seconds: 2);
    }

    /// <summary>Help for a film.</summary>
    public static void QuickNuns(Stage stage) => Offer(stage, ADSTag.Ads_MoveSpeed);
    public static void QuickCooks(Stage stage) => Offer(stage, ADSTag.Ads_Hunger);
    public static void FullHouse(Stage stage) => Offer(stage, ADSTag.Ads_Civilians);
    public static void MoreCandles(Stage stage) => Offer(stage, ADSTag.Ads_Candle);

    private static void Offer(Stage stage, ADSTag tag)
    {
        BusyHouse(stage);
        AdsData.Instance.Find(tag)!.Show();
        AdsCtrl.Instance.Open(tag);
        stage.Play(seconds: 2);
    }
}
