namespace Play;

// What the fair offers for films and money.
public static partial class Gallery
{
    public static void WheelPresent(Stage stage) => Offer<IAPBuildPanel>(stage);

    public static void WheelBought(Stage stage)
    {
        EnterFair(stage, Daylight.Noon);
        ShopManager.Instance.ShopPurchase(ShopManager.Instance.eventSceneEffect.productId);
        UIManager.Open<IAPBuildPanel>();
        stage.Play(seconds: 1);
    }

    public static void EventPig(Stage stage) => Offer<PiggyBankActivityPanel>(stage);

    private static void Offer<T>(Stage stage) where T : PanelBase
    {
        EnterFair(stage, Daylight.Noon);
        UIManager.Open<T>();
        stage.Play(seconds: 1);
    }
}
