namespace Game;

// The clock of the world, in its own time: it stands still while the game is paused.
public sealed partial class GameManager
{
    private const int StepsInSecond = 50, FirstStep = 48;

    private readonly Signal second = new(), halfSecond = new(), fifthOfSecond = new(), initFinished = new();
    private int stepsInThisSecond = FirstStep;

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
        stepsInThisSecond++;
        if (stepsInThisSecond % 25 == 0) halfSecond.Send();
        if (stepsInThisSecond % 10 == 0) fifthOfSecond.Send();
        if (stepsInThisSecond < StepsInSecond) return;
        stepsInThisSecond = 0;
        second.Send();
    }
}
