namespace Game;

/// <summary>What the customers look like, by the names that the table of orders gives them.</summary>
public static class Customers
{
    private static readonly Dictionary<string, Look> Looks = new()
    {
        ["Miller"] = new(Heads.Head(0xE8E2D8, Heads.Short, Heads.Moustache, Heads.Cap(0xF3E9D8)), Clothes.Work(0xC9D7DE, Colour.White)),
        ["Baker"] = new(Heads.Head(0xB4532C, Heads.Bun, Heads.ChefHat), Clothes.Work(0xF0A08C, Colour.White)),
        ["Innkeeper"] = new(Heads.Head(0x6B3F22, Heads.Bald, Heads.Beard), Clothes.Work(0x8E3B62, Palette.Cloth)),
        ["Shepherdess"] = new(Heads.Head(0xE2AE48, Heads.Plaits, Heads.StrawHat(Palette.Leaf)), Clothes.Plain(0x7FB069, Palette.Cloth)),
        ["Painter"] = new(Heads.Head(0x2F2A33, Heads.Moustache, Heads.Short, Heads.Beret(0xC2417E)), Clothes.Smock(0x5FB3E0)),
        ["Widow"] = new(Heads.Head(0xC4BDB6, Heads.Bun, Heads.Glasses), Clothes.Plain(0x54404E, Palette.Gold)),
        ["Sleeper"] = new(Heads.Head(0x8A4B2D, Heads.Short, Heads.NightCap(0x4F7FB0)), Clothes.Nightshirt(0x8FB1DE)),
        ["Aviator"] = new(Heads.Head(0x6B3F22, Heads.Curls, Heads.Goggles), Clothes.Plain(0xA8693A, Palette.Cloth)),
        ["King"] = new(Heads.Head(0xB9B2AC, Heads.Short, Heads.Beard, Heads.Crown), Clothes.Noble(0x7B2D4E, Palette.Gold)),
        ["Duchess"] = new(Heads.Head(0xA84A2A, Heads.Long, Heads.Feathered(0x5B3A7E, Palette.Cloth)), Clothes.Gown(0xD5BDEB, 0x5B3A7E)),
        ["Count"] = new(Heads.Head(0x2F2A33, Heads.Short, Heads.Moustache, Heads.Monocle, Heads.TopHat), Clothes.Court(0x2F5D8C, Palette.Gold)),
    };

    private static readonly Dictionary<string, Picture> Portraits = Looks.ToDictionary(face => face.Key,
        face => (Picture)new Likeness(() => Still.Of(new Figure(Motions.Idle) { Limbs = Dress(face.Key) })) { From = 0.72f, Yaw = 18, Pitch = 12 });

    public static bool Has(string name) => Looks.ContainsKey(name);

    public static Limb[] Dress(string name) => Looks[name].Dress(Outfit.Everyday);

    /// <summary>Head and shoulders.</summary>
    public static Picture PortraitOf(string name) => Portraits[name];
}
