namespace Game;

/// <summary>Writes into the log what the player gains, for a developer. Money comes all the time and is left out at first.</summary>
public sealed class GainLog : SingleInstance<GainLog>
{
    private readonly HashSet<ResourcesType> quiet = [ResourcesType.Money];

    public GainLog() => Node.Survives = true;

    /// <summary>The last stands for everything else.</summary>
    public static ResourcesType[] Kinds { get; } = [ResourcesType.Money, ResourcesType.Coin, ResourcesType.Diamond, ResourcesType.None];

    public bool Tells(ResourcesType kind) => !quiet.Contains(kind);

    public void Tell(ResourcesType kind, bool isTold)
    {
        if (isTold) quiet.Remove(kind);
        else quiet.Add(kind);
    }

    protected override void OnCreate() => Hear<ResourceGained>(gain =>
    {
        if (Tells(Kinds.Contains(gain.Type) ? gain.Type : Kinds[^1])) Stage.Log.Info($"Gained {gain.Amount} {gain.Type}: {gain.Channel}");
    });
}
