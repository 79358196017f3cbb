namespace Game;

// Dusk over warm rock: everything here has been built round a good fire.
public static partial class Themes
{
    /// <summary>What elsewhere is green, white or water is the colour of fire, stone or molten here.</summary>
    private static readonly Repaint Smoked = new(static (colour, normal, at) =>
    {
        bool isGround = at.Y < Ankle && normal.Y > 0.9f, isGreen = colour.G > colour.R + 12 && colour.G > colour.B + 12;
        if (colour.A < 255) return Repaint.Lit(colour);
        if (colour.B > colour.R + 30 && colour.G > colour.R) return Garden.Lava; // water
        if (isGround && (isGreen || colour.R > 180)) return Colour.Lerp(colour, 0x75627C, isGreen ? 1 : 0.72f);
        if (isGreen) return Colour.Lerp(0xB8483A, 0xEE9A48, (colour.G - 120) / 90f);
        return colour is { R: > 225, G: > 215, B: > 190 } ? Colour.Lerp(colour, 0x9C8090, 0.7f) : colour; // marble
    }) { Except = mesh => mesh.Colours.Contains(Garden.Basalt) };

    public static readonly Theme Ember = new()
    {
        Land = area => [Garden.EmberRock(area), Garden.Cliffs(area), .. Garden.EmberCracks(area, HomeWorld.IsWild), .. Garden.LavaSea(area)],
        Paving = (0x9A8390, 0xD9A066),
        Tree = (at, i, random) => Plant(i % 4 == 3 ? Garden.Columns : Garden.EmberTrees[i % 3], at, i, 1.1f + 0.45f * random.NextSingle()),
        Bush = Garden.Mushrooms,
        FlowerBed = Garden.FireFlowers,
        Lamp = Garden.Torch,
        Fence = Garden.PipeFence,
        Gate = Garden.EmberGate,
        Signpost = Garden.EmberSignpost,
        Centres = [() => new Scenery(Garden.Imp) { Yaw = -45 }, () => new Scenery(Garden.Basin)],
        Air = () => new Sparks(),
        Life = (_, _) => new Node("Life"),
        Sights = () => [new HotSpring { At = SightPlace, Yaw = SightYaw, Node = { Scale = SightSize } }],
        FrostOfTheIll = 0,
        Clearings = [Area.Around(SightPlace, 11.5f, 15.6f)],
        Wall = colour => Colour.Lerp(colour, 0x9C5A56, 0.62f),
        Floor = colour => Colour.Lerp(colour, 0x96685C, 0.5f),
        OnWalls = Garden.BrassOnWalls,
        Guise = (node, shape) => (IsOutside(node) ? Smoked : Repaint.LitWindows).Of(shape),
        Leaving = look => look.Fiery,
        Gift = null,
        ServicesShow = true,
        GuestsAreCurious = true,
        Weapons = 6,
        Operation = ([2], "NurseWork_1"),
        VigilSeconds = 1,
        Daylight = new(
            new(Sun: 0xFFC596, Sky: 0xA094E8, Ground: 0xB87C88, Backdrop: 0x8F6BA6, Haze: 0xFFB27A, Lamps: 0.4f, new(-0.6f, -0.7f, 0.7f)),
            new(Sun: 0xD98468, Sky: 0x7E74DC, Ground: 0x8E5A86, Backdrop: 0x5D3F7E, Haze: 0xF0865A, Lamps: 0.95f, LowSun),
            new(Sun: 0x1C1A40, Sky: 0x36347C, Ground: 0x3A1F40, Backdrop: 0x1A1230, Haze: 0x521F38, Lamps: 1.1f, Moon))
        {
            Fire = 0xFF8A34,
        },
    };
}
