namespace Game;

// Ripe fields, wood and bunting.
public static partial class Garden
{
    private static readonly Colour Hay = 0xEBC45E, Pumpkin = 0xEE8A35;
    private static readonly Colour[] Flags = [Palette.Red, 0xF6EAD0, 0x4F9BC2, Palette.Gold, 0x5DA24F];

    public static readonly Shape
        AppleTree = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.24f, 0), (0.13f, 0.5f), (0.12f, 1.3f)], Palette.Wood, 8);
            var random = new Random(4);
            foreach (var (middle, radius) in Crown)
            {
                mesh.Ball(middle, radius, middle.Y > 1.8f ? 0x9CBF55 : 0x84AC4C, 0.9f, 9);
                for (int i = 0; i < 6; i++)
                {
                    float turn = random.NextSingle() * MathF.Tau, rise = random.NextSingle() - 0.35f;
                    mesh.Bud(middle + 0.98f * radius * OnRing(turn, MathF.Cos(rise), 0.9f * MathF.Sin(rise)), 0.115f, 0xD9453A);
                }
            }
        }),
        Pumpkins = new(mesh =>
        {
            foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 0.4f), (0.62f, 0.12f, 0.28f), (-0.5f, 0.25f, 0.25f)])
            {
                for (int i = 0; i < 7; i++)
                    mesh.Ball(new Vector3(x, 0, z) + size * OnRing(i * 0.9f, 0.42f, 0.72f), 0.68f * size, Pumpkin.Lighter(1 + i % 2 * 0.1f), 1.05f, 8);
                mesh.Lathe(new(x, 1.3f * size, z), [(0.09f, 0), (0.05f, 0.18f), (0, 0.19f)], 0x6E8F3B, 6);
            }
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.45f, 0.08f, -0.4f), 0.24f, 0x7FA650, 0.35f, 7);
        }),
        Sunflowers = new(mesh =>
        {
            for (int i = 0; i < 7; i++)
            {
                var at = new Vector3(0.36f * i - 1.1f, 0, i * 3 % 4 * 0.16f - 0.2f);
                float height = 0.9f + i * 5 % 3 * 0.22f;
                mesh.Lathe(at, [(0.05f, 0), (0.03f, height)], 0x6E9A3F, 5);
                mesh.Ball(at + new Vector3(0.12f, 0.45f * height, 0), 0.12f, 0x7FA650, 0.4f, 6);
                mesh.Placement = Matrix4x4.CreateRotationX(-0.95f) * Matrix4x4.CreateRotationY(-0.6f)
                    * Matrix4x4.CreateTranslation(at + new Vector3(0, height, 0));
                mesh.Lathe(Vector3.Zero, [(0, -0.03f), (0.25f, 0), (0.25f, 0.03f), (0.12f, 0.05f)], 0xFFC93A, 9, smooth: false);
                mesh.Lathe(Vector3.Zero, [(0.13f, 0.04f), (0.1f, 0.08f), (0, 0.09f)], 0x7A4A2A, 9);
                mesh.Placement = Matrix4x4.Identity;
            }
        }),
        HarvestLamp = new(mesh =>
        {
            mesh.Box(new(0, -0.02f, 0.1f), new(0.8f, 0.42f, 0.5f), Hay, 0.08f);
            mesh.Box(new(0, -0.03f, 0.1f), new(0.09f, 0.46f, 0.52f), Palette.Wood, 0.02f);
            mesh.Box(Vector3.Zero, new(0.16f, 2.5f, 0.16f), Palette.Wood, 0.03f);
            mesh.Box(new(0.3f, 2.3f, 0), new(0.8f, 0.12f, 0.12f), Palette.LightWood, 0.03f);
            Hang(mesh, new(0.58f, 2.3f, 0));
        }),
        HarvestFence = new(mesh =>
        {
            foreach (float height in (float[])[0.24f, 0.52f]) mesh.Box(new(0, height, 0), new(3.9f, 0.12f, 0.08f), 0xF6EAD0, 0.03f);
            foreach (float x in (float[])[0, 1.94f]) mesh.Box(new(x, -0.05f, 0), new(0.2f, 0.85f, 0.2f), 0xF6EAD0, 0.05f);
            mesh.Ball(new(1.94f, 0.93f, 0), 0.17f, Pumpkin, 0.8f, 9);
            mesh.Lathe(new(1.94f, 1.04f, 0), [(0.04f, 0), (0, 0.1f)], 0x6E8F3B, 5);
        }),
        HarvestGate = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                for (int i = 0; i < 2; i++)
                {
                    mesh.Box(new(0, i * 0.62f, side * 2.6f), new(1.1f - 0.2f * i, 0.62f, 1 - 0.2f * i), Hay, 0.1f);
                    mesh.Box(new(0, i * 0.62f - 0.01f, side * 2.6f), new(1.13f - 0.2f * i, 0.64f, 0.08f), Palette.Wood, 0.02f);
                }
                mesh.Box(new(0, 1.2f, side * 2.6f), new(0.3f, 2.5f, 0.3f), Palette.Wood, 0.05f);
                mesh.Ball(new(0.5f, 1.42f, side * 2.35f), 0.26f, Pumpkin, 0.8f, 10);
            }
            mesh.Box(new(0, 3.5f, 0), new(0.3f, 0.3f, 6.2f), Palette.LightWood, 0.05f);
            for (int i = 0; i < 16; i++)
            {
                float share = (i + 0.5f) / 16;
                Flag(mesh, new(0.14f, 3.5f - 1.6f * share * (1 - share), 5 * share - 2.5f), 0, Flags[i % Flags.Length]);
            }
            for (int i = 0; i < 12; i++) // a crown of wheat
            {
                float angle = i * MathF.Tau / 12;
                mesh.Ball(new(0, 4.35f + 0.5f * MathF.Sin(angle), 0.5f * MathF.Cos(angle)), 0.19f, i % 3 == 0 ? Palette.Red : Hay, 1, 7);
            }
        }),
        HarvestSignpost = new(mesh =>
        {
            mesh.Box(new(0.1f, -0.02f, 0.1f), new(0.8f, 0.4f, 0.55f), Hay, 0.08f);
            mesh.Box(Vector3.Zero, new(0.18f, 1.8f, 0.18f), Palette.LightWood, 0.04f);
            mesh.Ball(new(-0.4f, 0.14f, -0.2f), 0.2f, Pumpkin, 0.8f, 9);
        }),
        // Wheat, ribbons and fruit, as high as a house.
        HarvestCrown = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1.1f, 0), (1, 0.35f), (0, 0.36f)], Palette.LightWood, 12, smooth: false);
            mesh.Box(new(0, 0.3f, 0), new(0.2f, 4.2f, 0.2f), Palette.Wood, 0.04f);
            foreach (var (height, radius) in ((float, float)[])[(2, 1.15f), (3.4f, 0.62f)])
                for (int i = 0; i < 20; i++)
                {
                    float angle = i * MathF.Tau / 20;
                    mesh.Ball(OnRing(angle, radius, height), 0.19f, i % 5 == 0 ? Palette.Red : i % 5 == 2 ? 0x7FA650 : Hay, 1, 7);
                }
            for (int i = 0; i < 8; i++)
                mesh.Put(Vector3.Zero, () => mesh.Box(new(0, 0.7f, 1.12f), new(0.16f, 1.25f, 0.03f), Flags[i % Flags.Length], 0.01f), yaw: 45 * i);
            Props.Sheaf(mesh, new(0, 4.5f, 0));
            for (int i = 0; i < 6; i++) mesh.Ball(OnRing(i * 1.05f, 0.75f, 0.5f), 0.24f, i % 2 == 0 ? Pumpkin : 0x9CBF55, 0.85f, 9);
        });

    /// <summary>A line of little flags that sags between two points.</summary>
    public static Scenery Bunting(Vector3 from, Vector3 to) => new(mesh =>
    {
        int flags = (int)(Vector3.Distance(from, to) / 0.62f);
        float yaw = float.RadiansToDegrees(MathF.Atan2(to.X - from.X, to.Z - from.Z));
        for (int i = 0; i < flags; i++)
        {
            float share = (i + 0.5f) / flags;
            Flag(mesh, Vector3.Lerp(from, to, share) - new Vector3(0, 3.4f * share * (1 - share), 0), yaw, Flags[i % Flags.Length]);
        }
    });

    private static void Flag(MeshBuilder mesh, Vector3 at, float yaw, Colour colour)
    {
        mesh.Put(at, () => mesh.Lathe(Vector3.Zero, [(0, -0.5f), (0.25f, 0), (0, 0.02f)], colour, 4, smooth: false), yaw, size: new(0.12f, 1, 1));
        mesh.Put(at, () => mesh.Box(Vector3.Zero, new(0.035f, 0.035f, 0.66f), Palette.Cloth, 0.005f), yaw);
    }
}
