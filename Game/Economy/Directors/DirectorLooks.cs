namespace Game;

/// <summary>All who lead a building, each with one thing that nobody else would carry through a house.</summary>
public static partial class DirectorLooks
{
    private const int Brown = 0x6B3F22, Blond = 0xE2AE48, Black = 0x2F2A33, Ginger = 0xB4532C, Grey = 0xC4BDB6;

    public static DirectorLook[] All => field ??=
    [
        new(DirectorIds.Emil, BuildUnitId.Reception, Rarity.Common, new(Heads.Head(Brown, Heads.Short, BellCap), Clothes.Plain(0x3F7D6B, Palette.Gold))
        {
            Own = [Held(GreatKey), Worn(Livery)],
            Habit = Motions.Shoulder,
        }),
        new(DirectorIds.Clara, BuildUnitId.Churches, Rarity.Epic, new(Heads.Veiled(0x5D3F86, Colour.White), Clothes.Habit(0x7E5AA6, Palette.Gold))
        {
            Own = [OnHead(Cornette), OnHead(Dove, new(0.5f, 0.76f, 0)), OnHead(Dove, new(-0.5f, 0.76f, 0)), Worn(Cloak), .. Crown(2.25f)],
            Habit = Motions.Balance,
        }) { OffCard = [Dove] },
        new(DirectorIds.Anselm, BuildUnitId.Canteen, Rarity.Rare,
            new(Heads.Head(Ginger, Heads.Short, Toque, Heads.Moustache), Clothes.Work(Colour.White, Palette.Red, Colour.White))
        {
            Own = [OnHead(Rat, new(0, 1.06f, 0)), Held(GreatLadle), Worn(Belly), Worn(Mantle), .. Star(2.75f)],
            Habit = Motions.Smuggle,
        }) { OffCard = [GreatLadle] },
        new(DirectorIds.Mira, BuildUnitId.LiveHouse, Rarity.Epic, new(Heads.Head(Black, Heads.Curls, Spangle), Clothes.Plain(0xC2417E, Palette.Gold))
        {
            Own = [Worn(Drum), Worn(Cymbal, new(-0.2f, 1.72f, -0.42f)), Worn(Cymbal, new(0.2f, 1.72f, -0.42f)), Held(Stick), .. Crown(2.45f)],
            Habit = Motions.PlayAll,
        }) { OffCard = [Stick] },
        new(DirectorIds.Otto, BuildUnitId.Dormitory, Rarity.Common, new(Heads.Head(Brown, Heads.Short, SleepMask, EndlessCap), Clothes.Nightshirt(0x8FB1DE))
        {
            Own = [Beside(Sheep, new(0.86f, 0, 0.12f))],
            Habit = Motions.SleepWalk,
        }),
        new(DirectorIds.Blum, BuildUnitId.MedicalRoom, Rarity.Rare, new(Heads.Head(Grey, Heads.Bald, RoundGlasses, GreatMirror), Clothes.Smock(0xE2808E))
        {
            Own = [Held(GreatThermometer), Worn(Mantle), .. Star(2)],
            Habit = Motions.Shoulder,
        }),
        new(DirectorIds.Valentin, BuildUnitId.VIPDormitory, Rarity.Epic,
            new(Heads.Head(Blond, Heads.Curls, GreatCrown), Clothes.Noble(0x1F95A8, Palette.Gold))
        {
            Own = [Held(HandMirror), Worn(Ruff), Worn(Cloak), .. Crown(2.5f)],
            Habit = Motions.Admire,
        }),
        new(DirectorIds.Wilma, BuildUnitId.Library, Rarity.Rare,
            new(Heads.Head(Grey, Heads.Bun, RoundGlasses, BookTower), Clothes.Plain(0xCF772C, Palette.Cloth))
        {
            Own = [OnHead(Owl, new(0.02f, 0.99f, -0.02f)), Worn(OpenBook), Worn(Mantle), .. Star(2.7f)],
            Habit = Motions.ReadOn,
        }) { OffCard = [OpenBook] },
        new(DirectorIds.Kuno, BuildUnitId.Farm, Rarity.Common, new(Heads.Head(Brown, Heads.Short, Heads.Beard, WheelHat), Clothes.Work(0xD8584A, 0x4F7FB0))
        {
            Own = [OnHead(Hen, new(0, 0.72f, -0.14f)), Held(Pan)],
            Habit = Motions.Serve,
        }) { OffCard = [Pan] },
        new(DirectorIds.Barnabas, BuildUnitId.BrewingHouse, Rarity.Common,
            new(Heads.Head(Ginger, Heads.Bald, HopWreath, FoamBeard), Clothes.Plain(0x8E3B62, Palette.Gold))
        {
            Own = [Held(GreatMug), Worn(BarrelBelly)],
            Habit = Motions.Toast,
        }) { Chest = 0.16f },
        new(DirectorIds.Kunibert, BuildUnitId.Arsenal, Rarity.Rare,
            new(Heads.Head(Ginger, Heads.Short, Heads.Moustache, GreatHelm), Clothes.Armed(0xD9682B, 0xB4BFCC))
        {
            Own = [Beside(HobbyHorse, Vector3.Zero), Worn(Mantle), .. Star(2.6f)],
            Habit = Motions.Ride,
        }),
        new(DirectorIds.Fips, BuildUnitId.Park, Rarity.Common, new(Heads.Head(Ginger, Heads.Curls, Beanie), Clothes.Plain(0x6CC9B4, 0xEE6A55))
        {
            Own = [OnHead(Propeller, new(0, 0.82f, -0.04f)), Beside(Balloons, new(0.36f, 1.36f, 0.05f)), Worn(Patches)],
            Habit = Motions.Float,
        }) { OnCard = [Worn(FewBalloons, new(0.14f, 0.9f, -0.34f))] },
    ];

    /// <summary>Whom a number belongs to.</summary>
    public static DirectorLook Of(int id) => Array.Find(All, who => who.Id == id) ?? All[id % All.Length];

    // An arm leans outwards. What it holds looks ahead all the same.
    private static Limb Held(Shape thing) => new(thing, Bodies.Hand, Bodies.RightArm) { Lean = -28 };
    private static Limb Worn(Shape thing, Vector3 at = default) => new(thing, at, Bodies.Trunk);
    private static Limb OnHead(Shape thing, Vector3 at = default) => new(thing, at, Bodies.Head);
    private static Limb Beside(Shape thing, Vector3 at) => new(thing, at, Bodies.Whole);

    // The same marks as on the frames of their cards.
    private static Limb[] Star(float height) => [Beside(RareStar, new(0, height, 0))];
    private static Limb[] Crown(float height) => [Beside(EpicCrown, new(0, height, 0))];
}
