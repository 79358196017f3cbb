namespace Game;

/// <summary>Somebody of the band, with what he plays. He knows how far the show is.</summary>
public sealed class Musician(Look look, string part, Func<LiveHouseType> show, Shape? instrument = null) : Component
{
    private const float TurnSeconds = 0.5f, NoteEvery = 0.9f, Over = 1.9f;

    private readonly Figure figure = new(Motions.Idle);
    private string? errand;

    /// <summary>What he does in a break.</summary>
    public string Break { get; init; } = "LH_Idle";

    /// <summary>Whether the musician plays just now.</summary>
    public bool IsPlaying => errand is null && show() == LiveHouseType.Run;

    /// <summary>Does something else than music for a while.</summary>
    public async Routine Do(string motion, float seconds)
    {
        errand = motion;
        try
        {
            await Seconds(seconds);
        }
        finally
        {
            errand = null;
        }
    }

    /// <summary>Walks through points in so many seconds, and turns to look along <paramref name="forward"/> there.</summary>
    public async Routine Go(Vector3[] way, float seconds, Vector3 forward)
    {
        errand = "Walk";
        Look(way[0] - Position);
        try
        {
            await this.MoveAlong(way, seconds, point =>
            {
                if (point + 1 < way.Length) Look(way[point + 1] - way[point]);
            });
        }
        finally
        {
            errand = null;
        }
        var (from, to) = (Node.Turn, Turns.Towards(forward));
        await this.Tween(TurnSeconds, share => Node.Turn = Quaternion.Slerp(from, to, share));
    }

    protected override void OnCreate()
    {
        figure.Limbs = look.Dress(Outfit.Everyday); // every world has its own clothes
        Node.Add(figure);
        Hang(Bodies.Head, Props.Find(PropName.AngelHeadRing).Shape);
        Hang(Bodies.Trunk, Props.Find(PropName.Wings).Shape);
        if (instrument is not null) Hang(Bodies.Trunk, instrument);
    }

    protected override void OnStart() => Run(GiveTones());

    protected override void OnUpdate()
    {
        var motion = Motions.Find(errand ?? show() switch
        {
            LiveHouseType.Run => part,
            LiveHouseType.WaitOrMax => "WorkIdle",
            _ => Break,
        });
        if (figure.Asked != motion) figure.Play(motion);
    }

    private async Routine GiveTones()
    {
        for (int tone = 0; ; tone++)
        {
            await Seconds(NoteEvery * (1 + Stage.Random.NextSingle()));
            if (IsPlaying) EffectManager.Instance.GetNote(Position + Over * Vector3.UnitY, tone);
        }
    }

    private void Look(Vector3 direction) => Node.Face(direction with { Y = 0 });
    private void Hang(int limb, Shape thing) => figure.Bone(limb).Add(new Model(thing));
}
