namespace Game;

// Everything that is there to be looked at.
public sealed partial class HarvestFair
{
    private static readonly Colour[] Lights = [new Colour(0xFF, 0xDF, 0x8E).Shining, new Colour(0xFF, 0xB3, 0x5E).Shining,
        new Colour(0xFF, 0xF0, 0xC0).Shining];

    private static readonly Vector3 Mast = new(-12, 0, 14.2f);

    private static readonly Shape
        FlagPole = new(static mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.14f, 3.5f, 0.14f), Palette.Cloth, 0.03f);
            mesh.Ball(new(0, 3.58f, 0), 0.14f, Palette.Gold, 1, 8);
        }),
        // In the middle of the fairground; all lights hang on it.
        FairMast = new(static mesh =>
        {
            mesh.Lathe(new(0, -0.1f, 0), [(1.1f, 0), (1, 0.5f), (0, 0.51f)], Palette.LightWood, 12, smooth: false);
            for (int i = 0; i < 9; i++)
                mesh.Ball(new(0.72f * MathF.Cos(i * 0.7f), 0.52f, 0.72f * MathF.Sin(i * 0.7f)), 0.21f, i % 2 == 0 ? 0xEE8A35 : 0x9CBF55, 0.85f, 9);
            for (int i = 0; i < 12; i++) mesh.Lathe(new(0, 0.3f + 0.5f * i, 0), [(0.12f, 0), (0.12f, 0.5f)], i % 2 == 0 ? Palette.Red : Palette.Cloth, 9);
            mesh.Put(new(0, 5.3f, 0), () => Goods.Wreath(mesh, 0.72f, 0.2f, 18));
            mesh.Put(new(0, 6.7f, 0), () => mesh.Star(Vector3.Zero, 0.5f, Lights[0]), yaw: 135);
        }),
        FeastTable = new(static mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 1.3f, -0.05f, 0), new(0.14f, 0.66f, 0.7f), Palette.Wood, 0.03f);
                mesh.Box(new(0, 0.28f, side * 0.78f), new(3, 0.09f, 0.34f), Palette.LightWood, 0.03f);
                foreach (int end in (int[])[-1, 1]) mesh.Box(new(end * 1.2f, -0.05f, side * 0.78f), new(0.1f, 0.36f, 0.26f), Palette.Wood, 0.02f);
            }
            mesh.Box(new(0, 0.58f, 0), new(3.1f, 0.09f, 0.86f), Palette.LightWood, 0.03f);
            for (int i = 0; i < 7; i++) mesh.Box(new(0.44f * i - 1.32f, 0.665f, 0), new(0.44f, 0.02f, 0.5f), i % 2 == 0 ? Palette.Red : Palette.Cloth, 0.005f);
            mesh.Lathe(new(-0.9f, 0.68f, 0.05f), [(0.2f, 0), (0.25f, 0.1f), (0, 0.15f)], 0xD99A4E, 12);
            mesh.Ball(new(0, 0.84f, 0), 0.2f, 0xEE8A35, 0.85f, 10);
            for (int i = 0; i < 4; i++) mesh.Lathe(new(0.38f * i - 0.5f, 0.68f, i % 2 * 0.5f - 0.25f), [(0.07f, 0), (0.075f, 0.16f), (0, 0.16f)], 0xF0B340, 8);
            mesh.Lathe(new(0.95f, 0.68f, 0), [(0.12f, 0), (0.17f, 0.16f), (0.09f, 0.3f), (0.11f, 0.36f), (0, 0.36f)], 0x9FC3CC, 10);
        }),
        Bales = new(static mesh =>
        {
            foreach (var (x, y, yaw) in ((float, float, float)[])[(-0.55f, 0, 4), (0.55f, 0, -6), (0.02f, 0.54f, 8)])
                mesh.Put(new(x, y - 0.05f, 0), () =>
                {
                    mesh.Box(Vector3.Zero, new(1, 0.54f, 0.66f), 0xEBC45E, 0.08f);
                    foreach (float at in (float[])[-0.26f, 0.26f]) mesh.Box(new(at, -0.01f, 0), new(0.06f, 0.565f, 0.68f), Palette.Wood, 0.02f);
                }, yaw: yaw);
            mesh.Ball(new(0.75f, 0.65f, 0.05f), 0.22f, 0xEE8A35, 0.85f, 10);
        }),
        // Where the steam carts get their water.
        Trough = new(static mesh =>
        {
            mesh.Box(new(0, -0.1f, 0), new(2.6f, 0.55f, 0.9f), Palette.LightWood, 0.06f);
            mesh.Box(new(0, 0.4f, 0), new(2.36f, 0.06f, 0.66f), Palette.Water, 0.02f);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.95f, -0.12f, 0), new(0.14f, 0.6f, 0.96f), Palette.Iron, 0.02f);
            mesh.Box(new(1.7f, -0.1f, 0.1f), new(0.3f, 1.3f, 0.3f), Palette.Red, 0.05f);
            mesh.Box(new(1.34f, 0.86f, 0.1f), new(0.6f, 0.12f, 0.12f), Palette.Iron, 0.04f);
            mesh.Put(new(1.78f, 1.2f, 0.1f), () => mesh.Box(Vector3.Zero, new(0.1f, 0.9f, 0.1f), Palette.Iron, 0.03f), roll: -50);
            mesh.Put(new(0.3f, 0.42f, 0), () => mesh.Duck(), yaw: 70, size: new(0.9f));
        }),
        Barrels = new(static mesh =>
        {
            mesh.Cask(new(-0.36f, -0.1f, 0.1f), 0.33f, 0.72f, Palette.LightWood, Palette.Iron);
            mesh.Cask(new(0.34f, -0.1f, -0.06f), 0.31f, 0.66f, Palette.LightWood.Lighter(1.1f), Palette.Iron);
            mesh.Strew(new(0.34f, 0.58f, -0.06f), 0.17f, 5, 0.11f, 0xD9453A, 0xA9C455);
        });

    private static readonly Vector3[] Tables = [new(-7.6f, 0, 14), new(-3.3f, 0, 13.6f)];

    /// <summary>On the benches of the fairground, where nuns sit who have nothing to do.</summary>
    public static readonly (Vector3 At, float Yaw)[] BenchPlaces =
        [.. from table in Tables from side in (int[])[-1, 1] from seat in (int[])[-1, 0, 1] select (table + new Vector3(0.9f * seat, 0, 0.78f * side),
            side > 0 ? 180f : 0)];

    private static IEnumerable<Node> Fairground()
    {
        yield return new Scenery(FairMast) { At = Mast };
        foreach (var foot in (Vector3[])[new(-19.4f, 0, Promenade + 2.5f), new(1.1f, 0, Promenade + 2.5f), new(-14.2f, 0, 7.3f), new(-7.1f, 0, 7.3f),
            new(0, 0, 7.3f)])
        {
            if (foot.Z < Promenade) yield return new Scenery(FlagPole) { At = foot with { Y = -0.12f } };
            yield return LightChain(Mast with { Y = 5.7f }, foot with { Y = 3.4f }, sag: 0.8f);
        }
        foreach (var table in Tables) yield return new Scenery(FeastTable) { At = table };
        yield return new Scenery(Bales) { At = new(-0.9f, 0, 21.8f), Yaw = 80 };
        yield return new Scenery(Bales) { At = new(-13.1f, 0, 19.4f), Yaw = 100 };
        yield return new Scenery(Barrels) { At = new(-0.7f, 0, 14.2f) };
    }

    private static IEnumerable<Node> Decorations()
    {
        var theme = Theme.Now;
        var random = new Random(8);
        float[] poles = [-35, -29.4f, -19.4f, -14.7f, 1.1f, 5.4f, 12.2f, 18.6f, 26.4f, 33];
        for (int i = 0; i < poles.Length; i++)
        {
            yield return new Scenery(FlagPole) { At = new(poles[i], -0.12f, Promenade + 2.5f) };
            if (i > 0 && poles[i] is < -14 or > 2)
                yield return Garden.Bunting(new(poles[i - 1], 3.4f, Promenade + 2.5f), new(poles[i], 3.4f, Promenade + 2.5f));
            if (i % 2 == 1) yield return new Scenery(theme.Lamp) { At = new(poles[i] + 2, -0.12f, Promenade - 2.4f) };
        }
        Shape[] between = [Bales, theme.FlowerBed, Barrels, theme.Bush];
        for (int i = 0; i <= Barns.Length; i++)
        {
            float x = BesideBarn(i);
            yield return new Scenery(theme.Lamp) { At = new(x, -0.12f, BarnLine - 2.5f), Yaw = 180 };
            yield return new Scenery(between[i % between.Length]) { At = new(x, -0.1f, BarnLine + 0.3f), Yaw = 90, Node = { Scale = 0.85f } };
        }
        float[] beside = [-31.6f, -27, -17, 3.3f, 13.8f, 17, 28.8f];
        for (int i = 0; i < beside.Length; i++)
            yield return new Scenery(between[(i + 1) % between.Length]) { At = new(beside[i], -0.1f, 13), Node = { Scale = 0.9f } };
        for (int i = 0; i < TreePlaces.Length; i++)
            if (IsFree(TreePlaces[i])) yield return theme.Tree(new(TreePlaces[i].X, -0.1f, TreePlaces[i].Z), i, random);
        foreach (float x in (float[])[-37.4f, 34.6f]) yield return new Scenery(theme.Gate) { At = new(x, -0.12f, Promenade) };
        yield return new Scenery(Trough) { At = Waiting + new Vector3(0.4f, 0, 2.6f) };
        yield return theme.Life([new(-28, 0, 13), new(-7, 0, 3), new(14, 0, 27), new(3, 0, 13.4f), new(-32, 0, -6), new(19, 0, 27.2f)],
            [new(-33, 0, 16), new(30, 0, 27.5f), new(-31.5f, 0, 0.5f), new(-1.5f, 0, 19.6f)]);
        yield return new Windmill { At = new(-35.2f, -0.1f, 20), Node = { Scale = 2 } };
        yield return new Scenery(Furniture.Scarecrows[8]) { At = new(BesideBarn(3), 0.1f, -25), Yaw = 150 };
        yield return new Scenery(Furniture.Scarecrows[6]) { At = new(BesideBarn(6), 0.1f, -22.5f), Yaw = 150 };
    }

    /// <summary>The X to the left of a barn, where no cart drives.</summary>
    private static float BesideBarn(int barn) => Barns[0].At.X + BarnsApart * (barn - 0.5f);

    private static bool IsFree((float X, float Z) place) =>
        !Houses.Any(house => Area.Around(house.At, Workshop.Width, Workshop.Depth).Holds(new(place.X, 0, place.Z), 1));

    private static readonly (float X, float Z)[] TreePlaces =
    [
        (-32, 3.5f), (-35.2f, -2), (-32.4f, -7.6f), (-35.4f, 5), (-32.2f, 28), (-36, 30.5f), (-33.4f, 35), (-36.4f, 39.6f), (33, 4.6f), (32.4f, -2),
            (34, -8), (33.4f, 17), (33.6f, 24),
        (34, 30), (32.6f, 36), (-20.4f, 40.6f), (-10, 39.4f), (0, 41), (10.3f, 39.6f), (20.4f, 41), (30.6f, 40.8f), (-30, 41),
    ];

    /// <summary>Little lamps on a line that hangs through.</summary>
    private static Scenery LightChain(Vector3 from, Vector3 to, float sag) => new(mesh =>
    {
        int count = (int)(Vector3.Distance(from, to) / 0.72f);
        for (int i = 0; i < count; i++)
        {
            var (at, next) = (Hang(i), Hang(i + 1));
            var way = Turns.Towards(next - at);
            var before = mesh.Placement;
            mesh.Placement = Matrix4x4.CreateFromQuaternion(way) * Matrix4x4.CreateTranslation((at + next) / 2) * before;
            mesh.Box(Vector3.Zero, new(0.035f, 0.035f, Vector3.Distance(at, next)), Palette.Wood, 0.01f);
            mesh.Placement = before;
            if (i > 0) mesh.Ball(at - new Vector3(0, 0.12f, 0), 0.13f, Lights[i % Lights.Length], 1.15f, 6);
        }

        Vector3 Hang(int i)
        {
            float share = i / (float)count;
            return Vector3.Lerp(from, to, share) - new Vector3(0, 4 * sag * share * (1 - share), 0);
        }
    });
}
