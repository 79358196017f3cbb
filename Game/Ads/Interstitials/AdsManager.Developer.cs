namespace Game;

public sealed partial class AdsManager
{
    /// <summary>When the next film comes between, for the developer's workbench.</summary>
    public string DescribeTimes() =>
        $"Between deeds {interstitialAdTime:0} of {aimInterstitialAdTime:0} s, by itself {interstitialAutoAdTime:0} of {autoInterstitialAdTime:0} s";
}
