namespace Game;

/// <summary>What somebody has on.</summary>
public enum Outfit
{
    /// <summary>What he came in.</summary>
    Everyday,

    /// <summary>What the house gives: a warm coat in the snow, a white robe in the bright world.</summary>
    House,
    Bath,
    Bed,
}

/// <summary>How somebody looks: a head, and clothes for every occasion.</summary>
public sealed record Look(Shape Head, Clothes Everyday)
{
    /// <summary>What he is never seen without.</summary>
    public Limb[] Own { get; init; } = [];

    /// <summary>How he holds it, whatever else he does.</summary>
    public Pose? Habit { get; init; }

    public Clothes? Thin { get; init; }
    public Clothes? Warm { get; init; }
    public Clothes? White { get; init; }
    public Clothes? Fiery { get; init; }
    public Clothes? Bath { get; init; }
    public Clothes? Bed { get; init; }

    /// <summary>The head without a hat of its own, for clothes that bring one.</summary>
    public Shape? Bare { get; init; }

    public Limb[] Dress(Outfit outfit)
    {
        var clothes = outfit switch
        {
            Outfit.House => Theme.Now.Leaving(this),
            Outfit.Bath => Bath,
            Outfit.Bed => Bed,
            _ => Theme.Now.Arriving(this),
        } ?? Everyday;
        return Bodies.Dress(clothes.Hat is null ? Head : Bare ?? Head, clothes, Own);
    }
}
