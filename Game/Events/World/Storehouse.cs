namespace Game;

/// <summary>A barn for one kind of goods, with a platform at the street. Its roof has their colour, and a large one of them stands over the door.</summary>
public sealed class Storehouse : Component
{
    public const float Width = 5.6f, Platform = 2.7f;

    /// <summary>Seen from the middle of its front: where a cart is loaded, where the next one waits, and where the bar hangs meanwhile.</summary>
    public static readonly Vector3 LoadingPlace = new(0, 0, -4.3f);

    private static readonly Vector3 OverSheet = new(5, 0, -5);

    private const float LookSeconds = 0.5f, Deck = 0.5f, Eaves = 2.1f, Ridge = 3.9f, Half = 2.6f, Depth = 3;

    private static readonly Dictionary<Goods, Shape> Barns = Goods.All.ToDictionary(goods => goods, goods => new Shape(mesh => Barn(mesh, goods.Colour)));

    private static readonly Shape
        Closed = new(static mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.52f, Deck, -0.06f), new(1, 1.72f, 0.1f), Palette.LightWood, 0.02f);
                mesh.Put(new(side * 0.52f, Deck + 0.86f, -0.13f), () => mesh.Box(new(0, -0.92f, 0), new(0.12f, 1.84f, 0.05f), Palette.Cloth, 0.01f),
                    roll: side * 28);
                foreach (float y in (float[])[0.04f, 1.56f]) mesh.Box(new(side * 0.52f, Deck + y, -0.13f), new(0.98f, 0.12f, 0.05f), Palette.Cloth, 0.01f);
            }
            mesh.Box(new(0, Deck + 0.62f, -0.2f), new(0.4f, 0.34f, 0.12f), Palette.Gold, 0.06f);
            mesh.Put(new(0, Deck + 1, -0.2f), () => mesh.Lathe(Vector3.Zero, [(0.1f, -0.03f), (0.15f, 0), (0.1f, 0.03f)], Palette.Iron, 10), pitch: 90);
        }),
        Open = new(static mesh =>
        {
            mesh.Box(new(0, Deck, -0.03f), new(2.06f, 1.74f, 0.05f), 0x4A3028, 0.01f);
            mesh.Ball(new(0, Deck + 1.4f, -0.1f), 0.13f, Palette.LampGlass, 1, 8);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 1.52f, Deck, -0.08f), new(0.98f, 1.72f, 0.09f), Palette.LightWood, 0.02f);
                foreach (float y in (float[])[0.04f, 0.8f, 1.56f])
                    mesh.Box(new(side * 1.52f, Deck + y, -0.14f), new(0.96f, 0.12f, 0.05f), Palette.Cloth, 0.01f);
            }
        });

    private readonly Scenery closed = new(Closed), open = new(Open) { Active = false };

    private readonly int warehouse;
    private EventWarehouse? stock;

    public Storehouse(Goods goods)
    {
        warehouse = goods.Barn;
        Children =
        [
            new Scenery(Barns[goods]), closed, open,
            new Scenery(goods.Piece) { At = new(0, Eaves + 0.52f, -0.42f), Node = { Scale = 1.5f } },
            Pile = new GoodsPile(goods, (int)(4.6f / goods.Room.X), 2, layers: goods.Room.Y < 0.3f ? 5 : 3) { At = new(0, Deck, -1.5f), Fill = 0 },
            new BuildingTag(warehouse) { Solid = new(Width, Ridge, Depth + Platform), cameraList = [new(1, orthoSize: 15, Offset: OverSheet)] },
        ];
    }

    /// <summary>What waits for the next cart.</summary>
    public GoodsPile Pile { get; }

    protected override void OnStart() => Every(LookSeconds, Look);

    private void Look()
    {
        stock ??= EventWarehouseMgr.Instance.GetWarehouse(warehouse);
        if (stock is not { IsUnlock: true }) return;
        (closed.Active, open.Active) = (false, true);
        Pile.Fill = stock.Fill;
    }

    private static void Barn(MeshBuilder mesh, Colour colour)
    {
        Colour plank = 0xD9A468;
        float slope = MathF.Atan2(Ridge - Eaves, Half + 0.2f), length = MathF.Sqrt((Ridge - Eaves) * (Ridge - Eaves) + (Half + 0.3f) * (Half + 0.3f));
        for (int i = 0; i < 13; i++)
        {
            float x = (i - 6) * 0.4f, top = Eaves + (Ridge - Eaves) * (1 - MathF.Abs(x) / Half);
            mesh.Box(new(x, -0.1f, 0.12f), new(0.39f, top, 0.24f), plank.Lighter(i % 2 == 0 ? 1 : 0.94f), 0.02f);
        }
        mesh.Box(new(0, -0.1f, Depth / 2 + 0.1f), new(2 * Half - 0.1f, Eaves, Depth - 0.2f), plank.Lighter(0.92f), 0.04f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * (Half + 0.2f) / 2, (Ridge + Eaves) / 2 + 0.06f, Depth / 2 - 0.1f), () =>
            {
                for (int i = 0; i < 6; i++) // shingles
                    mesh.Box(new(0, 0.012f * (i % 2), i * 0.6f - 1.5f), new(length, 0.15f, 0.59f), colour.Lighter(i % 2 == 0 ? 1.04f : 0.95f), 0.03f);
                mesh.Box(new(0, -0.06f, -1.86f), new(length, 0.24f, 0.12f), Palette.Cloth, 0.03f);
            }, roll: -side * float.RadiansToDegrees(slope));
            for (int i = 1; i < 7; i++) // a light for each shingle
                mesh.Bud(new(side * (Half + 0.2f) * i / 6.5f, Ridge - 0.1f - (Ridge - Eaves) * i / 6.5f, -0.62f), 0.085f, Palette.LampGlass);
            mesh.Box(new(side * (Half - 0.08f), -0.1f, -0.02f), new(0.2f, Eaves, 0.2f), Palette.Cloth, 0.03f);
            mesh.Box(new(side * 1.12f, Deck, -0.02f), new(0.14f, 1.86f, 0.16f), Palette.Cloth, 0.02f);
        }
        mesh.Box(new(0, Ridge + 0.08f, Depth / 2 - 0.1f), new(0.3f, 0.14f, Depth + 0.84f), Palette.Cloth, 0.04f);
        mesh.Box(new(0, Deck + 1.78f, -0.02f), new(2.4f, 0.14f, 0.18f), Palette.Cloth, 0.02f);
        mesh.Box(new(0, Eaves + 0.42f, -0.42f), new(1.1f, 0.1f, 0.8f), Palette.Cloth, 0.02f); // what the large one stands on
        // The platform.
        for (int i = 0; i < 13; i++)
            mesh.Box(new((i - 6) * 0.43f, Deck - 0.12f, -Platform / 2), new(0.42f, 0.12f, Platform), Palette.LightWood.Lighter(i % 2 == 0 ? 1.08f : 1), 0.02f);
        mesh.Box(new(0, -0.12f, -Platform / 2 - 0.04f), new(5.4f, Deck, Platform - 0.24f), Palette.Wood.Lighter(0.85f), 0.03f);
        for (int i = 0; i < 5; i++) mesh.Box(new((i - 2) * 1.32f, -0.12f, -Platform + 0.1f), new(0.18f, Deck, 0.16f), colour, 0.03f);
    }
}
