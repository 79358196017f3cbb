namespace Game;

/// <summary>What people carry in both arms, one piece beside the other.</summary>
public static class Carried
{
    private static readonly Vector3 Arms = new(0, 0.52f, 0.42f);

    private static readonly Shape Bowl = new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.05f, 0), (0.11f, 0.07f), (0.12f, 0.09f), (0.1f, 0.09f)], Palette.Cloth, 10);
        mesh.Lathe(new(0, 0.075f, 0), [(0.1f, 0), (0, 0.01f)], 0xE08A3C, 10);
    });

    private static readonly Shape Wheat = new(mesh => Props.Sheaf(mesh, new(0, 0.12f, 0)));

    /// <summary>What a smith begins with.</summary>
    public static readonly Shape IronBar = new(mesh => mesh.Box(Vector3.Zero, new(0.56f, 0.12f, 0.16f), Palette.Steel.Lighter(0.85f), 0.03f));

    /// <summary>What hangs on the visitors of the dark world: three pieces when they come, one more each time they are cleansed.</summary>
    public static readonly Piece[] Devilish =
    [
        new(BodyType.LeftFoot, mesh => mesh.Lathe(new(0, 0.1f, -0.02f), [(0.12f, 0), (0.13f, 0.05f), (0.11f, 0.08f)], Palette.Iron, 10)),
        new(BodyType.RightHand, mesh => mesh.Lathe(new(0, 0.04f, 0), [(0.1f, 0), (0.11f, 0.05f), (0.09f, 0.07f)], Palette.Iron, 10)),
        new(BodyType.Body, mesh => mesh.Ball(new(0, 0.66f, 0.25f), 0.06f, 0xE2452F, 1, 8)),
        new(BodyType.Head, mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Lathe(new(side * 0.2f, 0.52f, 0.05f), [(0.075f, 0), (0.05f, 0.12f), (0, 0.24f)], 0xB5342A, 8);
        }),
        new(BodyType.Body, mesh =>
        {
            for (int i = 0; i < 6; i++) mesh.Ball(new(0.03f * i, 0.22f + i * i * 0.018f, -0.28f - i * 0.06f), 0.045f, 0xB5342A, 1, 8);
            mesh.Ball(new(0.19f, 0.78f, -0.62f), 0.08f, 0xB5342A, 1.3f, 4);
        }),
        new(BodyType.Body, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 3; i++)
                    mesh.Box(new(side * (0.2f + i * 0.13f), 0.42f + i * 0.07f, -0.27f), new(0.14f, 0.42f - i * 0.08f, 0.04f), 0x7E2430, 0.03f);
        }),
    ];

    public static Node For(CharacterType type) => type switch
    {
        CharacterType.FarmerTransporter or CharacterType.OrderTransporter => Row(5, 0.11f, Wheat),
        CharacterType.ArsenalMaker or CharacterType.NormalTransporter or CharacterType.Winemaker => new Node("Burden") { At = Arms }, // now this, now that
        _ => Row(4, 0.2f, Bowl),
    };

    private static Node Row(int count, float apart, Shape shape) => new("Burden")
    {
        At = Arms,
        Children = [.. Enumerable.Range(0, count).Select(i => Hidden(shape, (i - (count - 1) / 2f) * apart))],
    };

    private static Model Hidden(Shape shape, float x) => new(shape) { Active = false, At = new(x, 0, 0) };
}
