namespace Game;

// Who looks like what.
public static partial class Bodies
{
    private const int Brown = 0x6B3F22, Blond = 0xD9A441, Black = 0x2F2A33, Ginger = 0xA84A2A, Grey = 0xB9B2AC, Chestnut = 0x8A4B2D;

    private static readonly Shape Capped = Heads.Head(Blond, Heads.Short, Heads.Cap(0x8C4B32)), Uncapped = Heads.Head(Blond, Heads.Short);

    private static readonly Shape[] Faces =
    [
        Heads.Head(Brown, Heads.Short), Heads.Head(Blond, Heads.Bun), Heads.Head(Black, Heads.Curls), Heads.Head(Ginger, Heads.Plaits),
        Heads.Head(Grey, Heads.Bald, Heads.Beard), Heads.Head(Chestnut, Heads.Long, Heads.Band(Palette.Gold)),
        Heads.Head(Black, Heads.Short, Heads.Glasses), Capped,
    ];

    // All of a family wear the same colours, so it is known at a glance.
    private static readonly Look[] Families =
    [
        Family(0xD96C4F, Palette.Gold), Family(0x5FA8A0, Palette.Cloth), Family(0x8E6BB8, Palette.Gold), Family(0xE0A93F, Palette.Red),
        Family(0x5E8FC9, 0xF7E3A1), Family(0xD9829A, Palette.Cloth), Family(0x7FA650, 0x8C4B32), Family(0xB98A5E, 0x3F7D6B),
    ];

    private static readonly Dictionary<CharacterType, Look[]> Kinds = new()
    {
        [CharacterType.VIP] = Notables.Guests[..4],
        [CharacterType.Nun] = [new(Heads.Veiled(Palette.Navy, Palette.Cloth), Clothes.Habit(Palette.Navy, Palette.Gold))],
        [CharacterType.EventNun] =
        [
            new(Heads.Veiled(Palette.Navy, Palette.Cloth), Clothes.HarvestHabit(Palette.Navy, Palette.Gold, Palette.Red))
            {
                Bed = Clothes.Habit(Palette.Navy, Palette.Gold),
            },
        ],
        [CharacterType.VIPNun] =
        [
            new(Heads.Veiled(0x8A2F45, 0xFBE9C8), Clothes.Habit(0x8A2F45, Palette.Gold)),
            new(Heads.Veiled(0x6A4C93, Palette.Cloth), Clothes.Habit(0xF4EAD5, 0x6A4C93)),
        ],
        [CharacterType.patient] =
        [
            new(Heads.Head(Brown, Heads.Short, Heads.Bandage), Clothes.Nightshirt(0x9CC9D6)),
            new(Heads.Head(Ginger, Heads.Plaits, Heads.Thermometer), Clothes.Nightshirt(0xB7D59A)),
            new(Heads.Head(Grey, Heads.Beard, Heads.NightCap(0xD6B3D9)), Clothes.Nightshirt(0xD6B3D9)),
        ],
        [CharacterType.Soldier] =
        [
            new(Heads.Head(Brown, Heads.Short, Heads.Helmet(Palette.Red)), Clothes.Armed(0x9C3B34, 0x8A5A38)),
            new(Heads.Head(Black, Heads.Beard, Heads.Helmet(0x3F6FA8)), Clothes.Armed(0x3F6FA8, 0x6E4A30)),
        ],
        [CharacterType.CanteenCooker] =
        [
            new(Heads.Head(Black, Heads.Short, Heads.ChefHat), Clothes.Work(Colour.White, Palette.Red, Colour.White)),
            new(Heads.Head(Ginger, Heads.Bun, Heads.ChefHat), Clothes.Work(Colour.White, 0x4F9BC2, Colour.White)),
        ],
        [CharacterType.Doctor] = [new(Heads.Head(Grey, Heads.Short, Heads.Glasses, Heads.Mirror), Clothes.Smock(0x4F9BC2))],
        [CharacterType.Nurse] = [new(Heads.Head(Chestnut, Heads.Bun, Heads.NurseCap), Clothes.Work(0xF3A9B5, Colour.White, Colour.White))],
        [CharacterType.Farmer] = [new(Heads.Head(Ginger, Heads.Short, Heads.StrawHat(Palette.Red)), Clothes.Work(0xE8C46A, 0x4F7FB0))],
        [CharacterType.FarmerTransporter] = [new(Heads.Head(Brown, Heads.Beard, Heads.StrawHat(0x3F7D6B)), Clothes.Work(0xC9573F, 0x7A5233))],
        [CharacterType.OrderTransporter] = [new(Heads.Head(Ginger, Heads.Curls, Heads.Cap(0x3F7D6B)), Clothes.Work(0xE8C46A, 0x3F7D6B))],
        [CharacterType.NormalTransporter] = [new(Heads.Head(Black, Heads.Short, Heads.Cap(0x3E6E9E)), Clothes.Work(0x6FA3D0, 0x7A5233))],
        [CharacterType.Winemaker] = [new(Heads.Head(Brown, Heads.Short, Heads.Beard, Heads.Beret(0x7B2D4E)), Clothes.Work(0xEAD9B8, 0x7B2D4E))],
        [CharacterType.ArsenalMaker] = [new(Heads.Head(Black, Heads.Bald, Heads.Beard, Heads.Goggles), Clothes.Work(0xB0562F, 0x4B3A30, Palette.Skin))],
    };

    private static readonly Shape[] YoungFaces = [Faces[0], Faces[1], Faces[2], Faces[3], Faces[7]];

    /// <summary>The next look of that type: its heads take turns. Visitors wear the colours of their family.</summary>
    public static Look Find(CharacterType type, int turn, int family, bool isChild = false)
    {
        if (type == CharacterType.Director) return DirectorLooks.All[turn % DirectorLooks.All.Length].Look;
        if (Kinds.TryGetValue(type, out var looks)) return looks[turn % looks.Length];
        var faces = isChild ? YoungFaces : Faces;
        var head = faces[turn % faces.Length];
        return Families[family % Families.Length] with { Head = head, Bare = head == Capped ? Uncapped : head };
    }

    private static Look Family(Colour cloth, Colour belt) => new(Faces[0], Clothes.Plain(cloth, belt))
    {
        Thin = Clothes.Thin(cloth, belt),
        Warm = Clothes.Warm(cloth, belt),
        White = Clothes.Heavenly(cloth, belt),
        Fiery = Clothes.Fiery(cloth, belt),
    };
}
