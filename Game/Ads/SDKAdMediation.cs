namespace Game;

/// <summary>Where ads come from. Nothing is connected, so none is ever ready.</summary>
public sealed class SDKAdMediation : SingleInstance<SDKAdMediation>
{
    /// <summary>The ad that greets the player at a cold start is still on its way.</summary>
    public static bool isWaittingOpenAd => Instance.IsWaiting;

    internal bool IsWaiting { get; set; }
}
