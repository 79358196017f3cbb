namespace Game;

/// <summary>A race of the player against five others. The first when its time is over has won.</summary>
public sealed class Race
{
    private const string UsualOrder = "02143";
    private const int LongestLag = 30;

    private readonly int lasts;

    /// <param name="lasts">In seconds.</param>
    /// <param name="order">Which of the five ways to run each of the others has, a digit for each.</param>
    public Race(IncentiveRaffleMultipleData table, int lasts, string order, Robot player, Robot[] others)
    {
        this.lasts = lasts;
        if (order.Length != UsualOrder.Length || order.Except(UsualOrder).Any()) order = UsualOrder;
        Racers = [new(player), .. others.Select((other, i) => new IncentiveRaffleRobot(other, table.incentiveRaffleRobotDatas[order[i] - '0']))];
        Rewards = [.. ((ResourcesData[][])[table.ResData_1st, table.ResData_2st, table.ResData_3st, table.ResData_4_6st])
            .Select(place => place.Select(reward => new ResData(reward)).ToArray())];
    }

    /// <summary>The player is the first of them.</summary>
    public IReadOnlyList<IncentiveRaffleRobot> Racers { get; }

    public IncentiveRaffleRobot Player => Racers[0];

    /// <summary>For the first, the second, the third and all others.</summary>
    public ResData[][] Rewards { get; }

    /// <summary>What the player would get now.</summary>
    public ResData[] Prize => Rewards[Math.Min(PlaceOf(0), Rewards.Length) - 1];

    /// <summary>An order that tells nobody who is the quickest: neither the usual one, nor that backwards, nor a mixture of both.</summary>
    public static string Mix(Random random)
    {
        int[] ways = [0, 1, 2, 3, 4];
        do random.Shuffle(ways);
        while (ways.Index().All(way => way.Item == way.Index || way.Item == ways.Length - 1 - way.Index));
        return string.Concat(ways);
    }

    /// <summary>From 1 to 6. Of two with as many points the player is ahead.</summary>
    public int PlaceOf(int racer)
    {
        int place = 1;
        for (int i = 0; i < Racers.Count; i++)
            if (Racers[i].Points > Racers[racer].Points || (Racers[i].Points == Racers[racer].Points && i < racer)) place++;
        return place;
    }

    public void Begin(Random random)
    {
        foreach (var racer in Racers) racer.Start(random);
    }

    /// <summary>A second has passed for everybody. A rival who has missed much while the game stood still gets on by a step more.</summary>
    /// <param name="elapsed">Seconds since the start.</param>
    public void Pass(int elapsed, Random random)
    {
        foreach (var racer in Racers) racer.Run(1, lasts - elapsed, random);
        CatchUp(elapsed, LongestLag, random);
    }

    /// <summary>Lets the others make good the steps that they have missed while the player was away.</summary>
    public void CatchUp(int elapsed, Random random) => CatchUp(elapsed, longestLag: 0, random);

    /// <summary>Lets all of them run to the end, also through the time in which nobody played: closing the game neither wins nor loses a race.</summary>
    public void Finish(Random random) => Finish(lasts, random);

    /// <summary>Lets all of them run to the end, or until the race is cut short.</summary>
    /// <param name="cut">Seconds after the start.</param>
    public void Finish(int cut, Random random)
    {
        foreach (var racer in Racers)
        {
            while (racer.IsBehind) racer.Run(0, lasts - racer.Time + racer.Unused, random);
            for (int time = racer.Time; time < Math.Min(cut, lasts); time++) racer.Run(1, lasts - time, random);
            racer.Stop();
        }
    }

    /// <summary>The others for a save: name, head, points and the time he has used, all with a comma behind them.</summary>
    public string Write() => string.Concat(Racers.Skip(1).Select(racer =>
        $"{racer.Robot.Name.Replace(',', ' ')},{racer.Robot.AvatarId},{racer.Points},{racer.Time - racer.Unused},"));

    /// <summary>Puts the others where they were. From the first that cannot be read on they begin anew.</summary>
    public bool Read(string saved)
    {
        var parts = saved.Split(',');
        for (int i = 1; i < Racers.Count; i++)
        {
            int at = 4 * (i - 1);
            if (parts.Length < at + 4 || !int.TryParse(parts[at + 1], out int head) || !int.TryParse(parts[at + 2], out int points)
                || !int.TryParse(parts[at + 3], out int time)) return false;
            (Racers[i].Robot, Racers[i].Points, Racers[i].Time) = (new(parts[at], head), points, time);
        }
        return true;
    }

    private void CatchUp(int elapsed, int longestLag, Random random)
    {
        foreach (var racer in Racers)
            if (elapsed - racer.Time > longestLag) racer.Run(elapsed - racer.Time, lasts - elapsed, random);
    }
}
