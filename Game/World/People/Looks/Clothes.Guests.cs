namespace Game;

// What noble guests wear, by day and in the bath, and what the band wears.
public sealed partial class Clothes
{
    /// <summary>A robe under a long mantle with spotted fur all along its edge, and a chain.</summary>
    public static Clothes Noble(Colour cloth, Colour trim) => new(cloth, Wide, mesh =>
    {
        mesh.Lathe(new(0, 0.07f, 0), [(0.4f, 0), (0.41f, 0.03f), (0.33f, 0.38f), (0.28f, 0.74f)], cloth.Lighter(0.82f), 12, share: 0.999f);
        mesh.Lathe(new(0, 0.07f, 0), [(0.415f, 0), (0.42f, 0.03f), (0.345f, 0.38f), (0.295f, 0.72f)], Colour.White, 6, share: 0.2f);
        mesh.Lathe(new(0, 0.07f, 0), [(0.425f, 0), (0.43f, 0.03f), (0.355f, 0.38f), (0.305f, 0.7f)], cloth.Lighter(1.3f), 5, share: 0.12f);
        for (int i = 0; i < 4; i++) mesh.Ball(new(0, 0.17f + 0.11f * i, 0.4f - 0.022f * i), 0.03f, trim, 1, 6);
        Ring(mesh, 0.06f, 0.425f, 0.08f, Colour.White);
        mesh.Lathe(new(0, 0.64f, 0), [(0.32f, 0), (0.33f, 0.04f), (0.29f, 0.12f), (0.2f, 0.23f), (0.12f, 0.25f)], Colour.White);
        for (int i = 0; i < 9; i++) Spot(mesh, 40 * i + 20, 0.335f, 0.69f);
        foreach (int side in (int[])[-2, -1, 0, 1, 2]) mesh.Ball(new(side * 0.08f, 0.63f - 0.02f * (2 - Math.Abs(side)), 0.32f), 0.028f, Palette.Gold, 1, 6);
    }, shoe: Palette.Gold);

    /// <summary>A skirt as wide as a bell, with swags and a bow.</summary>
    public static Clothes Gown(Colour cloth, Colour trim) => new(cloth, Wide, mesh =>
    {
        mesh.Lathe(new(0, 0.05f, 0), [(0.5f, 0), (0.52f, 0.05f), (0.49f, 0.2f), (0.38f, 0.36f), (0.24f, 0.47f)], cloth, 20);
        Ring(mesh, 0.04f, 0.53f, 0.07f, trim);
        for (int i = 0; i < 10; i++) // swags
        {
            float angle = i * MathF.Tau / 10;
            var way = new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle));
            mesh.Ball(0.45f * way + new Vector3(0, 0.3f, 0), 0.09f, trim, 0.7f, 7);
            mesh.Ball(0.48f * way + new Vector3(0, 0.22f, 0), 0.035f, Palette.Gold, 1, 5);
        }
        Ring(mesh, 0.5f, 0.255f, 0.06f, trim);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.09f, 0.55f, -0.27f), 0.09f, trim, 0.8f, 7);
        mesh.Lathe(new(0, 0.78f, 0), [(0.23f, 0), (0.26f, 0.04f), (0.13f, 0.08f)], Colour.White, 12); // lace
        for (int i = -2; i <= 2; i++) mesh.Ball(new(0.055f * i, 0.78f + 0.008f * i * i, 0.24f), 0.022f, Colour.White, 1, 5);
    }, shoe: trim);

    /// <summary>A coat with tails over white breeches, a sash, and gold on the shoulders.</summary>
    public static Clothes Court(Colour cloth, Colour sash) => new(Palette.Cloth, Slim, mesh =>
    {
        mesh.Box(new(0, 0.08f, 0.24f), new(0.025f, 0.34f, 0.04f), Palette.Cloth.Lighter(0.72f), 0.005f);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.13f, 0.17f, 0.235f), 0.025f, Palette.Gold, 1, 5);
        mesh.Lathe(new(0, 0.4f, 0), [(0.3f, 0), (0.285f, 0.12f), (0.26f, 0.42f), (0.17f, 0.55f), (0, 0.57f)], cloth);
        mesh.Put(Vector3.Zero, () => mesh.Lathe(new(0, 0.12f, 0), [(0.36f, 0), (0.3f, 0.3f)], cloth.Lighter(0.9f), 8, share: 0.42f), yaw: 180);
        mesh.Put(new(0, 0.6f, 0), () => mesh.Lathe(Vector3.Zero, [(0.292f, -0.045f), (0.3f, 0), (0.292f, 0.045f)], sash, 16), roll: 34, size: new(1.08f, 1, 1));
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.22f, 0.83f, 0), 0.09f, Palette.Gold, 0.6f, 8);
            for (int i = 0; i < 3; i++) mesh.Ball(new(side * 0.07f, 0.46f + 0.09f * i, 0.285f), 0.02f, Palette.Gold, 1, 5);
        }
        mesh.Ball(new(0, 0.82f, 0.18f), 0.08f, Colour.White, 0.8f, 7);
        mesh.Ball(new(0, 0.74f, 0.22f), 0.06f, Colour.White, 0.9f, 7);
        Ring(mesh, 0.39f, 0.305f, 0.04f, Palette.Gold);
    }, sleeve: cloth, shoe: 0x3A3440);

    /// <summary>Thick towelling with a coat of arms on it, slippers, and a towel round the head. A crown goes on top.</summary>
    public static Clothes Bathrobe(Colour cloth, bool isCrowned) => new(cloth, Wide - 0.02f, mesh =>
    {
        Ring(mesh, 0.07f, 0.355f, 0.1f, Colour.White);
        mesh.Lathe(new(0, 0.08f, 0), [(0.35f, 0), (0.31f, 0.35f), (0.265f, 0.72f)], Colour.White, 3, share: 0.055f);
        Ring(mesh, 0.44f, 0.315f, 0.08f, cloth.Lighter(0.8f));
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.055f, 0.48f, 0.31f), 0.045f, cloth.Lighter(0.8f), 0.8f, 7);
            mesh.Box(new(side * 0.04f, 0.3f, 0.32f), new(0.05f, 0.17f, 0.04f), cloth.Lighter(0.8f), 0.015f);
        }
        mesh.Lathe(new(0, 0.72f, 0), [(0.24f, 0), (0.285f, 0.05f), (0.26f, 0.13f), (0.14f, 0.17f)], Colour.White);
    }, shoe: cloth.Lighter(0.86f))
    {
        Hat = new(mesh => Heads.Towel(mesh, cloth, isCrowned)),
    };

    /// <summary>What one wears on a stage: flared, with a star and a golden belt.</summary>
    public static Clothes Glamour(Colour cloth, Colour glitter) => new(cloth, Slim, mesh =>
    {
        mesh.Lathe(new(0, 0.08f, 0), [(0.34f, 0), (0.35f, 0.02f), (0.275f, 0.2f)], glitter, 12);
        Ring(mesh, 0.76f, 0.235f, 0.07f, glitter);
        Ring(mesh, 0.46f, 0.285f, 0.07f, Palette.Gold);
        mesh.Star(new(0, 0.64f, 0.27f), 0.11f, Palette.Gold);
    }, sleeve: cloth, shoe: glitter);

    private static void Spot(MeshBuilder mesh, float degrees, float radius, float height) =>
        mesh.Ball(Vector3.Transform(new(0, height, radius - 0.01f), Turns.FromYaw(degrees)), 0.022f, Palette.Ink, 1, 5);
}
