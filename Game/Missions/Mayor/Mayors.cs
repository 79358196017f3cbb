namespace Game;

/// <summary>What the mayors look like: one in a wig, one in furs, and one whose hat is no longer new.</summary>
public static class Mayors
{
    private static readonly Look
        Bellamy = new(Heads.Head(0xE8E2D8, Heads.Wig, Heads.Monocle), Clothes.Court(0x2F5D8C, Palette.Gold)),
        Winifred = new(Heads.Head(0xB9B2AC, Heads.Bun, Heads.Glasses), Clothes.Noble(0x7B2D4E, Colour.White)),
        Cornelius = new(Heads.Head(0xA84A2A, Heads.Short, Heads.Moustache, Heads.TopHat), Clothes.Court(0x5B3A7E, 0xF08A4B));

    public static Showcase Of(int world) => new(new Figure(Motions.Find("Talk1"))
    {
        Limbs = (world switch
        {
            Worlds.Snow => Winifred,
            Worlds.Ember => Cornelius,
            _ => Bellamy,
        }).Dress(Outfit.Everyday),
    }, height: 1.15f, size: 0.95f);
}
