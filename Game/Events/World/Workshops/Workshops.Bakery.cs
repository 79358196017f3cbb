namespace Game;

// Behind they knead, in front they ice. The cakes grow with the house.
public static partial class Workshops
{
    public static Workshop Bakery => field ??= new(105, "Bakery", Goods.Cakes)
    {
        Places = Rows(("Kneading", PropName.None, DoughTables), ("Icing", PropName.IcingBag, CakeTables)),
        House = level => Room(level, Goods.Cakes, GiantCake,
        [
            new Scenery(Ovens[level - 1]) { At = new(-5.1f, 0, -2.5f), Yaw = 90 },
            new Smoke { At = new(-5.5f, 3.1f, -2.5f), Mood = 0.4f },
            new Scenery(Furniture.GrainSack) { At = new(5.4f, 0, -1.2f) }, new Scenery(Furniture.GrainSack) { At = new(5.5f, 0, -0.4f), Yaw = 30 },
        ]),
        Supplies = new(-2.5f, 0, -3.1f),
    };

    private static readonly Shape[] DoughTables = Workshop.ByLevel((mesh, level) =>
    {
        Table(mesh, level, Goods.Cakes.Colour, 2);
        mesh.Ball(new(0, TableHeight + 0.08f, Reach - 0.12f), 0.26f, 0xFBE6BE, 0.5f, 12);
        for (int i = 0; i < 2 + level / 2; i++)
            mesh.Ball(new(0.66f - i % 2 * 0.26f, TableHeight + 0.08f + i / 2 * 0.13f, Reach + 0.16f - i / 2 * 0.1f), 0.14f, 0xD99A4E, 0.7f, 8); // rolls
        mesh.Lathe(new(-0.68f, TableHeight, Reach + 0.05f), [(0.1f, 0), (0.2f, 0.16f), (0.17f, 0.16f), (0.14f, 0.1f), (0, 0.1f)], Palette.Cloth, 10);
    });

    private static readonly Shape[] CakeTables = Workshop.ByLevel((mesh, level) =>
    {
        Table(mesh, level, Goods.Cakes.Colour, 1.6f);
        Cake(mesh, new(0, TableHeight, Reach + 0.06f), tiers: 1 + level / 2, radius: 0.34f + 0.02f * level);
    });

    private static readonly Shape[] Ovens = Workshop.ByLevel((mesh, level) =>
    {
        Colour stone = level switch { 1 => 0xB08468, 2 => 0xC08A6C, 3 => 0xDDB598, _ => Palette.Marble }, trim = level >= 4 ? Palette.Gold : Goods.Cakes.Colour;
        mesh.Box(Vector3.Zero, new(2.4f, 0.5f, 1.5f), stone, 0.06f);
        mesh.Box(new(0, 0.46f, 0.02f), new(2.5f, 0.09f, 1.56f), trim, 0.03f);
        mesh.Put(new(0, 0.54f, -0.08f), () => mesh.Ball(Vector3.Zero, 1.02f, stone.Lighter(1.05f), 1, 18), size: new(1, 1, 0.66f));
        mesh.Put(new(0, 0.78f, 0.56f), () => mesh.Ball(Vector3.Zero, 0.44f, 0x4B3A34, 0.8f, 14), size: new(1, 1, 0.3f));
        mesh.Put(new(0, 0.72f, 0.64f), () => mesh.Ball(Vector3.Zero, 0.34f, Palette.Coal, 0.62f, 12), size: new(1, 1, 0.26f));
        mesh.Lathe(new(0, 1.4f, -0.4f), [(0.3f, 0), (0.26f, 1.5f), (0.34f, 1.54f), (0.34f, 1.68f), (0.2f, 1.68f)], stone, 12);
        for (int i = 0; i < 3; i++) mesh.Ball(new(0.6f * i - 0.6f, 0.62f, 0.6f), 0.15f, i == 1 ? 0xE8B468 : 0xD99A4E, 0.6f, 8);
    });

    private static readonly Shape GiantCake = new(static mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(1.35f, 0), (1.38f, 0.1f), (0, 0.12f)], Palette.Gold, 22);
        Cake(mesh, new(0, 0.1f, 0), tiers: 3, radius: 1.16f);
    });

    /// <summary>Round tiers with icing that runs down, cream all round and a cherry.</summary>
    private static void Cake(MeshBuilder mesh, Vector3 foot, int tiers, float radius)
    {
        Colour[] icing = [0xF49BB0, 0xFFF3DA, 0xB98AD0];
        float height = 0.56f * radius;
        int round = radius > 1 ? 9 : 5;
        for (int tier = 0; tier < tiers; tier++, foot.Y += height)
        {
            float r = radius * (1 - 0.28f * tier);
            int drops = (int)(13 - 3 * tier);
            mesh.Lathe(foot, [(r, 0), (r, 0.6f * height)], 0xD99A58, 16);
            mesh.Lathe(foot + new Vector3(0, 0.5f * height, 0), [(r, 0), (1.04f * r, 0.12f * height), (1.02f * r, 0.4f * height), (0.94f * r, 0.5f * height),
                (0, 0.5f * height)], icing[tier], 16);
            for (int i = 0; i < drops; i++)
            {
                float turn = i * MathF.Tau / drops;
                Vector3 rim = new(MathF.Cos(turn), 0, MathF.Sin(turn));
                if (i % 2 == 0)
                    mesh.Put(foot + r * 1.01f * rim + new Vector3(0, 0.46f * height, 0), () =>
                        mesh.Ball(Vector3.Zero, 0.12f * radius, icing[tier], 1.7f, round));
                mesh.Ball(foot + 0.84f * r * rim + new Vector3(0, 1.02f * height, 0), 0.09f * radius, tier == 1 ? 0xF49BB0 : Colour.White, 1, round);
            }
        }
        mesh.Ball(foot + new Vector3(0, 0.13f * radius, 0), 0.17f * radius, Palette.Red, 1, 9);
    }
}
