namespace Game;

public static partial class Furniture
{
    private const int Feathers = 4;

    public static readonly Shape
        // A table full of parcels and folded wings.
        GiftTable = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(2.2f, 0.72f, 0.7f), Palette.Marble, 0.04f);
            mesh.Box(new(0, 0.7f, 0), new(2.34f, 0.09f, 0.84f), Palette.Gold, 0.03f);
            Parcel(mesh, new(-0.75f, 0.79f, 0.05f), 0.42f, 0x4CC3EE, Palette.Red);
            Parcel(mesh, new(-0.3f, 0.79f, -0.08f), 0.32f, 0xF08A9B, Palette.Cloth);
            Parcel(mesh, new(-0.72f, 1.2f, 0.05f), 0.26f, Palette.Violet, Palette.Gold);
            mesh.Lathe(new(0.55f, 0.79f, 0), [(0.2f, 0), (0.05f, 0.06f), (0.04f, 0.3f), (0, 0.3f)], Palette.Gold, 8);
            Wings(mesh, new(0.55f, 1.05f, 0), 1.1f);
        }),
        HangingWings = new(mesh =>
        {
            mesh.Ball(Vector3.Zero, 0.09f, Palette.Gold, 1, 8);
            Wings(mesh, Vector3.Zero, 1.25f);
        }),
        // Where one stands to receive a gift.
        GiftRug = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1.05f, 0), (1, 0.03f), (0, 0.03f)], Palette.Gold, 24);
            mesh.Lathe(Vector3.Zero, [(0.86f, 0), (0.86f, 0.045f), (0, 0.045f)], 0x9FD6E8, 24);
            mesh.Lathe(Vector3.Zero, [(0.5f, 0), (0.5f, 0.055f), (0, 0.055f)], Colour.White, 24);
        }),
        GiftShelf = new(mesh =>
        {
            (Colour Paper, Colour Ribbon)[] parcels = [(0x4CC3EE, Palette.Red), (0xF08A9B, Palette.Cloth), (Palette.Violet, Palette.Gold),
                (0x8FD65C, Palette.Red)];
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 1.2f, 0, 0), new(0.1f, 1.9f, 0.42f), Palette.LightWood, 0.02f);
            for (int board = 0; board < 3; board++)
            {
                mesh.Box(new(0, 0.15f + board * 0.6f, 0), new(2.4f, 0.07f, 0.42f), Palette.LightWood, 0.02f);
                for (int i = 0; i < 5; i++)
                {
                    var (paper, ribbon) = parcels[(i * 3 + board) % parcels.Length];
                    Parcel(mesh, new(i * 0.45f - 0.9f, 0.22f + board * 0.6f, -0.02f), 0.28f + (i + board) % 3 * 0.03f, paper, ribbon);
                }
            }
        }),
        // A board with wings on it, seen from the street.
        GiftSign = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.24f, 0), (0.2f, 0.1f), (0, 0.1f)], Palette.Stone, 10);
            mesh.Box(Vector3.Zero, new(0.12f, 1.2f, 0.12f), Palette.Wood, 0.03f);
            mesh.Box(new(0, 1.15f, 0), new(1.5f, 0.95f, 0.12f), Palette.Wood, 0.05f);
            mesh.Box(new(0, 1.23f, -0.05f), new(1.34f, 0.79f, 0.1f), 0x9FD6E8, 0.03f);
            Wings(mesh, new(0, 1.45f, -0.14f), 0.95f);
        });

    private static void Parcel(MeshBuilder mesh, Vector3 at, float size, Colour paper, Colour ribbon)
    {
        mesh.Box(at, new(size, 0.95f * size, size), paper, 0.02f);
        mesh.Box(at, new(0.2f * size, 0.97f * size, size + 0.02f), ribbon, 0.01f);
        mesh.Box(at, new(size + 0.02f, 0.97f * size, 0.2f * size), ribbon, 0.01f);
        foreach (int side in (int[])[-1, 1]) mesh.Bud(at + new Vector3(side * 0.16f, 1.05f, 0) * size, 0.15f * size, ribbon);
    }

    /// <summary>A pair of white wings, spread towards the viewer like two fans.</summary>
    private static void Wings(MeshBuilder mesh, Vector3 at, float size)
    {
        var before = mesh.Placement;
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < Feathers; i++)
            {
                float length = 0.34f - 0.045f * i, turn = side * float.DegreesToRadians(28 + 32 * i);
                mesh.Placement = Matrix4x4.CreateScale(new Vector3(0.1f, length, 0.05f) * size) * Matrix4x4.CreateTranslation(0, length * size, 0)
                    * Matrix4x4.CreateRotationZ(-turn) * Matrix4x4.CreateTranslation(at + new Vector3(side * 0.05f, 0, -0.012f * i) * size) * before;
                mesh.Lathe(Vector3.Zero, [(0, -1), (0.7f, -0.7f), (1, 0), (0.7f, 0.7f), (0, 1)], i % 2 == 0 ? Colour.White : 0xE8F0F7, 8, smooth: false);
            }
        mesh.Placement = before;
    }
}
