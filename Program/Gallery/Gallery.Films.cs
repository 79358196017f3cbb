namespace Play;

public static partial class Gallery
{
    /// <summary>What stands in for an advertisement, two seconds after it has begun.</summary>
    public static void Film(Stage stage)
    {
        BusyHouse(stage);
        AdsManager.PlayAd("Ads_Double");
        stage.Play(seconds: 2.3f);
    }
}
