namespace Game;

/// <summary>The gate of the fair, and who stands there.</summary>
public sealed class FairGate : Showcase
{
    private static readonly Shape Lawn =
        new(static mesh => mesh.Lathe(new(0, -0.3f, 0), [(8.6f, 0), (8.8f, 0.18f), (8.6f, 0.3f), (0, 0.3f)], Palette.Grass, 40));

    private FairGate(params Node[] there) : base(Build(there), height: 1.95f, size: 2.8f) => Place = Fill(6, 6, 6, 10); // within the frame of a window

    /// <summary>Two wait for the player.</summary>
    public static FairGate Inviting() => new(Somebody(Bodies.Find(CharacterType.Nun, 0, 0), "EmotionHappy", new(-1.3f, 0, -0.6f), 12),
        Somebody(Bodies.Find(CharacterType.Farmer, 0, 0), "Talk3", new(1.2f, 0, -0.7f), -14));

    /// <summary>The lanterns are lit, and the player says good-bye.</summary>
    public static FairGate Closing(Look player) => new(Somebody(player, "Talk3", new(0, 0, 2)),
        new Model(Garden.HarvestLamp) { At = new(-2, 0, -0.4f) }, new Model(Garden.HarvestLamp) { At = new(2, 0, -0.4f), Yaw = 180 },
        Lantern(-1.9f, 3), Lantern(-1.1f, 2.4f), Lantern(1.1f, 2.4f), Lantern(1.9f, 3));

    private static Node Build(Node[] there) => new()
    {
        Children =
        [
            new Model(Lawn),
            new Model(Garden.HarvestGate) { At = new(0, 0, 1.6f), Yaw = 90 },
            new Model(Garden.AppleTree) { At = new(-4.6f, 0, 2.2f) }, new Model(Garden.AppleTree) { At = new(4.7f, 0, 1.8f), Yaw = 80 },
            new Model(Garden.Pumpkins) { At = new(-2.9f, 0, -0.6f) }, new Model(Garden.Sunflowers) { At = new(3, 0, -0.2f) },
            .. there,
        ],
    };

    private static Figure Somebody(Look who, string motion, Vector3 at, float yaw = 0) =>
        new(Motions.Find(motion)) { Limbs = who.Dress(Outfit.Everyday), At = at, Yaw = yaw, Node = { Scale = 1.2f } };

    private static Model Lantern(float x, float z) => new(Goods.Lanterns.Piece) { At = new(x, 0, z), Node = { Scale = 1.5f } };
}
