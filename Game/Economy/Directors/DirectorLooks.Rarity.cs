namespace Game;

// What tells the rare ones and the epic ones from the others: a short blue mantle and a star, a long violet cloak and a crown.
public static partial class DirectorLooks
{
    private static readonly Colour Blue = 0x3B8FD0, Silver = 0xEAF4FA, Violet = 0x8355BF, Glow = new Colour(0xFF, 0xC9, 0x3C).Shining;

    private static readonly Shape
        RareStar = new(mesh => mesh.Star(Vector3.Zero, 0.24f, Glow)),
        EpicCrown = new(mesh =>
        {
            mesh.Lathe(new(0, -0.12f, 0), [(0.17f, 0), (0.2f, 0.02f), (0.2f, 0.1f), (0.17f, 0.1f)], Glow, 14);
            for (int i = 0; i < 5; i++)
                mesh.Put(new(0, -0.04f, 0), () =>
                {
                    mesh.Put(new(0, 0, 0.17f), () => mesh.Lathe(Vector3.Zero, [(0.11f, 0), (0, 0.24f)], Glow, 4, smooth: false), size: new(1, 1, 0.35f));
                    mesh.Ball(new(0, 0.25f, 0.17f), 0.04f, 0xE2574C, 1, 7);
                }, yaw: 72 * i);
        }),
        Mantle = new(mesh =>
        {
            mesh.Lathe(new(0, 0.5f, 0), [(0.37f, 0), (0.385f, 0.02f), (0.375f, 0.07f)], Silver, 18);
            mesh.Lathe(new(0, 0.55f, 0), [(0.37f, 0), (0.32f, 0.12f), (0.23f, 0.26f), (0.13f, 0.31f)], Blue, 18);
            mesh.Star(new(0, 0.72f, 0.31f), 0.09f, Palette.Gold);
        }),
        Cloak = new(mesh =>
        {
            mesh.Put(Vector3.Zero, () =>
            {
                mesh.Lathe(new(0, 0.05f, 0), [(0.6f, 0), (0.62f, 0.03f), (0.585f, 0.1f)], Palette.Gold, 18, share: 0.66f);
                mesh.Lathe(new(0, 0.13f, 0), [(0.585f, 0), (0.47f, 0.28f), (0.36f, 0.55f), (0.26f, 0.72f), (0.14f, 0.77f)], Violet, 18, share: 0.66f);
            }, yaw: 180);
            mesh.Lathe(new(0, 0.76f, 0), [(0.27f, 0), (0.3f, 0.05f), (0.24f, 0.12f), (0.14f, 0.13f)], Palette.Gold, 16);
            mesh.Ball(new(0, 0.79f, 0.28f), 0.055f, 0xE2574C, 1, 8);
        });
}
