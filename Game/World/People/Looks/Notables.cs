namespace Game;

/// <summary>People whom the player knows one by one. Each number always looks the same.</summary>
public static class Notables
{
    private const int Sorts = 24;

    private static readonly Colour[]
        Velvets = [0x7B2D4E, 0x2F5D8C, 0x3F7D6B, 0x5B3A7E, 0xA8442F],
        Suits = [0x3E4C6B, 0x6B3E3E, 0x3F6650, 0x5C4A78, 0x8A6A3C],
        Hairs = [0x6B3F22, 0xB9B2AC, 0xA84A2A, 0x2F2A33, 0xD9A441, 0x8A4B2D, 0x6B3F22];

    private static readonly Action<MeshBuilder, Colour>[] Cuts = [Heads.Long, Heads.Short, Heads.Curls, Heads.Bun, Heads.Plaits, Heads.Bald];

    /// <summary>Noble guests.</summary>
    public static readonly Look[] Guests = [.. Enumerable.Range(0, Sorts).Select(i => new Look(
        Heads.Head(Hairs[i % 7], Cuts[i % 6], i % 2 == 0 ? Heads.Crown : Heads.Feathered(Velvets[i % 5], i % 3 == 0 ? Palette.Red : Palette.Cloth)),
        Clothes.Noble(Velvets[i % 5], i % 4 == 1 ? Palette.Cloth : Palette.Gold)) { Bath = Clothes.Bathrobe(0xBFE0E8) })];

    /// <summary>Directors.</summary>
    public static readonly Look[] Directors = [.. Enumerable.Range(0, Sorts).Select(i => new Look(
        Heads.Head(Hairs[(i + 3) % 7], Cuts[(i + 1) % 6],
            (i % 4) switch { 0 => Heads.Glasses, 1 => Heads.TopHat, 2 => Heads.Beard, _ => Heads.Band(Palette.Gold) }),
        Clothes.Suit(Suits[i % 5], Velvets[(i + 2) % 5])))];
}
