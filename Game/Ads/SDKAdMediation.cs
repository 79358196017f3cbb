namespace Game;

/// <summary>Where ads come from. Nothing is connected, so none is ever on its way.</summary>
public static class SDKAdMediation
{
    /// <summary>The ad that greets the player at a cold start is still on its way.</summary>
    public static bool isWaittingOpenAd => false;
}
