namespace Game;

// Down on earth, in the deepest winter: blue air and white ground, and warm light wherever people are.
public static partial class Themes
{
    private const float Ankle = 0.2f;

    /// <summary>Snow on whatever looks up. The ground is white instead of green, and where it is paved it is swept.</summary>
    private static readonly Repaint UnderSnow = new(static (colour, normal, at) =>
    {
        if (colour.A < 255) return Repaint.Lit(colour);
        if (normal.Y < 0.6f) return colour;
        if (at.Y > Ankle) return Garden.Snow;
        if (colour.G > colour.R && colour.G > colour.B) return 0xD3DEF1; // grass
        return colour.R > colour.B ? Colour.Lerp(colour, 0xC6CFE2, 0.6f) : colour;
    }) { Except = mesh => mesh.Colours.Contains(Garden.Snow) };

    public static readonly Theme Snow = new()
    {
        Land = area =>
        [
            Garden.SnowField(area), .. Garden.Forest(area),
            new Node
            {
                At = area.Middle,
                Tag = CharacterTrigger.SnowyGround,
                Layer = GameManager.UntouchableLayer,
                Components = [new Collider(new(area.Width, 1, area.Depth))],
            },
        ],
        Paving = (0xA39DB4, 0xF4F8FF),
        Tree = (at, i, random) => Plant(Garden.Firs[i % 3], at, i, 1.05f + 0.45f * random.NextSingle()),
        Bush = Garden.SnowyBush,
        FlowerBed = Garden.Drift,
        Lamp = Garden.SnowyLamp,
        Fence = Garden.SnowyFence,
        Gate = Garden.SnowyGate,
        Signpost = Garden.SnowySignpost,
        IsFreezing = true,
        HasSleighs = true,
        Centres = [() => new Scenery(Garden.SnowNun) { Yaw = 135 }, () => new Scenery(Garden.WishTree)],
        Air = () => new Node { Children = [new Snowfall(), new FrostFrame()] },
        Life = (_, meadows) => new Robins(meadows),
        Grave = () => new Scenery(Garden.SnowyGrave),
        Sights = () =>
        [
            new Pond { At = SightPlace, Yaw = SightYaw, Node = { Scale = SightSize } },
            .. Enumerable.Range(0, 6).Select(i => new Scenery(Garden.SnowyGrave) { At = new(33.4f + 1.5f * i, -0.12f, 16 + i % 2 * 0.3f), Yaw = 180 }.Node),
            .. Enumerable.Range(0, 3).Select(i => new Handcart { At = new(44 + 1.7f * i, -0.1f, 15.6f), Yaw = 174 + 6 * i }.Node),
        ],
        Clearings = [Area.Around(SightPlace, 10.5f, 15.6f), new(32, 49, 14, 18)],
        Wall = colour => Colour.Lerp(colour, 0xE2B98A, 0.35f),
        Floor = colour => Colour.Lerp(colour, 0xD09A66, 0.3f),
        OnWalls = Garden.SnowOnWalls,
        BesideRooms = room =>
        [
            new Scenery(Garden.Chimney) { At = new(room.X - 1.3f, -0.1f, room.Z + 0.65f), Children = [new Smoke { At = new(0, 4.1f, 0) }] },
            new Node
            {
                Tag = CharacterTrigger.WarmRoom,
                Layer = GameManager.UntouchableLayer,
                Components = [new Collider(new(2 * room.X, Buildings.WallHeight, 2 * room.Z))],
            },
        ],
        Guise = (node, shape) => (IsOutside(node) ? UnderSnow : Repaint.LitWindows).Of(shape),
        Arriving = look => look.Thin ?? look.Everyday,
        Leaving = look => look.Warm,
        Daylight = new(
            new(Sun: 0xFFE3C4, Sky: 0x8FB4FF, Ground: 0x9AA4D0, Backdrop: 0xA9CDEB, Haze: 0xE8F2FB, Lamps: 0.2f, new(-0.6f, -0.7f, 0.7f)),
            new(Sun: 0x6C62A2, Sky: 0x557AE0, Ground: 0x4054A2, Backdrop: 0x6B7FC4, Haze: 0xD9B7CF, Lamps: 0.9f, LowSun),
            new(Sun: 0x0C1634, Sky: 0x1E3068, Ground: 0x161C42, Backdrop: 0x0E1434, Haze: 0x2C3668, Lamps: 1, Moon)),
    };

    /// <summary>Whether snow can fall on it.</summary>
    private static bool IsOutside(Node? node) => node is null || node.Components.Any(part => part is FutureSite)
        || (!node.Components.Any(part => part is BuildSceneBase { IsOpenAir: false }) && IsOutside(node.Parent));
}
