namespace Game;

/// <summary>
/// Somebody in a race: the player, whom his draws move on, or one of the others, who get on by themselves and are expected to end within a range.
/// </summary>
/// <param name="pace">How he runs. The player has none.</param>
public sealed class IncentiveRaffleRobot(Robot robot, IncentiveRaffleRobotData? pace = null)
{
    private int step, interval;

    public Robot Robot { get; set; } = robot;
    public bool IsUser => pace is null;
    public int Points { get; set; }

    /// <summary>For how many seconds he has been in the race.</summary>
    public int Time { get; set; }

    /// <summary>Seconds since his last step.</summary>
    public int Unused { get; private set; }

    /// <summary>There is time for more steps than he has made.</summary>
    public bool IsBehind => pace is not null && Unused >= interval && Points < pace.pointsMaxRange[1];

    /// <summary>Sets off: with his first step.</summary>
    public void Start(Random random)
    {
        if (pace is null) return;
        Plan(random, pace.pointsSteppingRange, pace.pointsTimeRange);
        Advance(pace);
    }

    /// <summary>
    /// Lets seconds pass for him. He makes one step at most; time for further ones waits for the next call. Then he sees whether he would end beyond his
    /// range or before it, and takes it more slowly or hurries.
    /// </summary>
    /// <param name="secondsLeft">In the race.</param>
    public void Run(int seconds, int secondsLeft, Random random)
    {
        if (pace is null || Points >= pace.pointsMaxRange[1]) return;
        Time += seconds;
        if ((Unused += seconds) < interval) return;
        Advance(pace);
        Unused -= interval;

        int[] steps = pace.pointsSteppingRange, pauses = pace.pointsTimeRange;
        int halfStep = (steps[0] + steps[1] + 1) / 2, halfPause = (pauses[0] + pauses[1] + 1) / 2;
        if (secondsLeft / pauses[1] * steps[0] < pace.pointsMaxRange[0]) Plan(random, [halfStep, steps[1]], [pauses[0], halfPause - 1]);
        else if (secondsLeft / pauses[0] * steps[1] > pace.pointsMaxRange[1]) Plan(random, [steps[0], halfStep - 1], [halfPause, pauses[1]]);
        else Plan(random, steps, pauses);
    }

    /// <summary>Ends the race for him: time that was not enough for a step is no start for another.</summary>
    public void Stop() => Unused = 0;

    private void Advance(IncentiveRaffleRobotData pace) => Points = Math.Clamp(Points + step, 0, pace.pointsMaxRange[1]);

    // Draws from both ranges, their ends included. One that ends before it begins gives its beginning.
    private void Plan(Random random, int[] steps, int[] pauses) => (step, interval) =
        (random.Next(steps[0], Math.Max(steps[0], steps[1]) + 1), random.Next(pauses[0], Math.Max(pauses[0], pauses[1]) + 1));
}
