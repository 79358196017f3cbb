namespace Game;

// Four tread the apples in a tub, four turn the presses. Nobody wants to turn the presses.
public static partial class Workshops
{
    private const float TubFloor = 0.46f;

    private static readonly Vector3 Tub = new(-3.2f, 0, 1.1f);

    public static Workshop CiderPress => field ??= new(104, "CiderPress", Goods.Cider)
    {
        Places =
        [
            Treads(-0.75f, 0.7f, 140), Cranks(1.35f, 2.8f), Treads(0.85f, 0.5f, 170), Cranks(4.1f, 2.8f),
            Treads(-0.7f, -0.75f, 115), Cranks(1.35f, -0.3f), Treads(0.7f, -0.95f, 150), Cranks(4.1f, -0.3f),
        ],
        House = level => Room(level, Goods.Cider, GiantCask,
        [
            new Scenery(TreadingTubs[level - 1]) { At = Tub },
        ]),
    };

    private static WorkPlace Treads(float x, float z, float yaw) => new(Tub + new Vector3(x, TubFloor, z), yaw, "Treading", NoBench)
    {
        IsAlone = false,
        Approach = new(1.9f - x, -TubFloor, -2.1f - z),
    };

    private static WorkPlace Cranks(float x, float z) => new(new(x, 0, z), 180, "Cranking", Presses);

    private static readonly Shape[] NoBench = Workshop.ByLevel((_, _) => { });

    private static readonly Shape[] TreadingTubs = Workshop.ByLevel((mesh, level) =>
    {
        Colour wood = level switch { 1 => Palette.Wood, 2 => Palette.LightWood, 3 => 0xDDAA6C, _ => 0xEBC58C },
            hoop = level >= 4 ? Palette.Gold : level >= 2 ? Goods.Cider.Colour : Palette.Iron;
        mesh.Lathe(Vector3.Zero, [(1.75f, 0), (1.95f, 0.78f), (1.8f, 0.78f), (1.78f, 0.5f)], wood, 24, smooth: false);
        foreach (float height in (float[])[0.14f, 0.56f])
            mesh.Lathe(new(0, height, 0), [(1.79f + 0.25f * height, 0), (1.83f + 0.25f * height, 0.05f), (1.81f + 0.25f * height, 0.11f)], hoop, 24);
        mesh.Lathe(new(0, 0.42f, 0), [(1.78f, 0), (0, 0.02f)], 0xE0A43C, 24);
        mesh.Strew(new(0, 0.45f, 0), 1.66f, 70, 0.13f, 0xD9453A, 0xF0BD4A, 0xD9453A, 0xA9C455);
        mesh.Box(new(0.95f, 0.14f, -1.7f), new(0.24f, 0.12f, 0.6f), Palette.Gold, 0.03f); // where the juice runs out
        mesh.OpenCask(new(1.12f, 0, -2.15f), 0.32f, 0.4f, Palette.LightWood, hoop, 0.1f);
        mesh.Lathe(new(1.12f, 0.32f, -2.15f), [(0.26f, 0), (0, 0.02f)], 0xF0B340, 12);
    });

    private static readonly Shape[] Presses = Workshop.ByLevel((mesh, level) =>
    {
        Colour wood = level switch { 1 => Palette.Wood, 2 => Palette.LightWood, 3 => 0xDDAA6C, _ => Palette.Marble },
            trim = level >= 4 ? Palette.Gold : Palette.Iron;
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.62f, 0, Reach), new(0.14f, 1.24f, 0.16f), wood, 0.03f);
        mesh.Box(new(0, 1.14f, Reach), new(1.5f, 0.16f, 0.2f), level >= 2 ? Goods.Cider.Colour : wood, 0.04f);
        mesh.Box(new(0, 0, Reach), new(1.4f, 0.18f, 0.9f), wood.Lighter(0.94f), 0.04f);
        mesh.Lathe(new(0, 0.18f, Reach), [(0.42f, 0), (0.44f, 0.44f), (0.36f, 0.44f), (0.36f, 0.36f)], Palette.LightWood.Lighter(1.1f), 12, smooth: false);
        mesh.Lathe(new(0, 0.32f, Reach), [(0.45f, 0), (0.47f, 0.04f), (0.45f, 0.08f)], trim, 12);
        mesh.Lathe(new(0, 0.56f, Reach), [(0.36f, 0), (0.36f, 0.08f), (0, 0.08f)], wood.Lighter(0.85f), 12);
        mesh.Lathe(new(0, 0.6f, Reach), [(0.06f, 0), (0.06f, 0.9f), (0, 0.92f)], trim, 8);
        mesh.Lathe(new(0, 1.46f, Reach), [(0.1f, 0), (0.12f, 0.06f), (0, 0.12f)], Palette.Gold, 8);
        mesh.Box(new(0, 0.16f, Reach + 0.5f), new(0.2f, 0.07f, 0.3f), trim, 0.02f);
        mesh.Lathe(new(0, 0, Reach + 0.78f), [(0.15f, 0), (0.2f, 0.22f), (0.16f, 0.22f), (0.15f, 0.16f), (0, 0.16f)], 0xF0B340, 10);
    });

    private static readonly Shape GiantCask = new(static mesh =>
    {
        // It lies, with its tap to us and apples on top.
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.72f, 0, 0), new(0.3f, 0.5f, 1.7f), Palette.Wood, 0.06f);
        mesh.Put(new(0, 1.22f, -1.05f), () => mesh.Cask(Vector3.Zero, 1.1f, 2.1f, 0xDDA25C, Goods.Cider.Colour), pitch: 90);
        mesh.Put(new(0, 1.22f, 1), () => mesh.Lathe(Vector3.Zero, [(0.56f, 0), (0.56f, 0.06f), (0, 0.07f)], 0xD9453A, 16), pitch: 90);
        mesh.Box(new(0, 0.5f, 1.16f), new(0.18f, 0.18f, 0.4f), Palette.Gold, 0.04f);
        mesh.Box(new(0, 0.66f, 1.2f), new(0.44f, 0.12f, 0.12f), Palette.Gold, 0.04f);
        mesh.Put(new(0, 0.3f, 1.34f), () => mesh.Ball(Vector3.Zero, 0.1f, 0xF0A830, 1.7f, 8));
        foreach (var (x, z, size) in ((float, float, float)[])[(-0.2f, 0.4f, 0.32f), (0.3f, -0.1f, 0.28f), (-0.15f, -0.5f, 0.3f)])
            mesh.Ball(new(x, 2.48f, z), size, x < 0 ? 0xD9453A : 0xA9C455, 0.95f, 12);
    });
}
