namespace Game;

/// <summary>A robe with what is on it, and the sleeves and shoes that go with it.</summary>
public sealed partial class Clothes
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

    /// <summary>What belongs on the head with it.</summary>
    public Shape? Hat { get; private init; }

    /// <summary>The habit of a nun, with a small cross on it.</summary>
    public static Clothes Habit(Colour cloth, Colour cross) => new(cloth, Wide, mesh =>
    {
        mesh.Box(new(0, 0.62f, 0.27f), new(0.04f, 0.18f, 0.03f), cross, 0.01f);
        mesh.Box(new(0, 0.7f, 0.27f), new(0.12f, 0.04f, 0.03f), cross, 0.01f);
    });

    /// <summary>The habit for the fields: with an apron, and a straw hat on the veil.</summary>
    public static Clothes HarvestHabit(Colour cloth, Colour cross, Colour ribbon) => new(cloth, Wide, mesh =>
    {
        mesh.Lathe(new(0, 0.12f, 0), [(0.36f, 0), (0.37f, 0.02f), (0.325f, 0.34f), (0.3f, 0.44f)], Palette.Cloth, 7, share: 0.36f);
        Ring(mesh, 0.54f, 0.285f, 0.06f, Palette.Cloth);
        mesh.Box(new(0, 0.65f, 0.26f), new(0.04f, 0.16f, 0.03f), cross, 0.01f);
        mesh.Box(new(0, 0.72f, 0.255f), new(0.12f, 0.04f, 0.03f), cross, 0.01f);
    })
    {
        Hat = new(mesh => mesh.Put(new(0, 0.47f, -0.13f), () => // far back, so that one sees their faces from above
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.55f, 0), (0.53f, 0.04f), (0.36f, 0.07f), (0.31f, 0.26f), (0, 0.31f)], 0xF3D384, 18);
            mesh.Lathe(new(0, 0.06f, 0), [(0.365f, 0), (0.35f, 0.09f)], ribbon, 18);
        }, pitch: -22)),
    };

    /// <summary>What families travel in.</summary>
    public static Clothes Plain(Colour cloth, Colour belt) => new(cloth, Slim, mesh => Belt(mesh, belt));

    /// <summary>A patched shirt without sleeves, far too thin for the snow.</summary>
    public static Clothes Thin(Colour cloth, Colour patch) => new(cloth.Lighter(1.08f), Slim - 0.03f, mesh =>
    {
        Belt(mesh, 0x9C7A55);
        mesh.Box(new(0.11f, 0.26f, 0.23f), new(0.12f, 0.13f, 0.05f), patch, 0.01f);
        mesh.Box(new(-0.1f, 0.6f, 0.21f), new(0.09f, 0.1f, 0.05f), patch, 0.01f);
    }, sleeve: Palette.Skin, shoe: 0xA98A68);

    /// <summary>A coat with fur at collar and hem, a scarf, and a woollen cap on which the snow stays.</summary>
    public static Clothes Warm(Colour cloth, Colour scarf) => new(cloth.Lighter(0.8f), Wide - 0.04f, mesh =>
    {
        Ring(mesh, 0.08f, 0.34f, 0.09f, Palette.Cloth);
        Ring(mesh, 0.82f, 0.23f, 0.09f, scarf);
        mesh.Box(new(0.1f, 0.55f, 0.25f), new(0.1f, 0.3f, 0.05f), scarf, 0.02f);
        Buttons(mesh, Palette.Cloth);
    }, hand: scarf)
    {
        Hat = new(mesh =>
        {
            mesh.Lathe(new(0, 0.39f, -0.05f), [(0.34f, 0), (0.375f, 0.05f), (0.365f, 0.13f), (0.33f, 0.15f)], scarf, 16);
            mesh.Lathe(new(0, 0.5f, -0.05f), [(0.34f, 0), (0.29f, 0.14f), (0.15f, 0.25f), (0, 0.28f)], cloth.Lighter(0.8f), 16);
            mesh.Lathe(new(0, 0.6f, -0.05f), [(0.26f, 0.06f), (0.25f, 0.1f), (0.14f, 0.2f), (0, 0.23f)], 0xF6FBFF, 14);
            mesh.Ball(new(0, 0.86f, -0.05f), 0.1f, 0xF6FBFF, 1, 10);
        }),
    };

    /// <summary>A white robe with a golden hem, under a mantle in the colours one came in.</summary>
    public static Clothes Heavenly(Colour cloth, Colour belt) => new(0xFBF5E6, Wide - 0.04f, mesh =>
    {
        Ring(mesh, 0.09f, 0.325f, 0.05f, Palette.Gold);
        mesh.Lathe(new(0, 0.46f, 0), [(0.31f, 0), (0.31f, 0.03f), (0.27f, 0.26f), (0.18f, 0.41f), (0, 0.43f)], cloth);
        Ring(mesh, 0.44f, 0.32f, 0.05f, belt);
    }, sleeve: cloth);

    /// <summary>A dark robe that glows at the hem, with small horns and wings of coal.</summary>
    public static Clothes Fiery(Colour cloth, Colour belt) => new(0x54404E, Wide - 0.04f, mesh =>
    {
        Ring(mesh, 0.09f, 0.33f, 0.07f, Palette.Flame);
        Ring(mesh, 0.19f, 0.322f, 0.04f, 0xE2603A);
        mesh.Lathe(new(0, 0.46f, 0), [(0.31f, 0), (0.31f, 0.03f), (0.27f, 0.26f), (0.18f, 0.41f), (0, 0.43f)], cloth, 14);
        Ring(mesh, 0.44f, 0.32f, 0.05f, belt);
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 4; i++)
                mesh.Put(new(side * 0.08f, 0.58f - 0.04f * i, -0.27f - 0.025f * i), () =>
                {
                    float length = 0.72f - 0.1f * i;
                    mesh.Box(Vector3.Zero, new(0.25f - 0.02f * i, length, 0.06f), i % 2 == 0 ? 0x6A566C : 0x57465C, 0.07f);
                    mesh.Box(new(0, length - 0.06f, -0.004f), new(0.14f - 0.015f * i, 0.075f, 0.065f), 0xF0803A, 0.03f); // the tips still glow
                }, roll: -side * (34.4f + 20.6f * i));
    }, sleeve: cloth)
    {
        Hat = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Lathe(new(side * 0.2f, 0.5f, 0.05f), [(0.11f, 0), (0.1f, 0.09f), (0.065f, 0.2f)], 0xB5342A, 9);
                mesh.Lathe(new(side * 0.215f, 0.69f, 0.05f), [(0.065f, 0), (0.03f, 0.1f), (0, 0.15f)], 0xFFB04A, 9);
            }
        }),
    };

    /// <summary>What one wears in a bath.</summary>
    public static readonly Clothes Bare = new(Palette.Skin, Slim, _ => { }, hand: Palette.Skin);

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
