namespace Game;

/// <summary>
/// Keeps an advertisement of every kind at hand: loads the next one when one has been shown, and tries again when that fails.
/// It alone speaks to the network. Who owns the game without ads at the start is never shown any.
/// </summary>
public sealed partial class SDKAdMediation : Component
{
    private const int LongestPause = 6; // as a power of two: 64 seconds

    private readonly IAdNetwork network;
    private readonly Dictionary<AdUnit, int> failures = [];

    public SDKAdMediation(IAdNetwork network)
    {
        this.network = network;
        if (network is Component component) Node.Add(component);
    }

    /// <summary>The ad that greets the player at a cold start is still on its way.</summary>
    public static bool isWaittingOpenAd => false;

    protected override void OnCreate() => Hear<AdReport>(Follow);
    protected override void OnStart() => Run(Begin());

    private async Routine Begin()
    {
        bool isNoAds = ShopManager.Instance.IsNoAds();
        await network.Start();
        if (isNoAds) return;
        await Until(() => SDKGAAnalytics.isLoadAbFinish);
        BeginRewarded();
    }

    private void Load(AdUnit unit)
    {
        Tell(new AdReport(AdEvent.Requested, unit));
        network.Load(unit);
    }

    private void Follow(AdReport report)
    {
        switch (report.Event)
        {
            case AdEvent.Loaded: failures.Remove(report.Unit); break;
            case AdEvent.LoadFailed: Run(TryAgain(report.Unit)); break;
            case AdEvent.Hidden: Load(report.Unit); break;
            case AdEvent.DisplayFailed: Load(report.Unit); break;
        }
    }

    /// <summary>Every pause is twice as long as the last.</summary>
    private async Routine TryAgain(AdUnit unit)
    {
        int times = failures[unit] = failures.GetValueOrDefault(unit) + 1;
        await RealSeconds(1 << Math.Min(times, LongestPause));
        Load(unit);
    }
}
