namespace Game;

/// <summary>People whom the player knows one by one. Each number always looks the same.</summary>
public static class Notables
{
    private const int Sorts = 24;

    private static readonly Colour[]
        Velvets = [0x7B2D4E, 0x2F5D8C, 0x3F7D6B, 0x5B3A7E, 0xA8442F],
        Silks = [0xF4A9B8, 0x9FCDEB, 0xB5DDB0, 0xD5BDEB, 0xF8D38A],
        Hairs = [0x6B3F22, 0xB9B2AC, 0xA84A2A, 0x2F2A33, 0xD9A441, 0x8A4B2D, 0x6B3F22];

    private static readonly Action<MeshBuilder, Colour>[] Cuts = [Heads.Long, Heads.Short, Heads.Curls, Heads.Bun, Heads.Plaits, Heads.Bald];

    /// <summary>Noble guests: ladies in gowns, lords in court dress and crowned heads in mantles take turns.</summary>
    public static readonly Look[] Guests = [.. Enumerable.Range(0, Sorts).Select(Guest)];

    /// <summary>The band: singer, two guitars, drums, organ and saxophone.</summary>
    public static readonly Look[] Band =
    [
        new(Heads.Head(0xF08AB8, Heads.Quiff, Heads.StarGlasses(Palette.Gold)), Clothes.Glamour(Colour.White, Palette.Velvet)),
        new(Heads.Head(0x2F2A33, Heads.Long, Heads.Band(Palette.Red)), Clothes.Glamour(0xE25B6A, Palette.Gold)),
        new(Heads.Head(0xD9A441, Heads.Plaits, Heads.StarGlasses(0x5FB3E0)), Clothes.Glamour(0x4F8FD0, Colour.White)),
        new(Heads.Head(0xA84A2A, Heads.Afro), Clothes.Glamour(0xF2B93B, 0x7B6BC4)),
        new(Heads.Head(0xB9B2AC, Heads.Bald, Heads.Beard, Heads.Glasses), Clothes.Glamour(0x6A4C93, Palette.Gold)),
        new(Heads.Head(0x6B3F22, Heads.Moustache, Heads.Short, Heads.TopHat), Clothes.Glamour(0x3F9B8A, Palette.Gold)),
    ];

    private static Look Guest(int i)
    {
        Colour velvet = Velvets[i % 5], hair = Hairs[i % 7];
        var cut = Cuts[i % 6];
        bool isCrowned = i % 3 == 0;
        var (head, day) = (i % 3) switch
        {
            0 => (Heads.Head(hair, cut, Heads.Crown), Clothes.Noble(velvet, Palette.Gold)),
            1 => (i % 2 == 0 ? Heads.Head(hair, Heads.Wig) : Heads.Head(hair, Heads.Long, Heads.Feathered(velvet, Silks[(i + 2) % 5])),
                Clothes.Gown(Silks[i % 5], velvet)),
            _ => (Heads.Head(hair, Heads.Short, Heads.Moustache, Heads.Monocle, i % 2 == 0 ? Heads.TopHat : Heads.Feathered(velvet, Palette.Cloth)),
                Clothes.Court(velvet, Silks[(i + 1) % 5])),
        };
        return new(head, day)
        {
            Bath = Clothes.Bathrobe(Silks[i % 5], isCrowned),
            Bare = i % 3 == 2 ? Heads.Head(hair, Heads.Moustache) : Heads.Head(hair),
        };
    }
}
