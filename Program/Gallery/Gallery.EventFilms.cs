namespace Play;

// What the fair offers for films and money.
public static partial class Gallery
{
    public static void WheelPresent(Stage stage) => Offer<IAPBuildPanel>(stage);

    public static void WheelBought(Stage stage)
    {
        EnterFair(stage, Daylight.Noon);
        ShopManager.Instance.ShopPurchase(ShopManager.Instance.eventSceneEffect.productId);
        stage.Play(seconds: 6);
        Open<IAPBuildPanel>(stage);
    }

    /// <summary>The moment in which it is unveiled.</summary>
    public static void WheelUnveiled(Stage stage) => Unveil(stage, seconds: 3);

    public static void WheelBow(Stage stage) => Unveil(stage, seconds: 1.5f);
    public static void WheelCloth(Stage stage) => Unveil(stage, seconds: 2.3f);

    private static void Unveil(Stage stage, float seconds)
    {
        ShowEventHome(stage, MadeUp.Day);
        CameraManager.Instance.Active = true;
        Open<IAPBuildPanel>(stage);
        ShopManager.Instance.ShopPurchase(ShopManager.Instance.eventSceneEffect.productId);
        stage.Play(seconds);
    }

    public static void EventPig(Stage stage) => Offer<PiggyBankActivityPanel>(stage);

    private static void Offer<T>(Stage stage) where T : PanelBase
    {
        EnterFair(stage, Daylight.Noon);
        Open<T>(stage);
    }
}
