namespace Game;

/// <summary>Everything that can be found in the grass, in the order of the shelves: what one wears, what one carries, and what makes one wonder.</summary>
public static partial class Relics
{
    private static readonly Colour Scarlet = 0xE2483C, Yolk = 0xFFC93C, Silver = 0xDCE5EC, Steel = 0xA9B6C4, Ivory = 0xFFF6E2, Glass = 0xBFE9F7,
        Sky = 0x3B9FE0, Rose = 0xF59AC4;

    public static IReadOnlyList<Relic> All => field ??= [.. Worn, .. Carried, .. Odd];

    public static Relic Find(string key) => All.First(relic => relic.Key == key);

    private static void Heart(MeshBuilder mesh, Vector3 middle, float size, Colour colour) => mesh.Put(middle, () =>
    {
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(side * 0.17f, 0.02f, 0), () => mesh.Ball(Vector3.Zero, 0.27f, colour, 1.62f, 14), roll: side * -40, size: new(1, 1, 0.5f));
    }, size: new(size));
}
