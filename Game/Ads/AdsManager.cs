namespace Game;

/// <summary>Decides when an ad may come between. There are none to show, so every opportunity passes.</summary>
public sealed partial class AdsManager : SingleInstance<AdsManager>
{
    public AdsManager() => Node.Survives = true;

    /// <summary>The player has come far enough for ads between.</summary>
    public bool isUnlockInterstitial { get; set; }

    /// <summary>From 1 to 3: the more he plays, the more often they come.</summary>
    public int InterLevel { get; private set; }

    public static void ShowInsertAdPanel(string placement, bool NoShowPanel) { }
    public static void ShowStarlevelInsertAdPanel(string placement) { }

    public void InitInterstitialTime(float time, int interl) => InterLevel = interl;
    public void InitAutoInterstitialTime(float time) { }
}
