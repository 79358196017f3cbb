namespace Game;

/// <summary>What the arsenal makes and soldiers wear. Every piece shows how good its smith is.</summary>
public static partial class Weapons
{
    /// <summary>In the order of the shelves. The last two are a great sword and a great shield.</summary>
    public static readonly string[] Names = ["sword", "shield", "helmet", "armour", "sword2", "sword3"];

    // From a smith's first work to his masterpieces: what it is made of, what trims it, and what shines on it.
    private static readonly (Colour Metal, Colour Trim, Colour? Gem)[] Skills =
    [
        (0xA9B4C2, 0x8A5A38, null),
        (0xDCE4EA, 0xB5483A, null),
        (0xDCE4EA, Palette.Gold, null),
        (0x9CC4EE, Palette.Gold, 0x3FC7A0),
        (0xFFD873, 0xFFF6E0, 0xE2453C),
    ];

    private static readonly Piece[][] Pieces = [.. Names.Select(name => Skills.Select(skill => Forge(name, skill.Metal, skill.Trim, skill.Gem)).ToArray())];

    /// <summary>The piece of that level or the best there is; null for a name nobody forges.</summary>
    public static Piece? Find(string name, int level) =>
        Array.IndexOf(Names, name) is >= 0 and var kind ? Pieces[kind][Math.Clamp(level, 1, Skills.Length) - 1] : null;

    private static Piece Forge(string name, Colour metal, Colour trim, Colour? gem) => name switch
    {
        "sword" => new(BodyType.RightHand, mesh =>
        {
            mesh.Box(new(0, -0.025f, 0), new(0.05f, 0.05f, 0.16f), Leather, 0.015f);
            mesh.Box(new(0, -0.09f, 0.1f), new(0.04f, 0.18f, 0.04f), trim, 0.01f);
            mesh.Box(new(0, -0.055f, 0.395f), new(0.03f, 0.11f, 0.55f), metal, 0.02f);
            if (gem is { } stone) mesh.Ball(new(0, 0, -0.1f), 0.045f, stone, 1, 7);
        }),
        "shield" => new(BodyType.LeftHand, mesh =>
        {
            mesh.Box(new(-0.07f, -0.22f, 0), new(0.06f, 0.46f, 0.42f), metal, 0.05f);
            mesh.Box(new(-0.1f, -0.04f, 0), new(0.05f, 0.1f, 0.4f), trim, 0.02f);
            mesh.Box(new(-0.1f, -0.2f, 0), new(0.05f, 0.42f, 0.1f), trim, 0.02f);
            if (gem is { } stone) mesh.Ball(new(-0.12f, 0.01f, 0), 0.065f, stone, 1, 8);
        }),
        "helmet" => new(BodyType.Head, mesh =>
        {
            mesh.Lathe(new(0, 0.38f, -0.03f), [(0.385f, 0), (0.39f, 0.05f), (0.35f, 0.18f), (0.22f, 0.32f), (0, 0.36f)], metal);
            mesh.Lathe(new(0, 0.37f, -0.03f), [(0.39f, 0), (0.4f, 0.03f), (0.385f, 0.07f)], trim);
            mesh.Box(new(0, 0.62f, -0.05f), new(0.08f, 0.2f, 0.46f), trim, 0.03f);
            if (gem is { } stone) mesh.Ball(new(0, 0.52f, 0.3f), 0.06f, stone, 1.2f, 8);
        }),
        "armour" => new(BodyType.Body, mesh =>
        {
            mesh.Lathe(new(0, 0.42f, 0), [(0.3f, 0), (0.305f, 0.12f), (0.285f, 0.3f), (0.2f, 0.42f)], metal);
            mesh.Lathe(new(0, 0.4f, 0), [(0.31f, 0), (0.31f, 0.05f)], trim);
            mesh.Lathe(new(0, 0.8f, 0), [(0.2f, 0), (0, 0.01f)], Palette.Iron);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.27f, 0.77f, 0), 0.12f, metal, 0.8f, 9);
            mesh.Box(new(0, 0.54f, 0.285f), new(0.05f, 0.22f, 0.04f), trim, 0.01f);
            mesh.Box(new(0, 0.64f, 0.28f), new(0.17f, 0.05f, 0.04f), trim, 0.01f);
            if (gem is { } stone) mesh.Ball(new(0, 0.665f, 0.3f), 0.045f, stone, 1, 8);
        }),
        "sword2" => new(BodyType.Body, mesh =>
        {
            mesh.Box(new(0, -0.03f, -0.04f), new(0.06f, 0.06f, 0.24f), Leather, 0.015f);
            mesh.Ball(new(0, 0, -0.18f), 0.06f, gem ?? trim, 1, 8);
            mesh.Box(new(0, -0.15f, 0.1f), new(0.06f, 0.3f, 0.06f), trim, 0.02f);
            mesh.Box(new(0, -0.1f, 0.46f), new(0.035f, 0.2f, 0.68f), metal, 0.02f);
            mesh.Box(new(0, -0.025f, 0.42f), new(0.05f, 0.05f, 0.54f), trim, 0.01f);
        }),
        _ => new(BodyType.Body, mesh =>
        {
            mesh.Put(new(-0.1f, 0, 0), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0, 0), (0.38f, 0), (0.4f, 0.03f), (0.3f, 0.09f), (0, 0.12f)], metal, 20);
                mesh.Lathe(Vector3.Zero, [(0.37f, 0), (0.42f, 0.02f), (0.4f, 0.07f), (0.34f, 0.07f)], trim, 20);
            }, roll: 90);
            foreach (float pitch in (float[])[45, -45])
                mesh.Put(new(-0.21f, 0, 0), () => mesh.Box(new(0, -0.33f, 0), new(0.05f, 0.66f, 0.1f), trim, 0.02f), pitch: pitch);
            mesh.Ball(new(-0.23f, 0, 0), 0.1f, gem ?? trim, 1, 9);
        }),
    };

    private const int Leather = 0x6E4A30;
}
