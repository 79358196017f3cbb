namespace Game;

public static partial class Furniture
{
    private const int Feathers = 4;

    public static readonly Shape
        /// <summary>A table full of parcels and folded wings.</summary>
        GiftTable = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(2.2f, 0.72f, 0.7f), Palette.Marble, 0.04f);
            mesh.Box(new(0, 0.7f, 0), new(2.34f, 0.09f, 0.84f), Palette.Gold, 0.03f);
            Parcel(mesh, new(-0.75f, 0.79f, 0.05f), 0.42f, 0x4CC3EE, Palette.Red);
            Parcel(mesh, new(-0.3f, 0.79f, -0.08f), 0.32f, 0xF08A9B, Palette.Cloth);
            Parcel(mesh, new(-0.72f, 1.2f, 0.05f), 0.26f, Palette.Violet, Palette.Gold);
            Wings(mesh, new(0.55f, 1.05f, 0), 0.9f);
        }),
        HangingWings = new(mesh =>
        {
            mesh.Ball(new(0, 0.62f, 0), 0.06f, Palette.Gold, 1, 8);
            Wings(mesh, Vector3.Zero, 1.1f);
        }),
        /// <summary>A board with wings on it, seen from the street.</summary>
        GiftSign = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.24f, 0), (0.2f, 0.1f), (0, 0.1f)], Palette.Stone, 10);
            mesh.Box(Vector3.Zero, new(0.12f, 1.2f, 0.12f), Palette.Wood, 0.03f);
            mesh.Box(new(0, 1.15f, 0), new(1.5f, 0.95f, 0.12f), Palette.Wood, 0.05f);
            mesh.Box(new(0, 1.23f, -0.05f), new(1.34f, 0.79f, 0.1f), 0x9FD6E8, 0.03f);
            Wings(mesh, new(0, 1.62f, -0.14f), 0.8f);
        });

    private static void Parcel(MeshBuilder mesh, Vector3 at, float size, Colour paper, Colour ribbon)
    {
        mesh.Box(at, new(size, 0.95f * size, size), paper, 0.02f);
        mesh.Box(at, new(0.2f * size, 0.97f * size, size + 0.02f), ribbon, 0.01f);
        mesh.Box(at, new(size + 0.02f, 0.97f * size, 0.2f * size), ribbon, 0.01f);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(at + new Vector3(side * 0.16f, 1.05f, 0) * size, 0.15f * size, ribbon, 0.7f, 8);
    }

    /// <summary>A pair of white wings, spread flat towards the viewer.</summary>
    private static void Wings(MeshBuilder mesh, Vector3 at, float size)
    {
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < Feathers; i++)
                mesh.Box(at + new Vector3(side * (0.1f + 0.13f * i), 0.12f * i - 0.3f + 0.04f * i * i, 0) * size, new Vector3(0.15f, 0.55f - 0.09f * i, 0.07f) * size, i % 2 == 0 ? Colour.White : 0xEAF1F7, 0.03f);
    }
}
