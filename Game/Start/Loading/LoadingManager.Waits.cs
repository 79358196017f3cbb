namespace Game;

// What a loading screen waits for once the world is there.
public sealed partial class LoadingManager
{
    private const float LongestAdSeconds = 7, CreepingStep = 0.001f, NearlyFull = 0.99f;
    private const int StarsWithoutAd = 3;

    private async Routine WaitForOpenAd()
    {
        if (StarLevelManager.Instance.GetStarLevel() <= StarsWithoutAd) return;
        for (float waited = 0; waited < LongestAdSeconds && SDKAdMediation.isWaittingOpenAd; waited += Delta) await NextFrame();
    }

    /// <summary>The bar never stands still and never fills before the world is ready.</summary>
    private async Routine Creep(LoadingBase screen)
    {
        while (!isSceneReady)
        {
            screen.SetLoadingProgress(MathF.Min(screen.GetCurProgress() + CreepingStep, NearlyFull));
            await NextFrame();
        }
    }
}
