namespace Game;

// The country in the weeks of the harvest: gold, wood, and flags on everything that stands still.
public static partial class Themes
{
    public static readonly Theme Harvest = new()
    {
        Land = area => [.. Garden.Countryside(area, HarvestFair.Street)],
        Paving = (0xDDB987, 0xF0DDB4),
        Tree = (at, i, random) => Plant(Garden.AppleTree, at, i, 1.1f + 0.4f * random.NextSingle()),
        Bush = Garden.Pumpkins,
        FlowerBed = Garden.Sunflowers,
        Lamp = Garden.HarvestLamp,
        Fence = Garden.HarvestFence,
        Gate = Garden.HarvestGate,
        Signpost = Garden.HarvestSignpost,
        Centres = [() => new Scenery(Garden.HarvestCrown)],
        Air = () => new DriftingPetals(0xF2B84A, 0xE0803A, 0xC9573F),
        Life = (flowers, meadows) => new SmallLife(flowers, meadows),
        Wall = colour => Colour.Lerp(colour, 0xCB8F55, 0.42f),
        Floor = colour => Colour.Lerp(colour, 0xE0B678, 0.4f),
        OnWalls = Garden.PlanksOnWalls,
        Daylight = new(
            new(Sun: 0xFFD694, Sky: 0x8FA8F0, Ground: 0xE09A62, Backdrop: 0x9AD3EE, Haze: 0xFFF0D2, Lamps: 0, new(-0.55f, -0.72f, 0.7f)),
            new(Sun: 0xFF9A54, Sky: 0x9C86D0, Ground: 0xCB7458, Backdrop: 0x9C86C6, Haze: 0xFFC79A, Lamps: 0.6f, LowSun),
            new(Sun: 0x0E1836, Sky: 0x26386E, Ground: 0x191E42, Backdrop: 0x0E1434, Haze: 0x2C3668, Lamps: 1, Moon)),
    };
}
