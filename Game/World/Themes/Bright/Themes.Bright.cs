namespace Game;

// An island in the sky: green lawns, white stone and pale gold.
public static partial class Themes
{
    public static readonly Theme Bright = new()
    {
        Land = island => [Garden.Meadow(island, 0x93C66B, 0x86BA5F, 0xE8DCC0), new Clouds(island, 0xFFFFFF)],
        Paving = (0xE9D9BC, 0xF6EBD3),
        Tree = (at, i, random) => i % 3 == 0
            ? Plant(Garden.BlossomTrees[i / 3 % Garden.BlossomTrees.Length], at, i, 1.1f + 0.4f * random.NextSingle())
            : Garden.Tree(at.X, at.Z, 1.1f + 0.5f * random.NextSingle()),
        Bush = Garden.Bush,
        FlowerBed = Garden.FlowerBed,
        Lamp = Garden.LampPost,
        Fence = Garden.Balustrade,
        Gate = Garden.Gate,
        Signpost = Furniture.SitePost,
        Centres = [() => new Fountain(), () => new Fountain(), () => new Scenery(Garden.Angel) { Yaw = 135 }, () => new Scenery(Garden.Angel) { Yaw = 135 }],
        Air = () => new DriftingPetals(0xFFFFFF, 0xFBC3D0, 0xFFE9A8),
        Life = (flowers, meadows) => new SmallLife(flowers, meadows),
        Leaving = look => look.White,
        Gift = ("TakeWings", PropName.Wings),
        Operation = ([1, 2], "NurseWork_2"),
        NightshirtsStayOn = true,
        Sights = () => [new GateDoors { At = HomeWorld.WestGate }],
        Worn = ([PropName.AngelHeadRing], [PropName.Wings]),
        Daylight = new(
            new(Sun: 0xFFDBA3, Sky: 0x8CA8FF, Ground: 0xD98C6B, Backdrop: 0x9AD3EE, Haze: 0xFFF0D2, Lamps: 0, HighSun),
            new(Sun: 0xFF9C5E, Sky: 0x9A86D8, Ground: 0xC06A6E, Backdrop: 0x8C7FC9, Haze: 0xFFC79A, Lamps: 0.55f, LowSun),
            new(Sun: 0x0E1836, Sky: 0x26386E, Ground: 0x191E42, Backdrop: 0x0E1434, Haze: 0x2C3668, Lamps: 1, Moon)),
    };
}
