namespace Game;

/// <summary>Who leads a building. One knows him by his outline, what he is worth by what floats over his head.</summary>
/// <param name="Id">See <see cref="DirectorIds"/>.</param>
public sealed record DirectorLook(int Id, Rarity Rarity, Look Look)
{
    /// <summary>Head and shoulders on a card. They are drawn from the model, so both are always the same person.</summary>
    public Picture Portrait => field ??= new Likeness(() => Still.Of(Sit())) { From = Chest, Yaw = 18, Pitch = 12 };

    /// <summary>The name under which the texts know him.</summary>
    public string Key => $"Director_{Id}";

    public string Name => Texts.Of(Key);

    /// <summary>What everybody says about him.</summary>
    public string Fame => Texts.Of($"{Key}_Des");

    /// <summary>Where his portrait ends.</summary>
    public float Chest { get; init; } = 0.72f;

    /// <summary>What of his own only the portrait shows, and what it leaves out. What stands beside him never has room.</summary>
    public Limb[] OnCard { get; init; } = [];

    /// <inheritdoc cref="OnCard"/>
    public Shape[] OffCard { get; init; } = [];

    private Figure Sit() => new(Motions.Idle)
    {
        Limbs = [.. Look.Dress(Outfit.Everyday).Select((limb, i) => i < Bodies.Own || HasRoom(limb) ? limb : limb with { Shape = null }), .. OnCard],
        Over = Look.Habit,
    };

    private bool HasRoom(Limb own) => own.On != Bodies.Whole && !OffCard.Contains(own.Shape);

    /// <summary>The director as a figure, for the world or for a panel.</summary>
    public Figure Stand(string motion) => new(Motions.Find(motion)) { Limbs = Look.Dress(Outfit.Everyday), Over = Look.Habit };
}
