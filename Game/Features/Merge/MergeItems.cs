namespace Game;

/// <summary>What grows on the merge boards, chain by chain from the smallest to the grandest. A stranger has to tell all levels apart at the size of a
/// thumb.</summary>
public static partial class MergeItems
{
    private static readonly Colour Scarlet = 0xE2483C, Yolk = 0xFFC93C, Ivory = 0xFFF6E2, Leafy = 0x6FB45A, Grain = 0xF5BE3E, Sack = 0xD9B07A,
        Copper = 0xE0844F,
        Dough = 0xC98443, Icing = 0xFFFBF2, Snow = 0xF6FAFE, Needles = 0x3F8A5B, Flame = new Colour(0xFF, 0xD2, 0x4A).Shining,
        Window = new Colour(0xFF, 0xE0, 0x86).Shining;

    private static readonly Lazy<Dictionary<string, MergeItem>> Known =
        new(() => ((MergeItem[])[.. Beer, .. Pumpkin, .. Apples, .. Mushrooms, .. Gifts, .. Lights, .. Snows, .. Nuts]).ToDictionary(item => item.Key));

    /// <summary>The thing that tables call by that key.</summary>
    public static MergeItem? Find(string key) => Known.Value.GetValueOrDefault(key);

    private static void Bow(MeshBuilder mesh, Vector3 at, float size, Colour colour, float yaw = 0) => mesh.Put(at, () =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * 0.2f, 0.08f, 0), () => mesh.Ball(Vector3.Zero, 0.2f, colour, 0.62f, 10), roll: side * 24, size: new(1, 1, 0.6f));
            mesh.Put(new(side * 0.14f, -0.16f, 0), () => mesh.Box(new(0, -0.14f, 0), new(0.12f, 0.3f, 0.06f), colour.Lighter(0.9f), 0.02f), roll: side * 26);
        }
        mesh.Ball(new(0, 0.03f, 0.06f), 0.1f, colour.Lighter(1.1f), 1, 8);
    }, yaw: yaw, size: new(size));

    private static void Leaf(MeshBuilder mesh, Vector3 at, float size, float yaw, float roll = 0, Colour? colour = null) => mesh.Put(at, () =>
        mesh.Put(new(0.5f, 0, 0), () => mesh.Ball(Vector3.Zero, 0.5f, colour ?? Leafy, 0.24f, 10), size: new(1, 1, 0.6f)), yaw: yaw, roll: roll,
            size: new(size));

    private static void Candle(MeshBuilder mesh, Vector3 foot, float radius, float height, Colour wax)
    {
        mesh.Lathe(foot, [(radius, 0), (radius, height), (0.7f * radius, height + 0.2f * radius), (0, height + 0.1f * radius)], wax, 12);
        mesh.Lathe(foot + new Vector3(0, height + 0.1f * radius, 0),
            [(0, 0), (0.62f * radius, 0.5f * radius), (0.7f * radius, 1.1f * radius), (0.34f * radius, 2 * radius), (0, 2.9f * radius)], Flame, 9);
    }

    private static void Ear(MeshBuilder mesh, float size) => mesh.Put(Vector3.Zero, () =>
    {
        mesh.Box(new(0, -1, 0), new(0.09f, 1.1f, 0.07f), 0xC9962E, 0.02f);
        for (int i = 0; i < 4; i++)
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * 0.13f, 0.06f + 0.21f * i, 0.02f), () => mesh.Ball(Vector3.Zero, 0.12f, Grain.Lighter(side > 0 ? 1 : 0.9f), 1.55f, 9),
                    roll: side * -30);
        mesh.Ball(new(0, 0.98f, 0), 0.12f, Grain, 1.7f, 9);
    }, size: new(size));

    internal static void Gourd(MeshBuilder mesh, Vector3 foot, float radius, float tall = 0.8f, Colour? colour = null)
    {
        var skin = colour ?? 0xF28A2E;
        for (int i = 0; i < 10; i++)
            mesh.Put(foot + new Vector3(0, radius * tall, 0), () =>
                mesh.Put(new(0, 0, 0.5f * radius), () => mesh.Ball(Vector3.Zero, 0.54f * radius, skin.Lighter(i % 2 == 0 ? 1 : 0.93f), tall / 0.54f, 10),
                    size: new(0.8f, 1, 1)), yaw: 36 * i);
        mesh.Put(foot + new Vector3(0, radius * tall * 1.8f, 0), () =>
            mesh.Lathe(Vector3.Zero, [(0.2f * radius, 0), (0.11f * radius, 0.22f * radius), (0.15f * radius, 0.42f * radius), (0, 0.42f * radius)],
                Palette.Green, 8), roll: 14);
    }
}
