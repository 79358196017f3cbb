namespace Game;

/// <summary>Faces, and what grows and sits on them. The face looks forward, the neck is at the origin.</summary>
public static partial class Heads
{
    private const int Eye = 0x2B2230, Cheek = 0xF0A08C;

    private static readonly Vector3 Middle = new(0, 0.27f, 0);

    /// <summary>A head with hair and, over it, whatever one likes.</summary>
    public static Shape Head(Colour hair, params Action<MeshBuilder, Colour>[] parts) => new(mesh =>
    {
        mesh.Ball(Middle, 0.33f, Palette.Skin, 0.95f, 16);
        Face(mesh, Middle, 0.33f);
        foreach (var part in parts) part(mesh, hair);
    });

    /// <summary>A veil, pushed back so that the face shows, framed by a band.</summary>
    public static Shape Veiled(Colour veil, Colour band) => new(mesh =>
    {
        mesh.Lathe(new(0, 0.05f, -0.075f), [(0.3f, -0.12f), (0.37f, 0.1f), (0.385f, 0.28f), (0.3f, 0.48f), (0.14f, 0.58f), (0, 0.6f)], veil, 16);
        mesh.Put(new(0, 0.265f, 0.165f),
            () => mesh.Lathe(Vector3.Zero, [(0.33f, 0), (0.345f, 0.04f), (0.325f, 0.09f), (0.25f, 0.11f), (0, 0.115f)], band, 20), pitch: 79.7f);
        mesh.Ball(new(0, 0.25f, 0.09f), 0.325f, Palette.Skin, 0.94f, 16);
        Face(mesh, new(0, 0.25f, 0.09f), 0.325f);
    });

    public static void Short(MeshBuilder mesh, Colour hair) => mesh.Ball(new(0, 0.36f, -0.05f), 0.345f, hair, 0.86f);

    public static void Bun(MeshBuilder mesh, Colour hair)
    {
        Short(mesh, hair);
        mesh.Ball(new(0, 0.6f, -0.2f), 0.14f, hair);
    }

    public static void Long(MeshBuilder mesh, Colour hair)
    {
        Short(mesh, hair);
        mesh.Lathe(new(0, -0.16f, -0.13f), [(0, 0), (0.2f, 0.03f), (0.27f, 0.25f), (0.27f, 0.5f)], hair);
    }

    public static void Plaits(MeshBuilder mesh, Colour hair)
    {
        Short(mesh, hair);
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 3; i++) mesh.Ball(new(side * (0.33f + i * 0.02f), 0.2f - i * 0.12f, -0.06f), 0.085f - i * 0.012f, hair, 1, 8);
    }

    public static void Curls(MeshBuilder mesh, Colour hair)
    {
        Short(mesh, hair);
        for (int i = 0; i < 8; i++)
        {
            float angle = i * MathF.Tau / 8;
            mesh.Ball(new(0.25f * MathF.Cos(angle), 0.46f + 0.03f * (i % 2), -0.06f + 0.22f * MathF.Sin(angle)), 0.13f, hair, 1, 8);
        }
    }

    /// <summary>Hair at the sides alone.</summary>
    public static void Bald(MeshBuilder mesh, Colour hair) =>
        mesh.Lathe(new(0, 0.2f, -0.07f), [(0.3f, 0), (0.335f, 0.06f), (0.32f, 0.18f), (0.26f, 0.2f)], hair);

    public static void Beard(MeshBuilder mesh, Colour hair) => mesh.Ball(new(0, 0.08f, 0.17f), 0.19f, hair, 0.95f, 10);

    public static void Glasses(MeshBuilder mesh, Colour hair)
    {
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.12f, 0.2f, 0.34f), new(0.15f, 0.13f, 0.02f), 0xBFE3EE, 0.02f);
        mesh.Box(new(0, 0.27f, 0.335f), new(0.4f, 0.02f, 0.02f), Palette.Iron, 0.005f);
    }

    public static Action<MeshBuilder, Colour> Band(Colour colour) =>
        (mesh, _) => mesh.Lathe(new(0, 0.42f, -0.05f), [(0.325f, 0), (0.335f, 0.03f), (0.3f, 0.08f)], colour);

    /// <summary>A soft hat that falls to one side.</summary>
    public static Action<MeshBuilder, Colour> Beret(Colour colour) => (mesh, _) =>
    {
        mesh.Ball(new(0.05f, 0.56f, -0.05f), 0.33f, colour, 0.42f);
        mesh.Ball(new(0.05f, 0.71f, -0.05f), 0.035f, colour, 1, 6);
    };

    public static Action<MeshBuilder, Colour> Cap(Colour colour) => (mesh, _) =>
    {
        mesh.Lathe(new(0, 0.42f, -0.03f), [(0.35f, 0), (0.35f, 0.08f), (0.25f, 0.24f), (0, 0.29f)], colour);
        mesh.Box(new(0, 0.42f, 0.33f), new(0.34f, 0.04f, 0.24f), colour.Lighter(0.85f), 0.03f);
    };

    public static Action<MeshBuilder, Colour> StrawHat(Colour ribbon) => (mesh, _) =>
    {
        TipBack(mesh);
        mesh.Lathe(new(0, 0.43f, 0), [(0, 0), (0.48f, 0), (0.47f, 0.035f), (0.3f, 0.05f), (0.27f, 0.22f), (0, 0.26f)], 0xF0CF7E, 16);
        mesh.Lathe(new(0, 0.48f, 0), [(0.31f, 0), (0.3f, 0.07f)], ribbon, 16);
    };

    public static void ChefHat(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.44f, -0.03f), [(0.3f, 0), (0.29f, 0.2f)], Colour.White);
        for (int i = 0; i < 6; i++)
            mesh.Ball(new(0.17f * MathF.Cos(i * MathF.Tau / 6), 0.7f, -0.03f + 0.17f * MathF.Sin(i * MathF.Tau / 6)), 0.17f, Colour.White, 0.8f, 8);
    }

    public static void NurseCap(MeshBuilder mesh, Colour hair)
    {
        mesh.Box(new(0, 0.58f, 0.05f), new(0.36f, 0.16f, 0.2f), Colour.White, 0.04f);
        mesh.Box(new(0, 0.61f, 0.15f), new(0.1f, 0.035f, 0.02f), Palette.Red, 0.005f);
        mesh.Box(new(0, 0.58f, 0.15f), new(0.035f, 0.1f, 0.02f), Palette.Red, 0.005f);
    }

    /// <summary>A band with a round mirror, as doctors wear.</summary>
    public static void Mirror(MeshBuilder mesh, Colour hair)
    {
        Band(Palette.Iron)(mesh, hair);
        mesh.Ball(new(0, 0.52f, 0.26f), 0.09f, 0xDDEFF5, 1, 10);
    }

    public static void Bandage(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.4f, -0.03f), [(0.345f, 0), (0.345f, 0.12f), (0.28f, 0.2f)], Colour.White);
        mesh.Box(new(0.14f, 0.44f, 0.27f), new(0.1f, 0.035f, 0.05f), Palette.Red, 0.005f);
    }

    public static Action<MeshBuilder, Colour> NightCap(Colour colour) => (mesh, _) =>
    {
        mesh.Lathe(new(0, 0.42f, -0.04f), [(0.35f, 0), (0.34f, 0.08f), (0.2f, 0.28f), (0, 0.36f)], colour);
        mesh.Ball(new(0, 0.8f, -0.04f), 0.07f, Colour.White, 1, 8);
    };

    public static void Thermometer(MeshBuilder mesh, Colour hair) => mesh.Box(new(0.1f, 0.13f, 0.36f), new(0.035f, 0.035f, 0.16f), Palette.Red, 0.01f);

    public static Action<MeshBuilder, Colour> Helmet(Colour plume) => (mesh, _) =>
    {
        mesh.Lathe(new(0, 0.36f, -0.03f), [(0.36f, 0), (0.37f, 0.05f), (0.33f, 0.16f), (0.2f, 0.3f), (0, 0.34f)], 0xA9B4C2);
        mesh.Box(new(0, 0.62f, -0.06f), new(0.07f, 0.2f, 0.42f), plume, 0.03f);
    };

    public static void Crown(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.5f, -0.03f), [(0.26f, 0), (0.28f, 0.12f), (0.24f, 0.1f)], Palette.Gold);
        for (int i = 0; i < 6; i++)
        {
            float angle = (i + 0.5f) * MathF.Tau / 6;
            mesh.Ball(new(0.27f * MathF.Cos(angle), 0.65f, -0.03f + 0.27f * MathF.Sin(angle)), 0.05f, i % 2 == 0 ? Palette.Red : Palette.Gold, 1.2f, 6);
        }
    }

    /// <summary>A wide hat with a feather.</summary>
    public static Action<MeshBuilder, Colour> Feathered(Colour colour, Colour feather) => (mesh, _) =>
    {
        TipBack(mesh);
        mesh.Lathe(new(0, 0.43f, 0), [(0, 0), (0.44f, 0), (0.44f, 0.04f), (0.28f, 0.06f), (0.26f, 0.2f), (0, 0.23f)], colour, 16);
        for (int i = 0; i < 4; i++) mesh.Ball(new(0.26f, 0.6f + i * 0.07f, -0.08f - i * 0.07f), 0.09f - i * 0.012f, feather, 1, 8);
    };

    public static void TopHat(MeshBuilder mesh, Colour hair)
    {
        TipBack(mesh);
        mesh.Lathe(new(0, 0.44f, 0), [(0, 0), (0.4f, 0), (0.4f, 0.04f), (0.25f, 0.05f), (0.27f, 0.34f), (0, 0.35f)], 0x3A3440, 16);
        mesh.Lathe(new(0, 0.49f, 0), [(0.265f, 0), (0.265f, 0.07f)], Palette.Gold, 16);
    }

    public static void Goggles(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.43f, -0.02f), [(0.335f, 0), (0.325f, 0.06f)], 0x4B3527);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.11f, 0.46f, 0.29f), 0.085f, 0xF0B85A, 1, 8);
    }

    // From above a wide brim would hide the face.
    private static void TipBack(MeshBuilder mesh) =>
        mesh.Placement = Matrix4x4.CreateRotationX(-0.42f) * Matrix4x4.CreateTranslation(0, 0.03f, -0.02f) * mesh.Placement;

    // Eyes and cheeks are balls sunk into the head, so that from the side they are part of it and from behind nobody sees them.
    private static void Face(MeshBuilder mesh, Vector3 middle, float radius)
    {
        foreach (int side in (int[])[-1, 1])
        {
            Sink(new(side * 0.36f, 0.03f, 0.93f), 0.062f, 0.016f, Eye, 1.3f);
            Sink(new(side * 0.4f, 0.13f, 0.9f), 0.02f, 0.024f, Colour.White, 1);
            Sink(new(side * 0.58f, -0.26f, 0.78f), 0.075f, 0.01f, Cheek, 0.8f);
        }

        void Sink(Vector3 way, float size, float above, Colour colour, float squash) =>
            mesh.Ball(middle + Vector3.Normalize(way) * (radius + above - size), size, colour, squash, 10);
    }
}
