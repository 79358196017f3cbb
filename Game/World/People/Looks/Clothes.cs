namespace Game;

/// <summary>A robe with what is on it, and the sleeves and shoes that go with it.</summary>
public sealed class Clothes
{
    private const float Slim = 0.25f, Wide = 0.36f;

    private Clothes(Colour cloth, float hem, Action<MeshBuilder> trim, Colour? sleeve = null, Colour? hand = null, Colour? shoe = null)
    {
        Robe = new(mesh =>
        {
            mesh.Lathe(new(0, 0.08f, 0), [(0, 0), (hem, 0), (hem < 0.3f ? 0.27f : 0.3f, 0.35f), (0.25f, 0.72f), (0.16f, 0.86f), (0, 0.88f)], cloth);
            trim(mesh);
        });
        Sleeve = new(mesh =>
        {
            mesh.Lathe(new(0, -0.42f, 0), [(0, 0), (0.09f, 0.02f), (0.075f, 0.4f), (0, 0.42f)], sleeve ?? cloth, 8);
            mesh.Ball(Bodies.Hand, 0.075f, hand ?? Palette.Skin, 1, 8);
        });
        Shoe = new(mesh =>
        {
            mesh.Box(new(0, 0, 0.04f), new(0.17f, 0.12f, 0.26f), shoe ?? 0x4B3527, 0.03f);
            mesh.Lathe(new(0, 0.1f, -0.02f), [(0.065f, 0), (0.07f, 0.18f), (0, 0.19f)], 0x6E5A52, 8); // a stocking
        });
    }

    public Shape Robe { get; }
    public Shape Sleeve { get; }
    public Shape Shoe { get; }

    /// <summary>The habit of a nun, with a small cross on it.</summary>
    public static Clothes Habit(Colour cloth, Colour cross) => new(cloth, Wide, mesh =>
    {
        mesh.Box(new(0, 0.62f, 0.27f), new(0.04f, 0.18f, 0.03f), cross, 0.01f);
        mesh.Box(new(0, 0.7f, 0.27f), new(0.12f, 0.04f, 0.03f), cross, 0.01f);
    });

    /// <summary>What families travel in.</summary>
    public static Clothes Plain(Colour cloth, Colour belt) => new(cloth, Slim, mesh => Belt(mesh, belt));

    /// <summary>A coat with fur at collar and hem, and a scarf.</summary>
    public static Clothes Warm(Colour cloth, Colour scarf) => new(cloth.Lighter(0.8f), Wide - 0.04f, mesh =>
    {
        Ring(mesh, 0.08f, 0.34f, 0.09f, Palette.Cloth);
        Ring(mesh, 0.82f, 0.23f, 0.09f, scarf);
        mesh.Box(new(0.1f, 0.55f, 0.25f), new(0.1f, 0.3f, 0.05f), scarf, 0.02f);
        Buttons(mesh, Palette.Cloth);
    }, hand: scarf);

    /// <summary>A white robe with a golden hem, under a mantle in the colours one came in.</summary>
    public static Clothes Heavenly(Colour cloth, Colour belt) => new(0xFBF5E6, Wide - 0.04f, mesh =>
    {
        Ring(mesh, 0.09f, 0.325f, 0.05f, Palette.Gold);
        mesh.Lathe(new(0, 0.46f, 0), [(0.31f, 0), (0.31f, 0.03f), (0.27f, 0.26f), (0.18f, 0.41f), (0, 0.43f)], cloth);
        Ring(mesh, 0.44f, 0.32f, 0.05f, belt);
    }, sleeve: cloth);

    /// <summary>A robe with a cape of fur and a chain.</summary>
    public static Clothes Noble(Colour cloth, Colour trim) => new(cloth, Wide, mesh =>
    {
        Ring(mesh, 0.08f, 0.37f, 0.07f, trim);
        mesh.Lathe(new(0, 0.66f, 0), [(0.3f, 0), (0.28f, 0.1f), (0.2f, 0.22f), (0.12f, 0.24f)], Palette.Cloth);
        foreach (int side in (int[])[-2, -1, 0, 1, 2]) mesh.Ball(new(side * 0.08f, 0.66f - 0.02f * (2 - Math.Abs(side)), 0.28f), 0.025f, Palette.Gold, 1, 6);
    }, shoe: Palette.Gold);

    /// <summary>A long jacket with a shirt, a tie and a watch chain.</summary>
    public static Clothes Suit(Colour cloth, Colour tie) => new(cloth, Slim + 0.02f, mesh =>
    {
        mesh.Lathe(new(0, 0.52f, 0), [(0.282f, 0), (0.256f, 0.2f), (0.19f, 0.32f)], Colour.White, 4, share: 0.16f);
        mesh.Box(new(0, 0.56f, 0.265f), new(0.06f, 0.24f, 0.03f), tie, 0.01f);
        Ring(mesh, 0.08f, 0.285f, 0.04f, Palette.Gold);
        for (int i = -2; i <= 2; i++) mesh.Ball(new(0.05f * i + 0.02f, 0.46f + 0.008f * i * i, 0.28f), 0.016f, Palette.Gold, 1, 5);
    });

    public static Clothes Bathrobe(Colour cloth) => new(cloth, Slim + 0.02f, mesh =>
    {
        Belt(mesh, cloth.Lighter(0.85f));
        Ring(mesh, 0.8f, 0.21f, 0.08f, Colour.White);
    }, shoe: Colour.White);

    /// <summary>What one works in, under an apron.</summary>
    public static Clothes Work(Colour cloth, Colour apron, Colour? sleeve = null) => new(cloth, Slim, mesh =>
    {
        mesh.Lathe(new(0, 0.16f, 0), [(0.27f, 0), (0.29f, 0.02f), (0.29f, 0.3f), (0.275f, 0.4f)], apron, 6, share: 0.36f);
        mesh.Lathe(new(0, 0.54f, 0), [(0.285f, 0), (0.255f, 0.2f), (0.2f, 0.22f)], apron, 5, share: 0.24f);
        Belt(mesh, apron);
    }, sleeve);

    /// <summary>A long coat of white cloth over a coloured shirt.</summary>
    public static Clothes Smock(Colour shirt) => new(Colour.White, Slim + 0.03f, mesh =>
    {
        mesh.Box(new(0, 0.66f, 0.215f), new(0.14f, 0.2f, 0.05f), shirt, 0.02f);
        mesh.Box(new(0.13f, 0.36f, 0.265f), new(0.1f, 0.1f, 0.02f), 0xDDE6EA, 0.01f);
        mesh.Box(new(0.13f, 0.7f, 0.22f), new(0.05f, 0.05f, 0.03f), Palette.Red, 0.01f);
    });

    public static Clothes Nightshirt(Colour cloth) => new(cloth, Slim + 0.02f, mesh =>
    {
        for (int i = 0; i < 3; i++) Ring(mesh, 0.18f + i * 0.17f, 0.275f - i * 0.008f, 0.05f, Colour.White);
    }, hand: 0xDFD9AE, shoe: cloth.Lighter(0.85f));

    /// <summary>A quilted tunic with a breastplate of leather.</summary>
    public static Clothes Armed(Colour cloth, Colour leather) => new(cloth, Slim, mesh =>
    {
        mesh.Lathe(new(0, 0.46f, 0), [(0.285f, 0), (0.275f, 0.2f), (0.2f, 0.36f)], leather);
        Belt(mesh, Palette.Iron);
        mesh.Box(new(0, 0.49f, 0.27f), new(0.09f, 0.09f, 0.03f), Palette.Gold, 0.01f);
    });

    private static void Belt(MeshBuilder mesh, Colour colour) => Ring(mesh, 0.5f, 0.275f, 0.07f, colour);

    private static void Ring(MeshBuilder mesh, float height, float radius, float width, Colour colour) =>
        mesh.Lathe(new(0, height, 0), [(radius - 0.02f, 0), (radius, width * 0.3f), (radius, width * 0.7f), (radius - 0.03f, width)], colour);

    private static void Buttons(MeshBuilder mesh, Colour colour)
    {
        for (int i = 0; i < 3; i++) mesh.Ball(new(0, 0.3f + i * 0.16f, 0.3f - i * 0.012f), 0.028f, colour, 1, 6);
    }
}
