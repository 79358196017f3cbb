namespace Game;

// What noble guests and the band wear, and some who send orders.
public static partial class Heads
{
    /// <summary>A powdered tower of hair with a small ship in it.</summary>
    public static void Wig(MeshBuilder mesh, Colour hair)
    {
        Colour powder = 0xF6F0EC;
        mesh.Ball(new(0, 0.37f, -0.05f), 0.35f, powder, 0.88f);
        mesh.Lathe(new(0, 0.48f, -0.08f), [(0.31f, 0), (0.3f, 0.14f), (0.24f, 0.34f), (0.14f, 0.43f), (0, 0.44f)], powder, 14);
        for (int i = 0; i < 16; i++) // curls
            mesh.Put(new(0, 0.5f + 0.12f * (i / 6), -0.08f),
                () => mesh.Ball(new(0, 0, 0.28f - 0.035f * (i / 6)), 0.085f, powder.Lighter(i % 2 == 0 ? 0.93f : 1), 0.75f, 8), yaw: 60 * i + 30 * (i / 6));
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 3; i++) mesh.Ball(new(side * (0.33f - 0.015f * i), 0.32f - 0.13f * i, -0.07f), 0.085f, powder.Lighter(0.96f), 0.8f, 8);
        mesh.Put(new(0.02f, 0.96f, -0.06f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.06f, -0.05f), (0.15f, 0.05f), (0, 0.05f)], Palette.Wood, 10);
            mesh.Box(new(0, 0.04f, 0), new(0.02f, 0.3f, 0.02f), Palette.Wood, 0.005f);
            mesh.Box(new(0.07f, 0.1f, 0), new(0.12f, 0.2f, 0.02f), Palette.Red, 0.02f);
        }, yaw: 20, size: new(1.5f, 1.25f, 1));
    }

    public static void Monocle(MeshBuilder mesh, Colour hair)
    {
        mesh.Put(new(0.125f, 0.28f, 0.325f), () => mesh.Lathe(Vector3.Zero, [(0.07f, 0), (0.085f, 0.015f), (0.07f, 0.03f)], Palette.Gold, 12), pitch: 90);
        for (int i = 0; i < 4; i++) mesh.Ball(new(0.2f + 0.012f * i, 0.22f - 0.05f * i, 0.27f - 0.015f * i), 0.012f, Palette.Gold, 1, 4);
    }

    public static void Moustache(MeshBuilder mesh, Colour hair)
    {
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.07f, 0.13f, 0.31f), 0.07f, hair, 0.75f, 8);
            mesh.Ball(new(side * 0.16f, 0.15f, 0.28f), 0.05f, hair, 0.85f, 7);
            mesh.Ball(new(side * 0.22f, 0.2f, 0.25f), 0.032f, hair, 1, 6);
        }
    }

    /// <summary>A towel wound round wet hair.</summary>
    public static void Towel(MeshBuilder mesh, Colour colour, bool isCrowned)
    {
        mesh.Lathe(new(0, 0.36f, -0.04f), [(0.35f, 0), (0.38f, 0.06f), (0.35f, 0.16f), (0.28f, 0.26f), (0, 0.3f)], colour, 20);
        mesh.Put(new(0.02f, 0.6f, -0.04f),
            () => mesh.Lathe(Vector3.Zero, [(0.25f, 0), (0.24f, 0.1f), (0.13f, 0.22f), (0, 0.24f)], colour.Lighter(0.94f), 16), roll: 14, pitch: -14);
        if (isCrowned)
            mesh.Put(new(-0.02f, 0.28f, -0.06f), () => Crown(mesh, colour), roll: 9, size: new(0.7f, 1, 0.7f));
        else mesh.Ball(new(-0.1f, 0.68f, 0.2f), 0.05f, Palette.Gold, 1, 7);
    }

    /// <summary>Hair that stands up like a wave.</summary>
    public static void Quiff(MeshBuilder mesh, Colour hair)
    {
        Short(mesh, hair);
        for (int i = 0; i < 4; i++) mesh.Ball(new(0, 0.56f + 0.06f * i, 0.2f - 0.1f * i), 0.19f - 0.015f * i, hair.Lighter(1 + 0.04f * i), 0.9f, 10);
    }

    public static void Afro(MeshBuilder mesh, Colour hair)
    {
        mesh.Ball(new(0, 0.44f, -0.12f), 0.44f, hair, 0.92f, 16);
        for (int i = 0; i < 14; i++)
        {
            float angle = i * 2.4f, height = 0.24f + 0.035f * i, wide = 0.4f * MathF.Sqrt(MathF.Max(0.1f, 1 - MathF.Pow((height - 0.44f) / 0.46f, 2)));
            var at = new Vector3(wide * MathF.Cos(angle), height, wide * MathF.Sin(angle) - 0.12f);
            if (at.Z < 0.12f || height > 0.6f) mesh.Ball(at, 0.12f, hair.Lighter(i % 2 == 0 ? 1.06f : 1), 1, 7);
        }
    }

    /// <summary>Glasses in the shape of stars.</summary>
    public static Action<MeshBuilder, Colour> StarGlasses(Colour colour) => (mesh, _) =>
    {
        foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.125f, 0.27f, 0.335f), () => mesh.Star(Vector3.Zero, 0.13f, colour), yaw: side * 16);
        mesh.Box(new(0, 0.27f, 0.35f), new(0.1f, 0.025f, 0.02f), Palette.Gold, 0.005f);
    };
}
