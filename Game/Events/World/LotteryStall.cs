namespace Game;

/// <summary>
/// Three discs as high as a nun, a lever, and a roof that promises a lot. Like the houses it looks back. A tap on it leads to the real discs.
/// </summary>
public sealed class LotteryStall : Component, ITappable
{
    private const int Discs = 3, Symbols = 8;
    private const float DiscRadius = 0.95f, DiscHeight = 1.75f, Apart = 0.92f;

    private static readonly Colour Bulb = new Colour(0xFF, 0xE2, 0x8A).Shining;

    private static readonly Shape
        Booth = new(static mesh =>
        {
            mesh.Lathe(new(0, -0.1f, 0.1f), [(3, 0), (2.95f, 0.16f), (0, 0.17f)], Palette.LightWood, 8, smooth: false);
            mesh.Box(new(0, 0.05f, 0.3f), new(3.9f, 0.86f, 1.9f), Palette.Red, 0.1f);
            mesh.Box(new(0, 0.88f, 0.3f), new(4.1f, 0.12f, 2.1f), Palette.Gold, 0.04f);
            mesh.Box(new(0, 0.95f, 1.12f), new(3.7f, 2, 0.3f), 0x8C2F45, 0.06f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 1.72f, 0.95f, 0.3f), new(0.42f, 2.02f, 1.7f), Palette.Red, 0.08f);
                mesh.Box(new(side * 0.46f, 0.95f, 0.5f), new(0.14f, 1.9f, 1.2f), Palette.Gold, 0.04f);
                for (int i = 0; i < 5; i++) mesh.Ball(new(side * 1.72f, 1.2f + 0.38f * i, -0.58f), 0.1f, Bulb, 1, 8);
            }
            for (int i = 0; i < 9; i++) mesh.Ball(new(0.43f * i - 1.72f, 3.02f, -0.62f), 0.1f, Bulb, 1, 8);
            mesh.Box(new(0, 2.9f, 0.3f), new(4, 0.26f, 1.9f), Palette.Gold, 0.06f);
            mesh.Box(new(0, 1.72f, -0.74f), new(3.1f, 0.06f, 0.06f), Palette.Cloth, 0.02f); // the line that counts
            mesh.Stripes(new(0, 3.12f, 0.3f), [(2.55f, 0), (2.2f, 0.24f), (0.85f, 0.85f), (0.14f, 1.6f)], 16,
                Palette.Red, Palette.Cloth, size: new(1, 1, 0.64f));
            for (int i = 0; i < 16; i++)
                mesh.Ball(new(2.44f * MathF.Cos(i * 0.3927f), 3.1f, 0.3f + 1.56f * MathF.Sin(i * 0.3927f)), 0.24f, i % 2 == 0 ? Palette.Gold : Palette.Cloth,
                    0.8f, 8);
            mesh.Put(new(0, 5.05f, 0.3f), () => mesh.Star(Vector3.Zero, 0.55f, Bulb));
            for (int i = 0; i < 9; i++) mesh.Coin(new(0.9f + i % 3 * 0.2f, 0.98f + i / 3 * 0.05f, -0.58f + i % 2 * 0.08f), Palette.Gold);
        }),
        Disc = new(static mesh =>
        {
            // The first symbol looks ahead.
            mesh.Put(Vector3.Zero, () =>
            {
                mesh.Lathe(Vector3.Zero, [(0, -0.34f), (0.84f, -0.34f), (DiscRadius, -0.3f), (DiscRadius, 0.3f), (0.84f, 0.34f), (0, 0.34f)], Palette.Cream,
                    24);
                foreach (int side in (int[])[-1, 1])
                    mesh.Lathe(new(0, side * 0.31f, 0), [(DiscRadius, -0.04f), (DiscRadius + 0.03f, 0), (DiscRadius, 0.04f)], Palette.Gold, 24);
            }, roll: 90);
            for (int i = 0; i < Symbols; i++)
                mesh.Put(Vector3.Zero, () => mesh.Put(new(0, 0, -DiscRadius), () => Symbol(mesh, i), size: new(1, 1, 0.5f)), pitch: 360f / Symbols * i);
        }),
        Lever = new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.05f, 0), (0.05f, 1.05f)], Palette.Steel, 8);
            mesh.Ball(new(0, 1.2f, 0), 0.24f, Palette.Red, 1, 12);
        });

    public LotteryStall()
    {
        Node.Attach(new Collider(new(5, 5, 4)));
        Children =
        [
            new Scenery(Booth),
            .. Enumerable.Range(0, Discs).Select(i => new Model(Disc) { At = new((i - 1) * Apart, DiscHeight, 0.28f) }),
            new Model(Lever) { At = new(2.12f, 1.3f, -0.2f) },
        ];
    }

    public bool Tap()
    {
        LotteryMgr.Open();
        return true;
    }

    private static void Symbol(MeshBuilder mesh, int symbol)
    {
        switch (symbol % 4)
        {
            case 0:
                mesh.Ball(Vector3.Zero, 0.22f, 0xD9453A, 0.95f, 10);
                mesh.Put(new(0.1f, 0.22f, 0), () => mesh.Ball(Vector3.Zero, 0.1f, 0x7FA650, 0.5f, 7), roll: 20);
                break;
            case 1:
                mesh.Star(Vector3.Zero, 0.28f, Palette.Gold);
                break;
            case 2:
                mesh.Box(new(0.02f, 0.1f, 0), new(0.34f, 0.1f, 0.24f), Palette.Violet, 0.02f);
                mesh.Put(new(0.06f, -0.04f, 0), () => mesh.Box(new(0, -0.2f, 0), new(0.11f, 0.4f, 0.24f), Palette.Violet, 0.02f), roll: -22);
                break;
            default:
                mesh.Ball(new(0, -0.03f, 0), 0.2f, 0xF2A62B, 1.1f, 10);
                mesh.Box(new(0, 0.12f, 0), new(0.26f, 0.1f, 0.3f), Palette.Cloth, 0.03f);
                break;
        }
    }
}
