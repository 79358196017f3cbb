namespace Game;

// What one sees in the church, richer from step to step.
public static partial class Furniture
{
    private const int ChurchSteps = 5, OrganSteps = 4, GlassSteps = 10;

    private static readonly Colour DustSheet = 0xCFC8C2;
    private static readonly Colour[] Glass = [new Colour(0xE2, 0x5B, 0x6A).Shining, new Colour(0xF4, 0xC2, 0x4B).Shining, new Colour(0x5F, 0xB3, 0xE0).Shining,
        new Colour(0x8E, 0xC9, 0x6B).Shining];

    private static readonly float[] SideWindowPlaces = [-3.9f, -1.2f, 1.5f, 4.2f];

    public static readonly Shape[]
        Pews = [.. Enumerable.Range(0, ChurchSteps).Select(PewOf)],
        Altars = [.. Enumerable.Range(0, ChurchSteps).Select(AltarOf)],
        Organs = [.. Enumerable.Range(0, OrganSteps).Select(step => OrganOf(3 * step))],
        StainedGlass = [.. Enumerable.Range(0, GlassSteps).Select(GlassOf)];

    public static readonly Shape
        CoveredPew = new(mesh =>
        {
            mesh.Box(new(0, 0.04f, 0), new(3.2f, 0.44f, 0.62f), DustSheet, 0.1f);
            mesh.Box(new(0, 0.3f, -0.2f), new(3.2f, 0.66f, 0.2f), DustSheet, 0.08f);
            for (int i = 0; i < 13; i++) mesh.Box(new(i * 0.25f - 1.5f, 0, -0.32f), new(0.13f, 0.84f - i % 2 * 0.1f, 0.07f), DustSheet.Lighter(0.95f), 0.03f);
            for (int i = 0; i < 3; i++) mesh.Box(new(1.6f, 0, i * 0.2f - 0.2f), new(0.07f, 0.42f - i % 2 * 0.06f, 0.11f), DustSheet.Lighter(0.95f), 0.03f);
        }),
        Lilies = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.16f, 0), (0.22f, 0.3f), (0.14f, 0.48f), (0.18f, 0.54f), (0, 0.5f)], Palette.Violet, 12);
            mesh.Ball(new(0, 0.66f, 0), 0.24f, Palette.Green, 0.8f, 8);
            for (int i = 0; i < 7; i++)
                mesh.Ball(new(0.2f * MathF.Cos(i * 2.4f), 0.8f + i % 3 * 0.08f, 0.2f * MathF.Sin(i * 2.4f)), 0.09f,
                    i % 3 == 0 ? Palette.Gold : Colour.White, 1, 7);
        }),
        ChurchPillar = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.5f, 0.22f, 0.5f), Palette.Cloth, 0.04f);
            mesh.Lathe(new(0, 0.2f, 0), [(0.19f, 0), (0.17f, 0.9f)], Colour.White, 12);
            mesh.Box(new(0, 1.08f, 0), new(0.46f, 0.12f, 0.46f), Palette.Violet, 0.04f);
            mesh.Ball(new(0, 1.38f, 0), 0.2f, Palette.Gold, 1, 12);
        }),
        StandingLamp = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.05f, 0.1f), (0.05f, 1.3f), (0, 1.3f)], Palette.Gold, 10);
            foreach (int side in (int[])[-1, 0, 1])
            {
                mesh.Lathe(new(side * 0.2f, side == 0 ? 1.3f : 1.16f, 0), [(0.05f, 0), (0.05f, 0.18f), (0, 0.18f)], Palette.Cloth, 8);
                mesh.Ball(new(side * 0.2f, side == 0 ? 1.55f : 1.41f, 0), 0.06f, Palette.Flame, 1.5f, 8);
            }
            mesh.Box(new(0, 1.1f, 0), new(0.5f, 0.06f, 0.06f), Palette.Gold, 0.02f);
        }),
        Angel = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.9f, 0.5f, 0.9f), Palette.Cloth, 0.05f);
            mesh.Lathe(new(0, 0.5f, 0), [(0.34f, 0), (0.22f, 0.5f), (0.14f, 0.85f), (0, 0.9f)], Colour.White, 14);
            mesh.Ball(new(0, 1.54f, 0), 0.2f, Colour.White, 1, 12);
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 4; i++)
                    mesh.Box(new(side * (0.2f + i * 0.14f), 0.85f + i * 0.1f, 0.16f), new(0.15f, 0.75f - i * 0.12f, 0.07f), Palette.Gold, 0.03f);
            mesh.Lathe(new(0, 1.84f, 0), [(0.16f, 0), (0.2f, 0.03f), (0.16f, 0.06f)], Palette.Gold, 14);
        });

    /// <summary>The windows of the left wall, which is at the origin.</summary>
    public static readonly Shape SideWindows = new(mesh =>
    {
        foreach (float z in SideWindowPlaces)
            Window(mesh, Matrix4x4.CreateRotationY(-MathF.PI / 2) * Matrix4x4.CreateTranslation(0.03f, 0, z), Palette.LightWood, _ => Palette.Pane);
    });

    /// <summary>Coloured glass in one more window with every step, seen from where the back walls meet; in the end the frames are of gold.</summary>
    private static Shape GlassOf(int step) => new(mesh =>
    {
        for (int i = 0; i <= Math.Min(step, 7); i++)
        {
            var place = i % 2 == 0
                ? Matrix4x4.CreateRotationY(-MathF.PI / 2) * Matrix4x4.CreateTranslation(0.06f, 0, SideWindowPlaces[3 - i / 2] - 6)
                : Matrix4x4.CreateTranslation(((i / 2 + 1) % 4 + 0.5f) * 3.25f, 0, -0.06f); // the one behind the organ comes last
            int window = i;
            Window(mesh, place, step >= 8 ? Palette.Gold : Palette.Wood, pane => Glass[(pane + pane / 2 + window) % Glass.Length]);
        }
        if (step < 9) return;
        for (int i = 0; i < 12; i++) // a rose over the altar
        {
            var (x, y) = (0.46f * MathF.Sin(i * MathF.Tau / 12), 0.46f * MathF.Cos(i * MathF.Tau / 12));
            mesh.Ball(new(6.5f + x, 2 + y, -0.1f), 0.13f, Glass[i % Glass.Length], 1, 8);
        }
        mesh.Ball(new(6.5f, 2, -0.1f), 0.26f, Palette.Gold, 1, 12);
    });

    /// <summary>Two columns of panes, which look towards -Z before they are placed.</summary>
    private static void Window(MeshBuilder mesh, Matrix4x4 place, Colour frame, Func<int, Colour> glass)
    {
        mesh.Placement = place;
        mesh.Box(new(0, 0.8f, -0.04f), new(0.94f, 1.42f, 0.1f), frame, 0.03f);
        for (int pane = 0; pane < 8; pane++)
            mesh.Box(new(pane % 2 * 0.4f - 0.2f, 0.88f + pane / 2 * 0.32f, -0.08f), new(0.37f, 0.29f, 0.08f), glass(pane), 0.01f);
        mesh.Placement = Matrix4x4.Identity;
    }

    /// <summary>From the door to the altar.</summary>
    public static Shape ChurchCarpet(float depth, bool isRich) => new(mesh =>
    {
        mesh.Box(new(0, -0.02f, -0.8f), new(1.9f, 0.04f, depth - 1.2f), isRich ? Palette.Gold : Palette.Red.Lighter(0.85f), 0.01f);
        mesh.Box(new(0, -0.01f, -0.8f), new(1.66f, 0.04f, depth - 1.4f), Palette.Red, 0.01f);
        if (!isRich) return;
        for (float z = -5.4f; z < depth / 2 - 2; z += 1.4f) mesh.Box(new(0, 0, z), new(0.3f, 0.035f, 0.3f), Palette.Gold, 0.01f);
    });

    private static Shape PewOf(int step) => new(mesh =>
    {
        Colour wood = step switch { 0 or 1 => Palette.Wood, 4 => 0xF6EEDF, _ => 0x7A4526 }, trim = step >= 3 ? Palette.Gold : wood.Lighter(1.15f);
        mesh.Box(new(0, 0.3f, 0), new(3.1f, 0.1f, 0.45f), wood, 0.03f);
        mesh.Box(new(0, 0.35f, -0.22f), new(3.1f, 0.6f, 0.08f), wood, 0.03f);
        mesh.Box(new(0, 0.93f, -0.22f), new(3.16f, 0.07f, 0.13f), trim, 0.02f);
        if (step >= 1) mesh.Box(new(0, 0.38f, 0.01f), new(2.9f, 0.07f, 0.4f), Palette.Violet, 0.03f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 1.5f, 0, -0.02f), new(0.1f, step >= 2 ? 0.95f : 0.35f, 0.46f), wood, 0.03f);
            if (step >= 2) mesh.Ball(new(side * 1.5f, 1.04f, -0.1f), 0.09f, trim, 1, 8);
        }
        if (step < 3) return;
        for (int i = -1; i <= 1; i++)
        {
            mesh.Box(new(i * 0.95f, 0.5f, -0.27f), new(0.07f, 0.34f, 0.04f), Palette.Gold, 0.01f);
            mesh.Box(new(i * 0.95f, 0.66f, -0.27f), new(0.22f, 0.07f, 0.04f), Palette.Gold, 0.01f);
        }
    });

    private static Shape AltarOf(int step) => new(mesh =>
    {
        if (step >= 2) mesh.Box(new(0, -0.02f, 0), new(3.4f, 0.14f, 1.5f), Palette.Cloth, 0.04f);
        mesh.Box(Vector3.Zero, new(2.2f, 1, 0.8f), step >= 4 ? Colour.White : Palette.Cloth, 0.05f);
        mesh.Box(new(0, 0.98f, 0), new(2.4f, 0.08f, 0.9f), Palette.Gold, 0.03f);
        mesh.Box(new(0, 0.3f, -0.4f), new(0.7f, 0.74f, 0.06f), Palette.Violet, 0.02f);
        if (step >= 1)
        {
            mesh.Box(new(0, 0.42f, -0.43f), new(0.09f, 0.46f, 0.05f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 0.62f, -0.43f), new(0.3f, 0.09f, 0.05f), Palette.Gold, 0.01f);
        }
        float height = 1.6f + 0.08f * step;
        mesh.Box(new(0, 1.1f, 0.55f), new(0.16f, height, 0.12f), Palette.Gold, 0.03f);
        mesh.Box(new(0, 0.6f + height, 0.55f), new(0.8f, 0.16f, 0.12f), Palette.Gold, 0.03f);
        mesh.Box(new(0, 1.06f, 0), new(0.5f, 0.06f, 0.34f), Palette.Cloth, 0.01f);
        for (int i = 0; i < 2 + 2 * (step / 2); i++)
        {
            float x = (i % 2 == 0 ? -1 : 1) * (0.95f - i / 2 * 0.24f);
            mesh.Lathe(new(x, 1.06f, 0), [(0.08f, 0), (0.03f, 0.05f), (0.045f, 0.3f), (0, 0.3f)], Palette.Cloth, 8);
            mesh.Ball(new(x, 1.42f, 0), 0.05f, Palette.Flame, 1.6f, 8);
        }
        if (step < 3) return;
        for (int i = 0; i < 12; i++)
        {
            float angle = i * MathF.Tau / 12;
            mesh.Ball(new(0.5f * MathF.Cos(angle), 0.68f + height + 0.5f * MathF.Sin(angle), 0.58f), 0.06f, Palette.Gold, 1, 7);
        }
    });

    /// <summary>The organ, with more pipes for every step, then gold.</summary>
    private static Shape OrganOf(int step) => new(mesh =>
    {
        Colour wood = step >= 7 ? 0xF6EEDF : 0x7A4526, pipe = step >= 4 ? Palette.Gold : 0xC9CFD8;
        mesh.Box(new(0, 0, 0.2f), new(2.2f, 0.95f, 0.7f), wood, 0.04f);
        mesh.Box(new(0, 0.72f, -0.26f), new(1.3f, 0.1f, 0.34f), wood.Lighter(1.2f), 0.02f);
        mesh.Box(new(0, 0.82f, -0.3f), new(1.14f, 0.03f, 0.2f), Colour.White, 0.01f);
        for (int i = 0; i < 7; i++) mesh.Box(new(i * 0.16f - 0.48f, 0.84f, -0.26f), new(0.05f, 0.03f, 0.12f), Palette.Ink, 0.005f);
        int pipes = 5 + step;
        for (int i = 0; i < pipes; i++)
        {
            float x = (i - (pipes - 1) / 2f) * 1.9f / pipes, height = 0.8f + 0.04f * step + 0.5f * MathF.Abs(x);
            mesh.Lathe(new(x, 0.95f, 0.25f), [(0.03f, 0), (0.75f / pipes, 0.14f), (0.75f / pipes, height), (0, height)], pipe, 10);
        }
        mesh.Box(new(0, 1.2f, 0.12f), new(2.1f, 0.08f, 0.06f), step >= 2 ? Palette.Violet : wood, 0.02f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 1.05f, 0.95f, 0.25f), new(0.12f, 1.5f, 0.4f), wood, 0.03f);
            if (step >= 5) mesh.Ball(new(side * 1.05f, 2.56f, 0.25f), 0.12f, Palette.Gold, 1, 9);
        }
    });
}
