namespace Game;

// The clock of the world, in its own time: it stands still while the game is paused.
public sealed partial class GameManager
{
    private const int StepsInSecond = 50, FirstStep = 48;

    private readonly Signal second = new(), halfSecond = new(), fifthOfSecond = new(), initFinished = new();
    private int fixedUpdataCount = FirstStep;

    public static Signal perSecondUpdataAction => Instance.second;
    public static Signal halfSecondUpdataAction => Instance.halfSecond;

    /// <summary>Five times a second.</summary>
    public static Signal halfhalfSecondUpdataAction => Instance.fifthOfSecond;

    /// <summary>Told once, when all units are set up and the features that need them have started.</summary>
    public static Signal InitFinishAction => Instance.initFinished;

    /// <summary>For code that is no component. The end of the world prevents it.</summary>
    public void DelayAction(float time, Action action) => Delay(time, action);

    protected override void OnFixedUpdate()
    {
        fixedUpdataCount++;
        if (fixedUpdataCount % 25 == 0) halfSecond.Send();
        if (fixedUpdataCount % 10 == 0) fifthOfSecond.Send();
        if (fixedUpdataCount < StepsInSecond) return;
        fixedUpdataCount = 0;
        second.Send();
    }
}
