namespace Game;

/// <summary>The first three are as good as the cards of that <see cref="Rarity"/>.</summary>
public enum ChestKind
{
    Free,
    Rare,
    Epic,

    /// <summary>Holds no cards but what a house is run with.</summary>
    Resource,
}

/// <summary>A chest to be opened before the eyes of the player. Somebody lives in it.</summary>
public sealed class Chest : Treasure
{
    private static readonly Motion[] States =
    [
        new("ChestClosed", 3.2f, Motions.ChestWaits), new("ChestShaking", 0.9f, Motions.ChestShakes),
        new("ChestBursting", 0.9f, Motions.ChestBursts) { Loops = false }, new("ChestOpen", 2.4f, Motions.ChestStaysOpen),
    ];

    /// <summary>What each kind looks like in a shop.</summary>
    public static readonly Picture[] Portraits = [.. Enum.GetValues<ChestKind>().Select(kind =>
        new Likeness(() => Still.Of(new Figure(States[0]) { Limbs = [.. Furniture.Chest(kind).Take(Motions.FirstCoin)] })) { Yaw = 26, Pitch = 20 })];

    private readonly Figure body, thrown;
    private readonly Model beams;

    public Chest(ChestKind kind) => Children =
    [
        body = new Figure(States[0]) { Limbs = [.. Furniture.Chest(kind).Select((limb, i) => i < Motions.FirstCoin ? limb : limb with { Shape = null })] },
        thrown = new Figure(States[0]) // its shadows would only be stains on the lid
        {
            Limbs = [.. Furniture.Chest(kind).Select((limb, i) => i < Motions.FirstCoin ? limb with { Shape = null } : limb)],
            Opacity = 0.98f,
        },
        beams = new Model(Furniture.Beams) { At = new(0, 0.6f, -0.24f), Opacity = 0.45f, Active = false },
    ];

    public static ResourcesType TypeOf(ChestKind kind) => kind switch
    {
        ChestKind.Free => ResourcesType.FreeChest,
        ChestKind.Rare => ResourcesType.RareChest,
        ChestKind.Epic => ResourcesType.EpicChest,
        _ => ResourcesType.ResourceChest,
    };

    public override void Play(Opening state)
    {
        beams.Active = state >= Opening.Bursting;
        body.Play(States[(int)state]);
        thrown.Play(States[(int)state]);
    }

    /// <summary>Shows one moment of a state, as a share of its length.</summary>
    public void Show(Opening state, float share)
    {
        Play(state);
        body.Show(States[(int)state], share);
        thrown.Show(States[(int)state], share);
    }
}
