namespace Game;

/// <summary>What somebody has on.</summary>
public enum Outfit
{
    /// <summary>What he came in.</summary>
    Everyday,

    /// <summary>What the house gives: a warm coat in the snow, a white robe in the bright world.</summary>
    House,
    Bath,
}

/// <summary>How somebody looks: a head, and clothes for every occasion.</summary>
public sealed record Look(Shape Head, Clothes Everyday)
{
    public Clothes? Warm { get; init; }
    public Clothes? White { get; init; }
    public Clothes? Bath { get; init; }

    public Limb[] Dress(Outfit outfit) => Bodies.Dress(Head, outfit switch
    {
        Outfit.House when GameManager.Instance.WorldId == Worlds.Snow => Warm,
        Outfit.House when GameManager.Instance.WorldId == Worlds.Bright => White,
        Outfit.Bath => Bath,
        _ => null,
    } ?? Everyday);
}
