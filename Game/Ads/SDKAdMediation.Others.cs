namespace Game;

// Films between two deeds, the one that greets the player, and the strip at the lower edge.
public sealed partial class SDKAdMediation
{
    private const float GreetingPatience = 7;

    private bool isPlayingAd, greets, isWaiting;

    /// <summary>The film that greets the player at a cold start is still on its way.</summary>
    public static bool isWaittingOpenAd => SDKManager.Instance.Ads.isWaiting;

    public bool IsInterstitalAd() => network.IsReady(interstitial);
    public bool ShowInterstitalAd(string placement) => Show(interstitial, placement);

    public void ShowBannerAd() => Show(banner, "");
    public void HideBannerAd() => network.Hide(banner);

    /// <summary>Greets the player with a film. The loading screen waits for it a little; a late one is shown when he returns to the game.</summary>
    private async Routine GreetWithAd()
    {
        isWaiting = greets = AbTest.IsBTest(AbData.ad_OpenApp);
        for (float waited = 0; isWaiting && waited < GreetingPatience; waited += Delta)
        {
            if (Show(appOpen, "")) break;
            await NextFrame();
        }
        isWaiting = false;
    }

    // After a film no other is shown on the way back.
    private void Return(bool hasFocus)
    {
        if (hasFocus && !isPlayingAd && greets && !isWaiting) Show(appOpen, "");
        else isPlayingAd = false;
    }
}
