namespace Game;

/// <summary>
/// What stands beside the door of a house and makes its nuns work faster. It grows upwards: a drum, a clock, a bell, a steam whistle,
/// and a cock that never sleeps.
/// </summary>
public static class PaceMaker
{
    /// <summary>Where it stands, seen from the door of its house.</summary>
    public static readonly Vector3 Place = new(1.45f, 0, 0.35f);

    private static readonly Colour Face = new Colour(0xFF, 0xF3, 0xC8).Glimmering;

    /// <summary>From the ground up. Each of them stands on the one before.</summary>
    public static readonly Shape[] Pieces =
    [
        new(static mesh =>
        {
            mesh.Lathe(new(0, -0.1f, 0), [(0.3f, 0), (0.32f, 0.5f), (0.29f, 0.56f), (0, 0.57f)], Palette.Red, 12);
            foreach (float ring in (float[])[-0.06f, 0.36f]) mesh.Lathe(new(0, ring, 0), [(0.31f, 0), (0.35f, 0.03f), (0.31f, 0.07f)], Palette.Gold, 12);
        }),
        new(static mesh =>
        {
            mesh.Box(new(0, 0.46f, 0), new(0.5f, 0.52f, 0.4f), Palette.LightWood, 0.08f);
            mesh.Put(new(0, 0.72f, -0.19f), () => mesh.Lathe(Vector3.Zero, [(0.21f, 0), (0.21f, 0.05f), (0.17f, 0.06f), (0, 0.06f)], Face, 14), pitch: -90);
            mesh.Box(new(0, 0.71f, -0.27f), new(0.035f, 0.14f, 0.03f), Palette.Ink, 0.01f);
            mesh.Box(new(0.045f, 0.7f, -0.27f), new(0.1f, 0.035f, 0.03f), Palette.Ink, 0.01f);
        }),
        new(static mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.22f, 0.96f, 0), new(0.06f, 0.5f, 0.1f), Palette.Wood, 0.02f);
            mesh.Box(new(0, 1.43f, 0), new(0.56f, 0.08f, 0.22f), Palette.Wood, 0.02f);
            mesh.Lathe(new(0, 1.06f, 0), [(0.19f, 0), (0.15f, 0.08f), (0.11f, 0.24f), (0, 0.3f)], Palette.Gold, 12);
            mesh.Ball(new(0, 1.05f, 0), 0.05f, Palette.Iron, 1, 7);
        }),
        new(static mesh =>
        {
            mesh.Lathe(new(0, 1.5f, 0), [(0.11f, 0), (0.11f, 0.34f), (0.14f, 0.36f), (0.14f, 0.44f), (0, 0.48f)], Palette.Copper, 10);
            mesh.Put(new(0.1f, 1.68f, 0), () => mesh.Lathe(Vector3.Zero, [(0.04f, 0), (0.05f, 0.18f), (0.11f, 0.3f), (0, 0.26f)],
                Palette.Copper.Lighter(1.15f), 9), roll: -65);
        }),
        new(static mesh =>
        {
            mesh.Box(new(0, 1.96f, 0), new(0.04f, 0.2f, 0.04f), Palette.Iron, 0.01f);
            mesh.Put(new(0, 2.3f, 0), () => mesh.Ball(Vector3.Zero, 0.19f, Palette.Gold, 0.85f, 10), size: new(1.2f, 1, 0.5f));
            mesh.Ball(new(-0.2f, 2.5f, 0), 0.1f, Palette.Gold, 1, 8);
            for (int i = 0; i < 3; i++)
            {
                mesh.Ball(new(0.07f * i - 0.27f, 2.62f - 0.02f * i, 0), 0.05f, Palette.Red, 1.2f, 6);
                mesh.Put(new(0.2f, 2.3f, 0), () => mesh.Box(Vector3.Zero, new(0.07f, 0.36f, 0.05f), i == 1 ? Palette.Red : Palette.Gold, 0.02f),
                    roll: -18 - 26 * i);
            }
            mesh.Put(new(-0.3f, 2.5f, 0), () => mesh.Lathe(Vector3.Zero, [(0.035f, 0), (0, 0.1f)], 0xEE8A35, 5), roll: 90);
        }),
    ];

    public static IEnumerable<Node> Show(int pieces) => Pieces[..pieces].Select(piece => new Scenery(piece).Node);
}
