namespace Game;

/// <summary>The gate of the fair, and two who wait there for the player.</summary>
public sealed class FairGate : Showcase
{
    private static readonly Shape Lawn =
        new(static mesh => mesh.Lathe(new(0, -0.3f, 0), [(8.6f, 0), (8.8f, 0.18f), (8.6f, 0.3f), (0, 0.3f)], Palette.Grass, 40));

    public FairGate() : base(Build(), height: 1.95f, size: 2.8f) { }

    private static Node Build() => new()
    {
        Children =
        [
            new Model(Lawn),
            new Model(Garden.HarvestGate) { At = new(0, 0, 1.6f), Yaw = 90 },
            new Model(Garden.AppleTree) { At = new(-4.6f, 0, 2.2f) }, new Model(Garden.AppleTree) { At = new(4.7f, 0, 1.8f), Yaw = 80 },
            new Model(Garden.Pumpkins) { At = new(-2.9f, 0, -0.6f) }, new Model(Garden.Sunflowers) { At = new(3, 0, -0.2f) },
            Somebody(CharacterType.Nun, "EmotionHappy", new(-1.3f, 0, -0.6f), 12), Somebody(CharacterType.Farmer, "Talk3", new(1.2f, 0, -0.7f), -14),
        ],
    };

    private static Figure Somebody(CharacterType who, string motion, Vector3 at, float yaw) =>
        new(Motions.Find(motion)) { Limbs = Bodies.Find(who, 0, 0).Dress(Outfit.Everyday), At = at, Yaw = yaw, Node = { Scale = 1.2f } };
}
