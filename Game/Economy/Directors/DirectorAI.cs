namespace Game;

/// <summary>A director in flesh and blood. He strolls through the building he leads; before it is open he waits in front of it.</summary>
public sealed class DirectorAI(int did, DirectorRounds rounds) : Character(CharacterType.Director)
{
    private const int LongestRest = 10, ShortestRest = 5;
    private const float RestChance = 0.3f;

    private Wait? stroll;

    public int Did => did;

    /// <summary>Calls a director from his rounds to where he is needed, with <paramref name="tool"/> in his hand, until <see cref="GoBack"/>.</summary>
    public void Help(Node place, string motion, PropName tool)
    {
        stroll?.Stop();
        EffectManager.Instance.GetSmoke(Position);
        Stand(place.Position, place.Forward);
        EffectManager.Instance.GetSmoke(Position);
        cProp.ShowProp(tool);
        PlayAnimation(motion);
    }

    /// <summary>Lets a director put his tool away and go on with his rounds.</summary>
    public void GoBack(PropName tool)
    {
        cProp.ResetProp(tool);
        EffectManager.Instance.GetSmoke(Position);
        PlayAnimation("Idle");
        stroll = Run(Stroll());
        EffectManager.Instance.GetSmoke(Position);
    }

    protected override void OnStart()
    {
        base.OnStart();
        stroll = Run(Stroll());
    }

    protected override void TakeBody()
    {
        base.TakeBody();
        Look = DirectorLooks.Of(did).Look;
    }

    private async Routine Stroll()
    {
        if (!rounds.IsOpen)
        {
            Stand(rounds.Queue(this), -Vector3.UnitZ);
            await Until(() => rounds.IsOpen);
        }
        if (rounds.FindStart(this) is { } start) Position = start;
        while (true)
        {
            if (Stage.Random.NextSingle() < RestChance || rounds.FindNext(this) is not { } next) await Seconds(Stage.Random.Next(ShortestRest, LongestRest));
            else await LineMove(next);
        }
    }
}
