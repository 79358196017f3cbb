namespace Game;

/// <summary>What the arsenal makes and soldiers wear. Better ones have more gold on them.</summary>
public static partial class Weapons
{
    private const int BestLevel = 3;

    /// <summary>In the order of the shelves.</summary>
    public static readonly string[] Names = ["sword", "shield", "helmet", "armour", "sword2", "sword3"];

    private static readonly Piece[][] Pieces = [.. Names.Select(name => Enumerable.Range(1, BestLevel).Select(level => Forge(name, level)).ToArray())];

    /// <summary>The piece of that level or the best there is; null for a name nobody forges.</summary>
    public static Piece? Find(string name, int level) =>
        Array.IndexOf(Names, name) is >= 0 and var kind ? Pieces[kind][Math.Clamp(level, 1, BestLevel) - 1] : null;

    private static Piece Forge(string name, int level)
    {
        Colour metal = level == 1 ? 0xA9B4C2 : 0xDCE4EA, trim = level == BestLevel ? Palette.Gold : 0x8A5A38;
        return name switch
        {
            "shield" => new(BodyType.LeftHand, mesh =>
            {
                mesh.Box(new(-0.07f, -0.22f, 0), new(0.06f, 0.46f, 0.42f), metal, 0.05f);
                mesh.Box(new(-0.1f, -0.04f, 0), new(0.05f, 0.1f, 0.4f), trim, 0.02f);
                mesh.Box(new(-0.1f, -0.2f, 0), new(0.05f, 0.42f, 0.1f), trim, 0.02f);
            }),
            "sword3" => new(BodyType.LeftHand, mesh =>
            {
                // A shield as large as its soldier is brave.
                mesh.Box(new(-0.14f, -0.36f, 0), new(0.07f, 0.72f, 0.56f), metal, 0.08f);
                mesh.Box(new(-0.18f, -0.06f, 0), new(0.05f, 0.12f, 0.54f), trim, 0.02f);
                mesh.Box(new(-0.18f, -0.34f, 0), new(0.05f, 0.68f, 0.12f), trim, 0.02f);
            }),
            "helmet" => new(BodyType.Head, mesh =>
            {
                mesh.Lathe(new(0, 0.38f, -0.03f), [(0.385f, 0), (0.39f, 0.05f), (0.35f, 0.18f), (0.22f, 0.32f), (0, 0.36f)], metal);
                mesh.Lathe(new(0, 0.37f, -0.03f), [(0.39f, 0), (0.4f, 0.03f), (0.385f, 0.07f)], trim);
                mesh.Box(new(0, 0.62f, -0.05f), new(0.08f, 0.2f, 0.46f), trim, 0.03f);
            }),
            "armour" => new(BodyType.Body, mesh =>
            {
                mesh.Lathe(new(0, 0.42f, 0), [(0.3f, 0), (0.305f, 0.12f), (0.285f, 0.3f), (0.2f, 0.42f)], metal);
                mesh.Lathe(new(0, 0.4f, 0), [(0.31f, 0), (0.31f, 0.05f)], trim);
                mesh.Lathe(new(0, 0.8f, 0), [(0.2f, 0), (0, 0.01f)], Palette.Iron);
                foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.27f, 0.77f, 0), 0.12f, metal, 0.8f, 9);
                mesh.Box(new(0, 0.54f, 0.285f), new(0.05f, 0.22f, 0.04f), trim, 0.01f);
                mesh.Box(new(0, 0.64f, 0.28f), new(0.17f, 0.05f, 0.04f), trim, 0.01f);
            }),
            _ => new(BodyType.RightHand, mesh =>
            {
                float length = name == "sword2" ? 0.75f : 0.55f;
                mesh.Box(new(0, -0.025f, 0), new(0.05f, 0.05f, 0.16f), 0x6E4A30, 0.015f);
                mesh.Box(new(0, -0.09f, 0.1f), new(0.04f, 0.18f, 0.04f), trim, 0.01f);
                mesh.Box(new(0, -0.04f, 0.12f + length / 2), new(0.025f, name == "sword2" ? 0.12f : 0.08f, length), metal, 0.02f);
            }),
        };
    }
}
