namespace Game;

/// <summary>
/// Keeps an advertisement of every kind at hand: loads the next one when one has been shown, and tries again when that fails.
/// It alone speaks to the network. Players who own the game without ads at the start are never shown any.
/// </summary>
public sealed partial class SDKAdMediation : Component
{
    private const int LongestPause = 6; // as a power of two: 64 seconds

    private readonly IAdNetwork network;
    private readonly AdUnit rewarded, interstitial, appOpen, banner;
    private readonly Dictionary<AdUnit, int> failures = [];

    public SDKAdMediation(IAdNetwork network)
    {
        this.network = network;
        if (network is Component component) Node.Add(component);
        (rewarded, interstitial, appOpen, banner) = (First(AdFormat.REWARDED), First(AdFormat.INTER), First(AdFormat.APPOPEN), First(AdFormat.BANNER));

        AdUnit First(AdFormat format) => new(network.Places(format)[0], format);
    }

    protected override void OnCreate()
    {
        Hear<AdReport>(Follow);
        Listen(Stage.Device.Focused, Return);
    }

    protected override void OnStart() => Run(Begin());

    private async Routine Begin()
    {
        bool isNoAds = ShopManager.Instance.IsNoAds(), isNew = AppMgr.IsFirstLogin();
        await network.Start();
        Tell(new AdNetworkReady());
        if (isNoAds) return;
        Load(interstitial);
        Load(banner);
        if (!isNew) Load(appOpen);
        await Until(() => SDKGAAnalytics.isLoadAbFinish);
        BeginRewarded();
        if (!isNew) await GreetWithAd();
    }

    private void Load(AdUnit unit)
    {
        Tell(new AdReport(AdEvent.Requested, unit));
        network.Load(unit);
    }

    private bool Show(AdUnit unit, string placement)
    {
        if (!network.IsReady(unit)) return false;
        network.Show(unit, placement);
        return true;
    }

    private void Follow(AdReport report)
    {
        if (report.Unit.Format != AdFormat.BANNER) Hush(report.Event);
        isPlayingAd |= report.Event is AdEvent.Displayed or AdEvent.Paid;
        if (pool is not null && report.Unit.Format == AdFormat.REWARDED) pool.Follow(report);
        else if (report.Event == AdEvent.Loaded) failures.Remove(report.Unit);
        else if (report.Unit == appOpen) return; // there is one in a run
        else if (report.Event == AdEvent.LoadFailed) Run(TryAgain(report.Unit));
        else if (report.Event is AdEvent.Hidden or AdEvent.DisplayFailed) Load(report.Unit);
    }

    // Whatever becomes of a film, the game is heard again.
    private static void Hush(AdEvent film)
    {
        if (film == AdEvent.Displayed) AudioManager.Instance.CloseAudio();
        if (film is AdEvent.Hidden or AdEvent.DisplayFailed) AudioManager.Instance.OpenAudio();
    }

    /// <summary>Loads an advertisement again after a failure. Every pause before that is twice as long as the last.</summary>
    private async Routine TryAgain(AdUnit unit)
    {
        int times = failures[unit] = failures.GetValueOrDefault(unit) + 1;
        await RealSeconds(1 << Math.Min(times, LongestPause));
        Load(unit);
    }
}
