namespace Game;

// A game that begins anew without being left, reached only from the developer's workbench.
public sealed partial class LoadingManager
{
    /// <summary>
    /// Forgets everything and goes to the first world. What outlives worlds and has read saved values is made anew, or it would write them back.
    /// </summary>
    public void BeginAnew()
    {
        if (!hasFinished) return;
        Wait? end = null;
        end = Listen(Stage.SceneEnded, () =>
        {
            end?.Stop();
            foreach (Component known in (Component[])
                [G.dc, GameTimeManager.Instance, ServerTime.Instance, AbTest.Instance, SDKGAAnalytics.Instance, UserInfoManager.Instance,
                    AudioManager.Instance, Store.Instance]) known.Destroy();
            Stage.Saves.DeleteAll();
        });
        GotoWorldLoading(Worlds.First);
    }
}
