namespace Game;

/// <summary>What the game wants of the world outside: pages, mail, the store.</summary>
public sealed class SDKManager : SingleInstance<SDKManager>
{
    public SDKManager() : this(new PlaceholderNetwork()) { }

    /// <param name="network">Brings the advertisements.</param>
    public SDKManager(IAdNetwork network)
    {
        Node.Survives = true;
        Children = [Ads = new SDKAdMediation(network)];
    }

    /// <summary>Where advertisements come from.</summary>
    public SDKAdMediation Ads { get; }

    /// <summary>There has been a film to watch in this run, and there will be another.</summary>
    public bool haveRewardAd { get; private set; }

    public static int GetAppVersionCode() => Stage.Current.Device.Build;

    public static void JumpPrivacyPolicyStatic() => Open(G.dc.gd.url.Privacy);
    public static void JumpTermsServiceStatic() => Open(G.dc.gd.url.UserTerms);
    public static void JumpSocialPage() => Open(G.dc.gd.url.Social);

    /// <summary>A letter to the makers, if they have an address.</summary>
    public static void JumpContactUs() =>
        Open(G.dc.gd.url.ContactUs is { Length: > 0 } address ? $"mailto:{address}?subject={Uri.EscapeDataString("Vesper House")}&body=" : "");

    /// <summary>Praise in a store. There is none yet, so the player is thanked here.</summary>
    public static void RequestReview() => ToastManager.Show(Texts.ThanksForStars());

    protected override void OnCreate() => Hear<AdReport>(report => haveRewardAd |= report is { Event: AdEvent.Loaded, Unit.Format: AdFormat.REWARDED });

    /// <summary>Starts everything that reports and that is asked from afar.</summary>
    public override void Init()
    {
        _ = Analytics.Instance;
        _ = SDKGAAnalytics.Instance;
    }

    /// <summary>Brings back what was bought before. The player, who has asked for it, is told what has come of it.</summary>
    public void SDKChargeRecovery(bool isBtnClick)
    {
        int restored = Store.Instance.Restore();
        if (isBtnClick) ToastManager.Show(restored > 0 ? Texts.PurchasesRestored() : Texts.NothingToRestore());
    }

    /// <summary>Opens a page. One that comes with the game is named without a scheme; one that does not exist yet has no name.</summary>
    private static void Open(string page)
    {
        var address = page.Contains(':') ? page : Path.GetFullPath(page, AppContext.BaseDirectory);
        if (page.Length == 0) ToastManager.Show(Texts.ComeBackLater());
        else if (Stage.Current.Device.OpenPage?.Invoke(address) == false) Stage.Current.Screen.Node.Add(new Notice(() => Texts.PageIsAt(address)));
    }
}
