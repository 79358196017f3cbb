namespace Game;

// What stands in the medical room, richer from level to level.
public static partial class Furniture
{
    private const int MedicalLevels = 5;

    /// <summary>How a sick bed is raised, so that the patient sees who comes.</summary>
    public static readonly Matrix4x4 SickBedSlope =
        Matrix4x4.CreateTranslation(0, -0.3f, -1) * Matrix4x4.CreateRotationX(0.25f) * Matrix4x4.CreateTranslation(0, 0.3f, 1);

    public static readonly Colour[]
        MedicalFloors = [0xD9D0C4, 0xDED6CB, 0xE4DFD6, 0xEDE9E2, 0xF5F2EC],
        MedicalWalls = [0xE6DAD2, 0xEDE2DB, 0xF3EAE5, 0xF8F1ED, 0xFDF8F5];

    /// <summary>A sleeper's feet are ahead. Nothing is at the head's end, where doctors stand.</summary>
    public static readonly Shape[] SickBeds = [.. Enumerable.Range(1, MedicalLevels).Select(SickBed)];

    public static readonly Shape[] MedicineShelves = [.. Enumerable.Range(1, MedicalLevels).Select(MedicineShelf)];

    public static readonly Shape
        SickCover = new(mesh =>
        {
            // It lies over somebody like half a barrel.
            mesh.Placement = Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateScale(0.92f, 1.52f, 0.93f)
                * Matrix4x4.CreateTranslation(0, Mattress, -0.26f);
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.48f, 0), (0.53f, 0.04f), (0.53f, 0.18f), (0.5f, 0.21f)], Palette.Rose, 20);
            mesh.Lathe(new(0, 0.18f, 0), [(0.515f, 0), (0.51f, 0.75f), (0.48f, 1), (0.38f, 1.14f), (0.2f, 1.18f), (0, 1.18f)], Palette.Linen, 20);
            foreach (float stripe in (float[])[0.5f, 0.8f])
                mesh.Lathe(new(0, stripe, 0), [(0.51f, 0), (0.53f, 0.02f), (0.53f, 0.08f), (0.51f, 0.1f)], Palette.Rose.Lighter(1.12f), 20);
        }),
        FoldedBed = new(mesh =>
        {
            mesh.Box(new(0, 0, 0.3f), new(0.86f, 0.5f, 0.9f), DustSheet, 0.14f);
            mesh.Box(new(0, 0.46f, 0.3f), new(0.7f, 0.16f, 0.6f), DustSheet.Lighter(1.04f), 0.07f);
        }),
        Balloons = new(mesh =>
        {
            foreach (var (x, height, size, colour) in ((float, float, float, Colour)[])
                [(-0.2f, 1.55f, 0.2f, Palette.Rose), (0.16f, 1.8f, 0.22f, Palette.Gold), (0.02f, 1.34f, 0.16f, Palette.Mint)])
            {
                mesh.Put(new(0, 0.6f, 0), () => mesh.Box(Vector3.Zero, new(0.016f, height - 0.6f - size, 0.016f), Palette.Linen, 0.003f),
                    roll: float.RadiansToDegrees(-x / height));
                Heart(mesh, new(x, height, 0), size, colour, segments: 12);
            }
        }),
        Washstand = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.9f, 0.7f, 0.56f), Palette.Linen, 0.05f);
            mesh.Lathe(new(0, 0.68f, 0), [(0.3f, 0), (0.36f, 0.16f), (0.3f, 0.16f), (0.2f, 0.06f), (0, 0.06f)], Colour.White, 16);
            mesh.Lathe(new(0, 0.78f, 0), [(0.28f, 0), (0, 0.01f)], Palette.Water, 14);
            mesh.Box(new(0, 0.7f, 0.24f), new(0.07f, 0.4f, 0.07f), Palette.Gold, 0.02f);
            mesh.Box(new(0, 1.04f, 0.14f), new(0.06f, 0.06f, 0.24f), Palette.Gold, 0.02f);
            mesh.Box(new(0.34f, 0.3f, -0.28f), new(0.24f, 0.36f, 0.05f), Palette.Rose, 0.03f);
        }),
        EyeChart = new(mesh =>
        {
            mesh.Box(new(0, 0.95f, 0.03f), new(0.9f, 1.24f, 0.06f), Palette.Linen, 0.03f);
            mesh.Box(new(0, 2.14f, 0.04f), new(1, 0.09f, 0.1f), Palette.LightWood, 0.02f);
            for (int row = 0; row < 4; row++)
                for (int i = 0; i <= row; i++)
                    Heart(mesh, new((i - row / 2f) * 0.21f, 1.78f - row * 0.25f, 0.07f), 0.13f - 0.022f * row, Palette.Rose);
        }),
        HeartCrest = new(mesh =>
        {
            mesh.Box(new(0, -0.1f, 0), new(1.1f, 0.22f, 1.1f), Palette.Marble, 0.05f);
            mesh.Lathe(new(0, 0.1f, 0), [(0.5f, 0), (0.3f, 0.16f), (0.24f, 0.3f), (0, 0.3f)], Palette.Gold, 16);
            Heart(mesh, new(0, 1.18f, 0), 0.72f, Palette.Rose, segments: 22);
            foreach (int turn in (int[])[-1, 1]) // two plasters
            {
                mesh.Placement = Matrix4x4.CreateRotationZ(turn * 0.72f) * Matrix4x4.CreateTranslation(0.32f, 1.42f, 0.4f);
                mesh.Box(new(0, -0.36f, 0), new(0.22f, 0.72f, 0.1f), 0xF0CFA2, 0.05f);
                mesh.Box(new(0, -0.12f, 0.02f), new(0.18f, 0.24f, 0.1f), Palette.Linen, 0.03f);
            }
            mesh.Placement = Matrix4x4.Identity;
        }),
        Bones = new(mesh =>
        {
            var bone = (Colour)0xFFFBEF;
            mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.06f, 0.07f), (0.03f, 1.7f), (0, 1.7f)], Palette.Gold, 10);
            mesh.Box(new(0, 0.62f, 0.05f), new(0.3f, 0.1f, 0.14f), bone, 0.04f);
            for (int i = 0; i < 4; i++) mesh.Box(new(0, 0.8f + i * 0.1f, 0.06f), new(0.3f + 0.02f * i, 0.055f, 0.2f), bone, 0.025f);
            mesh.Ball(new(0, 1.42f, 0.06f), 0.25f, bone, 0.95f, 14);
            mesh.Box(new(0, 1.18f, 0.12f), new(0.22f, 0.1f, 0.2f), bone, 0.04f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.1f, 1.4f, 0.27f), 0.062f, Palette.Ink, 1.15f, 8);
                for (int i = 0; i < 2; i++)
                {
                    mesh.Ball(new(side * 0.1f, 0.52f - 0.26f * i, 0.05f), 0.05f, bone, 1, 6);
                    mesh.Box(new(side * 0.1f, 0.28f - 0.24f * i, 0.05f), new(0.055f, 0.24f, 0.055f), bone, 0.02f);
                }
            }
            mesh.Box(new(-0.24f, 0.72f, 0.05f), new(0.05f, 0.42f, 0.05f), bone, 0.02f);
            mesh.Placement = Matrix4x4.CreateRotationZ(-0.7f) * Matrix4x4.CreateTranslation(0.2f, 1.12f, 0.05f); // it waves
            mesh.Box(Vector3.Zero, new(0.05f, 0.42f, 0.05f), bone, 0.02f);
            mesh.Ball(new(0, 0.46f, 0), 0.07f, bone, 1, 7);
            mesh.Placement = Matrix4x4.CreateTranslation(0, 1.1f, 0.02f);
            Heads.NurseCap(mesh, default);
        }),
        CartLane = new(mesh =>
        {
            // A road for carts, up the aisle and along all beds.
            var road = (Colour)0xF6D3D3;
            mesh.Box(new(0, -0.005f, -1.9f), new(1.5f, 0.02f, 4.8f), road, 0.005f);
            mesh.Box(new(0, -0.005f, 1.25f), new(10.4f, 0.02f, 1.5f), road, 0.005f);
            for (int i = 0; i < 8; i++) mesh.Box(new(0, 0.008f, 0.7f * i - 4.2f), new(0.1f, 0.015f, 0.36f), Palette.Linen, 0.004f);
            for (int i = 0; i < 14; i++)
                if (i is < 6 or > 7) mesh.Box(new(0.74f * i - 4.81f, 0.008f, 1.25f), new(0.4f, 0.015f, 0.1f), Palette.Linen, 0.004f);
            mesh.Box(new(0, 0.008f, 1.25f), new(0.84f, 0.018f, 0.26f), Palette.Linen, 0.004f);
            mesh.Box(new(0, 0.008f, 1.25f), new(0.26f, 0.018f, 0.84f), Palette.Linen, 0.004f);
        }),
        WaitingMat = new(mesh =>
        {
            mesh.Box(new(0, -0.1f, 0), new(1.05f, 0.07f, 2), Palette.Linen, 0.03f);
            for (int i = 0; i < 4; i++) mesh.Box(new(0, -0.06f, 0.44f * i - 0.66f), new(1.06f, 0.04f, 0.2f), Palette.Rose, 0.01f);
            mesh.Box(new(0, -0.04f, -0.78f), new(0.64f, 0.13f, 0.32f), Colour.White, 0.06f);
        }),
        CartStand = new(mesh =>
        {
            mesh.Box(new(0, -0.16f, 0), new(1.3f, 0.08f, 2.6f), Palette.Paving, 0.03f);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.6f, -0.1f, 0), new(0.06f, 0.03f, 2.4f), Palette.Rose, 0.01f);
        }),
        CartRamp = new(mesh =>
        {
            // Over the low wall, as wide as a cart.
            var road = (Colour)0xF6D3D3;
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(0.68f * side, 0.22f, 0), () => mesh.Box(new(0, -0.05f, 0), new(1.34f, 0.09f, 1.5f), road, 0.02f), roll: -18.5f * side);
                for (int i = 0; i < 3; i++)
                    mesh.Put(new(0.68f * side, 0.22f, 0), () => mesh.Box(new(0.4f * i - 0.4f, 0.03f, 0), new(0.14f, 0.03f, 1.3f), Palette.Linen, 0.01f),
                        roll: -18.5f * side);
                mesh.Box(new(0, 0.3f, 0.8f * side), new(0.5f, 0.3f, 0.1f), Palette.Rose, 0.03f);
            }
            mesh.Box(new(0, 0.38f, 0), new(0.4f, 0.08f, 1.5f), road, 0.02f);
        });

    private static Shape SickBed(int level) => new(mesh =>
    {
        var frame = level switch { 1 => Palette.LightWood, 2 => Palette.Iron, 3 => Palette.Linen, _ => Palette.Gold };
        var blanket = level <= 1 ? (Colour)0xC9B8A6 : Palette.Rose;
        mesh.Box(new(0, 0.16f, 0), new(0.92f, 0.12f, 2.04f), frame, 0.03f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.4f, 0.24f, -0.9f), new(0.07f, 0.38f, 0.07f), frame, 0.02f); // what holds up the head's end
        mesh.Placement = SickBedSlope;
        mesh.Box(new(0, 0.26f, 0), new(0.88f, 0.14f, 1.98f), Palette.Linen, 0.05f);
        mesh.Box(new(0, 0.39f, -0.74f), new(0.66f, 0.1f, 0.42f), Colour.White, 0.05f);
        mesh.Box(new(0, 0.29f, 0.38f), new(0.92f, 0.14f, 1.2f), blanket, 0.05f);
        mesh.Box(new(0, 0.3f, -0.2f), new(0.93f, 0.15f, 0.16f), Palette.Linen, 0.04f);
        mesh.Placement = Matrix4x4.Identity;
        foreach (int i in (int[])[-1, 1])
            foreach (int j in (int[])[-1, 1])
                if (level >= 2) mesh.Ball(new(i * 0.38f, 0.08f, j * 0.9f), 0.085f, Palette.Soot, 1, 8);
                else mesh.Box(new(i * 0.38f, 0, j * 0.9f), new(0.1f, 0.2f, 0.1f), frame, 0.02f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.42f, 0.1f, 1.02f), new(0.07f, 0.56f, 0.07f), frame, 0.02f);
        mesh.Box(new(0, 0.6f, 1.02f), new(0.94f, 0.07f, 0.08f), frame, 0.02f);
        mesh.Box(new(0, 0.24f, 1.05f), new(0.46f, 0.34f, 0.04f), Palette.Linen, 0.02f); // how hot somebody was
        for (int i = 0; i < 4; i++) mesh.Box(new(i * 0.09f - 0.135f, 0.32f + i * 5 % 4 * 0.04f, 1.075f), new(0.07f, 0.03f, 0.02f), Palette.Red, 0.005f);
    });

    private static Shape MedicineShelf(int level) => new(mesh =>
    {
        Colour wood = level switch { 1 => Palette.LightWood, 2 => 0xE3D3C4, _ => Palette.Linen }, trim = level >= 4 ? Palette.Gold : Palette.Rose;
        (float, float)[] flask = [(0.1f, 0), (0.1f, 0.2f), (0.04f, 0.28f), (0.04f, 0.36f), (0, 0.36f)],
            drop = [(0.08f, 0), (0.13f, 0.12f), (0.05f, 0.26f), (0, 0.26f)];
        Colour[] potions = [0x6FB7D9, 0x8FC46A, Palette.Rose, 0xB18AD0, Palette.Gold];
        mesh.Box(Vector3.Zero, new(1.5f, 0.72f, 0.5f), wood, 0.04f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.36f, 0.1f, -0.25f), new(0.62f, 0.5f, 0.04f), wood.Lighter(0.93f), 0.02f);
            mesh.Ball(new(side * 0.12f, 0.38f, -0.28f), 0.035f, trim, 1, 6);
            mesh.Box(new(side * 0.72f, 0.7f, 0.1f), new(0.07f, 1.2f, 0.3f), wood, 0.02f);
        }
        mesh.Box(new(0, 0.7f, 0), new(1.58f, 0.07f, 0.56f), trim, 0.02f);
        foreach (float height in (float[])[1.22f, 1.84f]) mesh.Box(new(0, height, 0.1f), new(1.5f, 0.06f, 0.32f), trim, 0.02f);
        for (int shelf = 0; shelf < 2; shelf++)
            for (int i = 0; i < 3 + level / 2; i++)
            {
                var foot = new Vector3((i + 0.5f) * 1.3f / (3 + level / 2) - 0.65f, shelf == 0 ? 0.77f : 1.28f, 0.08f);
                mesh.Lathe(foot, i % 2 == shelf ? flask : drop, potions[(i + 2 * shelf) % 5], 9);
                mesh.Ball(foot + new Vector3(0, i % 2 == shelf ? 0.38f : 0.28f, 0), 0.05f, Palette.LightWood, 0.8f, 6);
            }
    });

    /// <summary>A heart that stands on its tip and looks ahead: two drops that lean on each other.</summary>
    private static void Heart(MeshBuilder mesh, Vector3 middle, float size, Colour colour, int segments = 10)
    {
        const float Aside = 0.44f, Up = 0.36f, Down = 1.2f, Round = 0.6f, Tip = 0.08f;
        float length = MathF.Sqrt(Aside * Aside + Down * Down), sine = (Round - Tip) / length, cosine = MathF.Sqrt(1 - sine * sine);
        var before = mesh.Placement;
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Placement = Matrix4x4.CreateRotationZ(MathF.Atan2(side * Aside, -Down)) * Matrix4x4.CreateTranslation(side * Aside, Up, 0)
                * Matrix4x4.CreateScale(size, size, 0.66f * size) * Matrix4x4.CreateTranslation(middle) * before;
            mesh.Ball(Vector3.Zero, Round, colour, 1, segments);
            mesh.Lathe(Vector3.Zero, [(Round * cosine, Round * sine), (Tip * cosine, length + Tip * sine), (0, length + Tip)], colour, segments);
        }
        mesh.Placement = before;
    }
}
