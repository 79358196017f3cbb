namespace Game;

// Paper, linen, silk, velvet and brocade, each for a better kind of cards.
public static partial class Furniture
{
    private const float Neck = 0.3f, NeckHeight = 0.86f;

    private static readonly (Colour Cloth, Colour Trim, Colour Cord)[] BagColours =
        [(0xD3A46C, 0xB98450, 0xE2483C), (0xF3E6CC, 0xE2483C, 0xE2483C), (0x4A9BD8, 0xEAF4FA, 0xEAF4FA), (0x8355BF, 0xFFC93C, 0xFFC93C),
            (0xFFC23A, 0xE2483C, 0xE2483C)];

    /// <summary>The bag, its cord, the flaps of its neck and the cards in it.</summary>
    public static Limb[] CardBag(int stars) =>
    [
        new(null),
        new(new Shape(mesh => Sack(mesh, stars)), default, 0),
        new(new Shape(mesh => Tie(mesh, stars)), new(0, NeckHeight, 0), 0),
        .. Enumerable.Range(0, Motions.Flaps).SelectMany(i => (Limb[])
        [
            new(null, new(0, NeckHeight, 0), 1),
            new(new Shape(mesh => Flap(mesh, stars, i)), new(0, 0, Neck - 0.03f), 3 + 2 * i),
        ]),
        .. Enumerable.Range(0, Math.Min(2 + stars, 5)).Select(i => new Limb(new Shape(mesh => PictureCard(mesh, i + stars)), new(0, NeckHeight + 0.12f, 0), 0)),
    ];

    private static void Sack(MeshBuilder mesh, int stars)
    {
        var (cloth, trim, _) = BagColours[stars - 1];
        float wide = 0.5f + 0.03f * stars;
        if (stars == 1) // a bag from the grocer's
            mesh.Put(Vector3.Zero, () =>
            {
                mesh.Lathe(Vector3.Zero, [(0, 0), (0.7f, 0), (0.7f, 0.55f), (0.46f, NeckHeight), (0.3f, NeckHeight)], cloth, 4, smooth: false);
                mesh.Lathe(new(0, 0.1f, 0), [(0.71f, 0), (0.71f, 0.09f)], trim, 4, smooth: false);
            }, yaw: 45, size: new(1, 1, 0.8f));
        else
        {
            mesh.Lathe(Vector3.Zero,
                [(0, 0), (wide * 0.72f, 0), (wide * 0.98f, 0.14f), (wide * 1.04f, 0.32f), (wide * 0.9f, 0.56f), (wide * 0.6f, 0.76f), (Neck, NeckHeight),
                    (Neck - 0.1f, NeckHeight)], cloth, 20);
            mesh.Lathe(new(0, 0.05f, 0), [(wide * 0.84f, 0), (wide * 0.96f, 0.05f), (wide * 1.01f, 0.12f)], trim, 20);
        }
        float front = stars == 1 ? 0.44f : wide * 1.02f;
        for (int i = 0; i < stars; i++)
        {
            float aside = i - (stars - 1) / 2f;
            mesh.Put(new(0, 0.36f - 0.025f * aside * aside, 0), () =>
                mesh.Star(new(0, 0, front), stars == 1 ? 0.17f : 0.13f, stars == 5 ? 0xE2483C : 0xFFC93C), yaw: stars == 1 ? 0 : 28 * aside);
        }
        if (stars == 5)
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 3; i++)
                    mesh.Put(new(side * (0.62f + 0.13f * i), 0.5f + 0.07f * i, -0.06f), () =>
                        mesh.Box(new(0, -0.14f, 0), new(0.16f, 0.5f - 0.09f * i, 0.07f), Colour.White, 0.05f), roll: side * -(18 + 14 * i));
        if (stars == 4)
            for (int i = 0; i < 10; i++) mesh.Put(new(0, 0.62f, 0), () => mesh.Ball(new(0, 0, wide * 0.84f), 0.035f, trim, 1, 6), yaw: 36 * i);
    }

    private static void Tie(MeshBuilder mesh, int stars)
    {
        var cord = BagColours[stars - 1].Cord;
        if (stars == 1) // a peg from the line
        {
            foreach (int side in (int[])[-1, 1]) mesh.Put(new(0.02f, 0.02f, Neck + 0.02f), () =>
                mesh.Box(new(side * 0.035f, -0.14f, 0), new(0.055f, 0.34f, 0.09f), 0xF4D9A8, 0.015f), roll: 20 + side * 4);
            mesh.Ball(new(0.02f, 0.04f, Neck + 0.05f), 0.04f, 0x59606E, 1, 7);
            return;
        }
        mesh.Lathe(new(0, -0.04f, 0), [(Neck - 0.02f, 0), (Neck + 0.05f, 0.03f), (Neck + 0.05f, 0.07f), (Neck - 0.02f, 0.1f)], cord, 16);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * 0.13f, 0.04f, Neck + 0.05f), () => mesh.Ball(Vector3.Zero, 0.12f, cord, 0.7f, 9), roll: side * 24, size: new(1.15f, 1, 0.5f));
            mesh.Put(new(side * 0.08f, -0.2f, Neck + 0.07f), () => mesh.Box(Vector3.Zero, new(0.06f, 0.2f, 0.035f), cord.Lighter(0.92f), 0.012f),
                roll: side * 16);
            if (stars > 2) mesh.Ball(new(side * 0.12f, -0.22f, Neck + 0.08f), 0.055f, stars == 5 ? 0xFFF6E2 : 0xFFC93C, 1.3f, 7);
        }
        mesh.Ball(new(0, 0.02f, Neck + 0.07f), 0.06f, cord.Lighter(0.9f), 1, 8);
    }

    // A leaf of cloth that stands up from the neck, wider above.
    private static void Flap(MeshBuilder mesh, int stars, int index)
    {
        var (cloth, trim, _) = BagColours[stars - 1];
        mesh.Put(Vector3.Zero, () =>
        {
            mesh.Box(new(0, -0.02f, 0), new(0.3f, 0.2f, 0.05f), cloth.Lighter(index % 2 == 0 ? 1 : 0.93f), 0.02f);
            mesh.Box(new(0, 0.14f, 0), new(0.37f, 0.13f, 0.055f), cloth.Lighter(index % 2 == 0 ? 1.04f : 0.96f), 0.025f);
            mesh.Box(new(0, 0.25f, 0), new(0.38f, 0.045f, 0.06f), trim, 0.02f);
        }, pitch: 10);
    }

    // A cream card with a picture of some colour, as they lie in the album.
    private static void PictureCard(MeshBuilder mesh, int look) => mesh.Put(Vector3.Zero, () =>
    {
        Colour[] skies = [0x9AD3EE, 0xFFD98A, 0xF7B6C4, 0xB7DFA0, 0xCDB5EA], things = [0xE2483C, 0x3F7D6B, 0x8355BF, 0xF2A52B, 0x3B8FD0];
        mesh.Box(new(0, -0.3f, 0), new(0.44f, 0.6f, 0.035f), look % 5 == 4 ? 0xFFC93C : 0xFFF6E2, 0.015f);
        mesh.Box(new(0, -0.18f, 0.016f), new(0.35f, 0.42f, 0.015f), skies[look % 5], 0.006f);
        mesh.Ball(new(0.02f, -0.02f, 0.02f), 0.09f, things[(look + 1) % 5], 1, 9);
        mesh.Box(new(0, -0.18f, 0.022f), new(0.35f, 0.11f, 0.015f), 0x8CBB62, 0.004f);
        mesh.Star(new(0, -0.235f, 0.02f), 0.04f, 0xF2A52B);
    }, size: new(1.25f, 1.25f, 1));
}
