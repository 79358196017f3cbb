namespace Game;

/// <summary>A picture card, and what stands for it in the scene of its chapter.</summary>
/// <param name="Key">By which the languages know its name.</param>
/// <param name="At">Where in the scene. The middle is at the origin, +Z is towards the player.</param>
public sealed record AlbumCard(string Key, int Stars, Vector3 At, params Toy[] Toys)
{
    public string Name => Texts.Of($"Album_{Key}");
    public Rarity Rarity => Stars switch { < 3 => Rarity.Common, < 5 => Rarity.Rare, _ => Rarity.Epic };

    /// <summary>A frame whose stars say how rare the card is.</summary>
    public CardLook Frame => CardLook.Of(Rarity) with { Mark = null, Stars = Stars };

    /// <summary>Drawn from what stands in the scene.</summary>
    public Picture Picture => field ??= new Likeness(() => Still.Of(Build(Drawn))) { Yaw = 26, Pitch = Above };

    /// <summary>What is drawn where the scene has things too fine for a small picture: less of it, and larger.</summary>
    public Toy[] Drawn { get; init; } = Toys;

    /// <summary>Degrees by which one looks down on it in the picture.</summary>
    public float Above { get; init; } = 22;

    /// <summary>What stands there for as long as the card is missing.</summary>
    public Node BuildFlat() => new(Key) { Children = [new Model(Board), new Model(Print) { Opacity = 0.98f }] };

    private Shape Board => field ??= Cutout.Board(Still.Of(Build()), At.Y);
    private Shape Print => field ??= Cutout.Print(Still.Of(Build()));

    /// <summary>The thing itself, with everything that moves on it.</summary>
    public Node Build() => Build(Toys);

    private Node Build(Toy[] toys) => new(Key) { Children = [.. toys.Select(toy => toy.Build())] };
}

/// <summary>A chapter of the album: a small scene that grows card by card.</summary>
/// <param name="Key"><inheritdoc cref="AlbumCard" path="/param[@name='Key']"/></param>
/// <param name="Accent">The colour of its stand.</param>
public sealed record AlbumChapter(string Key, Colour Accent, Shape Ground, params AlbumCard[] Cards)
{
    public string Name => Texts.Of($"Album_{Key}");
}
