namespace Game;

// A sword that soldiers try to pull out of its stone.
public static partial class Furniture
{
    public static readonly Shape SwordStone = new(BuildSwordStone), StuckSword = new(BuildStuckSword);

    public static readonly Shape SwordInStone = new(static mesh =>
    {
        BuildSwordStone(mesh);
        BuildStuckSword(mesh);
    });

    private static void BuildSwordStone(MeshBuilder mesh)
    {
        mesh.Lathe(Vector3.Zero, [(0.82f, 0), (0.78f, 0.1f), (0, 0.1f)], Palette.Marble, 20);
        mesh.Lathe(new(0, 0.08f, 0), [(0.55f, 0), (0.52f, 0.2f), (0.36f, 0.42f), (0, 0.46f)], 0xA9A6AE, 8, smooth: false);
        mesh.Lathe(new(0.32f, 0.08f, -0.2f), [(0.3f, 0), (0.24f, 0.16f), (0, 0.24f)], 0x9A97A1, 7, smooth: false);
    }

    private static void BuildStuckSword(MeshBuilder mesh)
    {
        mesh.Box(new(0, 0.3f, 0), new(0.1f, 0.66f, 0.035f), Palette.Steel, 0.012f);
        mesh.Box(new(0, 0.94f, 0), new(0.42f, 0.07f, 0.08f), Palette.Gold, 0.02f);
        mesh.Box(new(0, 1, 0), new(0.07f, 0.2f, 0.07f), Palette.Red, 0.02f);
        mesh.Ball(new(0, 1.24f, 0), 0.07f, Palette.Gold, 1, 8);
    }
}
