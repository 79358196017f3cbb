namespace Game;

/// <summary>A director as his card and his sheet show him. At home and at the fair he is the same person with other work to do.</summary>
/// <param name="Level">0 until he is hired.</param>
/// <param name="CanRise">Everything is there for the next level.</param>
public sealed record DirectorView(DirectorLook Look, Func<Phrase> Name, Func<int> Level, Func<bool> CanRise)
{
    public CardLook Card { get; init; } = CardLook.Of(Look.Rarity);

    /// <summary>What he leads.</summary>
    public required Picture? Leads { get; init; }

    /// <summary>Makes what his card says below his name.</summary>
    public required Func<Widget> Foot { get; init; }
}
