namespace Game;

/// <summary>A director in flesh and blood. He strolls through the building he leads; before it is open he waits in front of it.</summary>
public sealed class DirectorAI(int did, DirectorRounds rounds) : Character(CharacterType.Director)
{
    private const int LongestRest = 10, ShortestRest = 5;
    private const float RestChance = 0.3f;

    public int Did => did;

    protected override void OnStart()
    {
        base.OnStart();
        Run(Stroll());
    }

    protected override void ChangeMode()
    {
        base.ChangeMode();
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
