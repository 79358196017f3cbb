namespace Game;

// The decoration behind the carts.
public static partial class Furniture
{
    private const int Sunflower = 0xFFD65C;

    private static readonly Colour[] Herbs = [0x8FC46A, 0x5E9E4A, 0xA9C77E, 0x4F8A5B, 0xC2D67A, 0x6FB36A],
        HerbBlossoms = [0xB18AD0, Colour.White, Sunflower, Palette.Rose, 0x6FA8E0, 0xF0904A];

    /// <summary>Every step adds something: raised beds, pots, a beehive, sunflowers, water, and in the end a rabbit.</summary>
    public static readonly Shape[] HerbGardens = [.. Enumerable.Range(1, 10).Select(HerbGarden)];

    private static Shape HerbGarden(int step) => new(mesh =>
    {
        int beds = step switch { 1 => 1, 2 => 2, <= 4 => 3, <= 6 => 4, 7 => 5, _ => 6 };
        for (int i = 0; i < beds; i++) HerbBed(mesh, new(1.5f * (i % 3) - 1.5f, 0, -1.15f * (i / 3)), step >= 8 ? Palette.Linen : Palette.LightWood, i);
        if (step >= 4)
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Lathe(new(2.45f * side, 0, 0), [(0.2f, 0), (0.28f, 0.4f), (0.22f, 0.4f), (0, 0.34f)], Palette.Rose, 12);
                mesh.Ball(new(2.45f * side, 0.66f, 0), 0.3f, Palette.Green, 1, 9);
            }
        if (step >= 5) Beehive(mesh, new(-1.5f, 0, 1.05f));
        if (step >= 6)
            foreach (float x in (float[])[0.3f, 0.9f, 1.5f]) TallSunflower(mesh, new(x, 0, 1.05f), height: 1.1f + 0.2f * x);
        if (step >= 9) HerbWater(mesh, new(-0.55f, 0, 0.85f));
        if (step == 10) mesh.Put(new(0.75f, 0.34f, -1.1f), () => Rabbit(mesh), yaw: 160);
    });

    private static void TallSunflower(MeshBuilder mesh, Vector3 foot, float height)
    {
        mesh.Lathe(foot, [(0.04f, 0), (0.03f, height)], Palette.Green, 6);
        mesh.Put(foot + new Vector3(0, height + 0.1f, -0.05f),
            () => mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.26f, 0.05f), (0.14f, 0.08f), (0, 0.09f)], Sunflower, 12), pitch: -70);
        mesh.Ball(foot + new Vector3(0, height + 0.1f, -0.1f), 0.14f, 0x7A4A2B, 0.9f, 10);
    }

    private static void HerbWater(MeshBuilder mesh, Vector3 at) => mesh.Put(at, () =>
    {
        var tin = Palette.Teal;
        mesh.Lathe(Vector3.Zero, [(0.24f, 0), (0.24f, 0.4f), (0.2f, 0.4f), (0.2f, 0.32f)], tin, 14);
        mesh.Lathe(new(0, 0.3f, 0), [(0.2f, 0), (0, 0.01f)], Palette.Water, 12);
        mesh.Put(new(0.2f, 0.1f, 0), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.05f, 0), (0.035f, 0.46f)], tin, 8);
            mesh.Lathe(new(0, 0.44f, 0), [(0.04f, 0), (0.11f, 0.06f), (0, 0.07f)], Palette.Gold, 10);
        }, roll: -42);
        for (int i = 0; i < 7; i++) mesh.Ball(new(-0.2f - 0.15f * MathF.Sin(0.52f * i), 0.36f - 0.045f * i, 0), 0.035f, Palette.Gold, 1, 6);
    }, yaw: 35);

    private static void HerbBed(MeshBuilder mesh, Vector3 at, Colour frame, int kind)
    {
        mesh.Box(at, new(1.3f, 0.34f, 0.9f), frame, 0.04f);
        mesh.Box(at + new Vector3(0, 0.28f, 0), new(1.14f, 0.1f, 0.74f), 0x7A5233, 0.03f);
        for (int i = 0; i < 8; i++)
        {
            var foot = at + new Vector3(0.29f * (i % 4) - 0.43f, 0.36f, 0.36f * (i / 4) - 0.18f);
            mesh.Lathe(foot, [(0.05f, 0), (0.14f, 0.12f), (0.1f, 0.26f), (0, 0.34f)], Herbs[kind].Lighter(1 + 0.06f * (i % 3)), 6);
            if (i % 2 == kind % 2) mesh.Flower(foot + new Vector3(0, 0.16f, 0), HerbBlossoms[kind]);
        }
        mesh.Box(at + new Vector3(0.5f, 0.3f, -0.42f), new(0.05f, 0.34f, 0.04f), Palette.Wood, 0.01f); // what it is good for
        mesh.Box(at + new Vector3(0.5f, 0.56f, -0.45f), new(0.26f, 0.18f, 0.03f), Palette.Linen, 0.01f);
    }

    private static void Beehive(MeshBuilder mesh, Vector3 at)
    {
        mesh.Box(at, new(0.8f, 0.3f, 0.7f), Palette.Wood, 0.03f);
        for (int i = 0; i < 4; i++)
            mesh.Lathe(at + new Vector3(0, 0.3f + 0.19f * i, 0), [(0.34f - 0.06f * i, 0), (0.38f - 0.07f * i, 0.1f), (0.33f - 0.07f * i, 0.2f), (0, 0.2f)],
                0xEAB84A, 14);
        mesh.Ball(at + new Vector3(0, 0.45f, -0.35f), 0.09f, Palette.Ink, 1, 8);
    }

    private static void Rabbit(MeshBuilder mesh)
    {
        const int Fur = 0xEDE3D6;
        mesh.Ball(new(0, 0.22f, 0), 0.24f, Fur, 1, 12);
        mesh.Ball(new(0, 0.5f, 0.1f), 0.2f, Fur, 0.95f, 12);
        mesh.Ball(new(0, 0.2f, -0.24f), 0.09f, Colour.White, 1, 7);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(0.08f * side, 0.64f, 0.06f), () => mesh.Lathe(Vector3.Zero, [(0.03f, 0), (0.07f, 0.16f), (0.05f, 0.32f), (0, 0.36f)], Fur, 8),
                roll: -10 * side);
            mesh.Ball(new(0.08f * side, 0.53f, 0.27f), 0.032f, Palette.Ink, 1.2f, 7);
        }
        mesh.Put(new(0, 0.36f, 0.3f), () => mesh.Lathe(Vector3.Zero, [(0.07f, 0), (0.05f, 0.16f), (0, 0.3f)], 0xF0803C, 8), pitch: 100); // a carrot
    }
}
