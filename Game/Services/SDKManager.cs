namespace Game;

/// <summary>What the game wants of the world outside: pages, mail, the store. There is no store yet.</summary>
public sealed class SDKManager : SingleInstance<SDKManager>
{
    public SDKManager() => Node.Survives = true;

    /// <summary>A rewarded ad is ready.</summary>
    public bool haveRewardAd => false;

    public static int GetAppVersionCode() => Stage.Current.Device.Build;

    /// <summary>Starts everything that reports and that is asked from afar.</summary>
    public override void Init() => _ = SDKGAAnalytics.Instance;
}
