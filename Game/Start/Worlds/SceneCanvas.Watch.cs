namespace Game;

// A world in which many bars have stopped for no reason has lost its people somewhere. It is started anew.
public sealed partial class SceneCanvas
{
    private const int FirstComparison = 20, TooManyStopped = 100;

    private int checks, stopped;
    private long lastFrame;

    protected override void OnStart() => Every(1, CheckBars);

    private void CheckBars()
    {
        if (!NoviceGuidance.Instance.isFinishGuide || !LoadingManager.isLoadSceneFinish) return;
        if (lastFrame == Stage.Clock.Frame) return; // at a high speed it is called several times in one, in which no bar moves
        lastFrame = Stage.Clock.Frame;
        stopped += barList.Count(static bar => bar.IsSame());
        if (++checks < FirstComparison) return;
        if (stopped >= TooManyStopped)
        {
            Stage.Log.Error($"{stopped} times a bar has stood still: the world starts anew.");
            GameManager.Instance.SwitchScene(GameManager.Instance.WorldId);
        }
        stopped = 0;
    }
}
