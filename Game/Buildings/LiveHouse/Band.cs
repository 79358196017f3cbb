namespace Game;

/// <summary>
/// The band on its stage. Its guitarists rest on the edge of it, and sometimes one of them has to mend a loudspeaker in the middle of a song.
/// </summary>
public sealed class Band : Component
{
    private const float ComeSeconds = 2, LeaveSeconds = 1, FaultAfter = 4, NoticedAfter = 3, MendSeconds = 2, StepSeconds = 2, FaultShare = 0.3f;

    private readonly Func<IEnumerable<BellTower>> towers;
    private readonly Guitarist[] guitarists;
    private Wait? errands;

    /// <summary><paramref name="towers"/> are the loudspeakers there are just now, one on the side of each guitarist.</summary>
    public Band(Func<IEnumerable<BellTower>> towers, Guitarist[] guitarists, params Musician[] others)
    {
        (this.towers, this.guitarists) = (towers, guitarists);
        Children = [.. others, .. guitarists.Select(guitarist => guitarist.Player)];
        foreach (var guitarist in guitarists)
            (guitarist.Player.At, guitarist.Player.Yaw) = (guitarist.Rest, Turns.Yaw(-Vector3.UnitZ));
    }

    /// <summary>The first visitors have come.</summary>
    public void TakePlaces() => Send(guitarist => guitarist.Player.Go(World(guitarist.Edge, guitarist.Place), ComeSeconds, Audience));

    /// <summary>The show begins.</summary>
    public void Play()
    {
        if (Stage.Random.NextSingle() >= FaultShare) return;
        int side = Stage.Random.Next(guitarists.Length);
        if (towers().ElementAtOrDefault(side) is { } tower) errands = Run(Mend(guitarists[side], tower));
    }

    /// <summary>The show is over.</summary>
    public void Rest() => Send(guitarist => guitarist.Player.Go(World(guitarist.Edge, guitarist.Rest), LeaveSeconds, Audience));

    private Vector3 Audience => -Node.Forward;

    // A musician who is still on another errand breaks it off.
    private void Send(Func<Guitarist, Routine> walk)
    {
        errands?.Stop();
        errands = Run(Together());

        async Routine Together() => await Wait.All(guitarists.Select(walk).ToArray());
    }

    private async Routine Mend(Guitarist guitarist, BellTower tower)
    {
        await Seconds(FaultAfter);
        tower.IsBroken = true;
        try
        {
            await Seconds(NoticedAfter);
            await guitarist.Player.Go(World(guitarist.BesideTower), StepSeconds, tower.Position - guitarist.Player.Position);
            await guitarist.Player.Do("Fix", MendSeconds);
        }
        finally
        {
            tower.IsBroken = false;
        }
        await guitarist.Player.Go(World(guitarist.Place), StepSeconds, Audience);
    }

    private Vector3[] World(params Vector3[] points) => [.. points.Select(point => Vector3.Transform(point, Node.World))];
}

/// <summary>One who walks about: where he plays, the edge of the stage before him, where he sits on it, and where he gets at the loudspeaker.</summary>
public sealed record Guitarist(Musician Player, Vector3 Place, Vector3 Edge, Vector3 Rest, Vector3 BesideTower);
