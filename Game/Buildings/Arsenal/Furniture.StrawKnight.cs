namespace Game;

// The straw figure that soldiers train with.
public static partial class Furniture
{
    public static readonly Shape StrawKnightFoot = new(static mesh => mesh.Lathe(Vector3.Zero, [(0.36f, 0), (0.34f, 0.1f), (0, 0.1f)], Palette.Wood, 14));

    /// <summary>All of him but what he stands on.</summary>
    public static readonly Shape StrawKnight = new(static mesh =>
    {
        const int Pot = 0x8B8A92, Face = 0xEBCB8E;
        mesh.Box(new(0, 0.06f, 0), new(0.12f, 0.54f, 0.12f), Palette.Wood, 0.02f);
        mesh.Lathe(new(0, 0.42f, 0), [(0.14f, 0), (0.29f, 0.1f), (0.27f, 0.42f), (0.14f, 0.56f), (0, 0.58f)], Palette.Straw, 12);
        foreach (float height in (float[])[0.56f, 0.82f]) mesh.Lathe(new(0, height, 0), [(0.285f, 0), (0.3f, 0.03f), (0.28f, 0.06f)], Palette.Red, 12);
        mesh.Box(new(0, 0.84f, 0), new(1.1f, 0.1f, 0.1f), Palette.Wood, 0.02f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.55f, 0.89f, 0), 0.12f, Palette.Straw, 1, 8);
            mesh.Ball(new(side * 0.1f, 1.22f, 0.235f), 0.04f, Palette.Ink, 1.2f, 7);
        }
        mesh.Ball(new(0, 1.2f, 0), 0.26f, Face, 0.95f, 14);
        mesh.Box(new(0, 1.08f, 0.23f), new(0.16f, 0.03f, 0.04f), Palette.Ink, 0.01f);
        mesh.Lathe(new(0, 1.32f, 0), [(0.29f, 0), (0.25f, 0.26f), (0, 0.28f)], Pot, 14); // for a helmet
        mesh.Box(new(-0.36f, 1.5f, 0), new(0.3f, 0.05f, 0.07f), Pot, 0.02f);
        mesh.Box(new(0.16f, 0.62f, 0.26f), new(0.05f, 0.05f, 0.4f), Palette.Steel, 0.015f); // an arrow that found him
    });
}
