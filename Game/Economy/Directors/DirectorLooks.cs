namespace Game;

/// <summary>All who lead a building, each with one thing that nobody else would carry through a house.</summary>
public static partial class DirectorLooks
{
    private const int Brown = 0x6B3F22, Blond = 0xE2AE48, Black = 0x2F2A33, Ginger = 0xB4532C, Grey = 0xC4BDB6;

    public static DirectorLook[] All => field ??=
    [
        new(DirectorIds.Emil, Rarity.Rare, new(Heads.Head(Brown, Heads.Short, BellCap), Clothes.Plain(0x3F7D6B, Palette.Gold))
        {
            Own = [Held(GreatKey), Worn(Livery), Worn(Mantle), .. Star(2.2f)],
            Habit = Motions.Shoulder,
        }),
        new(DirectorIds.Clara, Rarity.Epic, new(Heads.Veiled(0x5D3F86, Colour.White), Clothes.Habit(0x7E5AA6, Palette.Gold))
        {
            Own = [OnHead(Cornette), OnHead(Dove, new(0.5f, 0.76f, 0)), OnHead(Dove, new(-0.5f, 0.76f, 0)), Worn(Cloak), .. Crown(2.25f)],
            Habit = Motions.Balance,
        }) { OffCard = [Dove] },
        new(DirectorIds.Anselm, Rarity.Rare,
            new(Heads.Head(Ginger, Heads.Short, Toque, Heads.Moustache), Clothes.Work(Colour.White, Palette.Red, Colour.White))
        {
            Own = [OnHead(Rat, new(0, 1.06f, 0)), Held(GreatLadle), Worn(Belly), Worn(Mantle), .. Star(2.75f)],
            Habit = Motions.Smuggle,
        }) { OffCard = [GreatLadle] },
        new(DirectorIds.Mira, Rarity.Epic, new(Heads.Head(Black, Heads.Curls, Spangle), Clothes.Plain(0xC2417E, Palette.Gold))
        {
            Own = [Worn(Drum), Worn(Cymbal, new(-0.2f, 1.72f, -0.42f)), Worn(Cymbal, new(0.2f, 1.72f, -0.42f)), Held(Stick), .. Crown(2.45f)],
            Habit = Motions.PlayAll,
        }) { OffCard = [Stick] },
        new(DirectorIds.Otto, Rarity.Rare, new(Heads.Head(Brown, Heads.Short, SleepMask, EndlessCap), Clothes.Nightshirt(0x8FB1DE))
        {
            Own = [Beside(Sheep, new(0.86f, 0, 0.12f)), Worn(Mantle), .. Star(2.4f)],
            Habit = Motions.SleepWalk,
        }),
        new(DirectorIds.Blum, Rarity.Rare, new(Heads.Head(Grey, Heads.Bald, RoundGlasses, GreatMirror), Clothes.Smock(0xE2808E))
        {
            Own = [Held(GreatThermometer), Worn(Mantle), .. Star(2)],
            Habit = Motions.Shoulder,
        }),
        new(DirectorIds.Valentin, Rarity.Epic,
            new(Heads.Head(Blond, Heads.Curls, GreatCrown), Clothes.Noble(0x1F95A8, Palette.Gold))
        {
            Own = [Held(HandMirror), Worn(Ruff), Worn(Cloak), .. Crown(2.5f)],
            Habit = Motions.Admire,
        }),
        new(DirectorIds.Wilma, Rarity.Rare,
            new(Heads.Head(Grey, Heads.Bun, RoundGlasses, BookTower), Clothes.Plain(0xCF772C, Palette.Cloth))
        {
            Own = [OnHead(Owl, new(0.02f, 0.99f, -0.02f)), Worn(OpenBook), Worn(Mantle), .. Star(2.7f)],
            Habit = Motions.ReadOn,
        }) { OffCard = [OpenBook] },
        new(DirectorIds.Kuno, Rarity.Rare, new(Heads.Head(Brown, Heads.Short, Heads.Beard, WheelHat), Clothes.Work(0xD8584A, 0x4F7FB0))
        {
            Own = [OnHead(Hen, new(0, 0.72f, -0.14f)), Held(Pan), Worn(Mantle), .. Star(2.6f)],
            Habit = Motions.Serve,
        }) { OffCard = [Pan] },
        new(DirectorIds.Barnabas, Rarity.Rare,
            new(Heads.Head(Ginger, Heads.Bald, HopWreath, FoamBeard), Clothes.Plain(0x8E3B62, Palette.Gold))
        {
            Own = [Held(GreatMug), Worn(BarrelBelly), Worn(Mantle), .. Star(2.05f)],
            Habit = Motions.Toast,
        }) { Chest = 0.16f },
        new(DirectorIds.Kunibert, Rarity.Rare,
            new(Heads.Head(Ginger, Heads.Short, Heads.Moustache, GreatHelm), Clothes.Armed(0xD9682B, 0xB4BFCC))
        {
            Own = [Beside(HobbyHorse, Vector3.Zero), Worn(Mantle), .. Star(2.6f)],
            Habit = Motions.Ride,
        }),
        new(DirectorIds.Fips, Rarity.Rare, new(Heads.Head(Ginger, Heads.Curls, Beanie), Clothes.Plain(0x6CC9B4, 0xEE6A55))
        {
            Own = [OnHead(Propeller, new(0, 0.82f, -0.04f)), Beside(Balloons, new(0.36f, 1.36f, 0.05f)), Worn(Patches), Worn(Mantle), .. Star(2.25f)],
            Habit = Motions.Float,
        }) { OnCard = [Worn(FewBalloons, new(0.14f, 0.9f, -0.34f))] },
        new(DirectorIds.Ida, Rarity.Rare, new(Heads.Head(Ginger, Heads.Short, OrganPipes), Clothes.Plain(0x8C5FA8, Palette.Gold))
        {
            Own = [Worn(Keyboard), Worn(Mantle), .. Star(2.65f)],
            Habit = Motions.PlayOrgan,
        }) { OffCard = [Keyboard] },
        new(DirectorIds.Rosa, Rarity.Rare, new(Heads.Head(Blond, Heads.Plaits, FlowerPot), Clothes.Work(0xF0A0B8, 0x6FAF56))
        {
            Own = [OnHead(Bee, new(0.42f, 1.2f, 0.2f)), Held(WateringCan), Worn(Mantle), .. Star(2.75f)],
            Habit = Motions.Water,
        }) { OffCard = [WateringCan] },
        new(DirectorIds.Zeno, Rarity.Rare,
            new(Heads.Head(Black, Heads.Short, Heads.Moustache, GreatTopHat), Clothes.Plain(0x4A4458, 0xC2334A))
        {
            Own = [OnHead(Rabbit, new(0, 1.02f, -0.18f)), Held(Wand), Worn(Mantle), .. Star(2.85f)],
            Habit = Motions.Smuggle,
        }) { OffCard = [Wand] },
        new(DirectorIds.Alois, Rarity.Rare, new(Heads.Head(Grey, Heads.Short, Heads.Moustache, CoachmanHat), Clothes.Plain(0x6B4A7E, Palette.Gold))
        {
            Own =
            [
                Worn(CoachWheel, new(-0.5f, 0.24f, 0.26f)), Worn(CoachWheel, new(0.5f, 0.24f, 0.26f)), Worn(CoachWheel, new(-0.5f, 0.24f, -0.26f)),
                Worn(CoachWheel, new(0.5f, 0.24f, -0.26f)), Worn(Coach), Worn(Mantle), .. Star(2.3f),
            ],
            Habit = Motions.Drive,
        }),
        new(DirectorIds.Toni, Rarity.Rare, new(Heads.Head(Black, Heads.Short, RunnersCap), Clothes.Plain(0xF4F7FB, 0xE2483C))
        {
            Own = [OnHead(Siren, new(0, 0.6f, -0.03f)), Worn(WingedShoes), Worn(Stretcher), Worn(Mantle), .. Star(2.3f)],
            Habit = Motions.Hurry,
        }) { OffCard = [Stretcher] },
        new(DirectorIds.Veit, Rarity.Rare, new(Heads.Head(Grey, Heads.Bald, RoundGlasses, CollectingBox), Clothes.Plain(0x5A4A42, 0x8E2F4F))
        {
            Own = [OnHead(FallingCoin, new(0, 0.96f, -0.1f)), Held(CollectingBag), Worn(Mantle), .. Star(2.55f)],
            Habit = Motions.Beg,
        }) { OffCard = [CollectingBag] },
        new(DirectorIds.Nepomuk, Rarity.Rare, new(Heads.Head(Grey, Heads.Short, Heads.Beard, WatchmansHat), Clothes.Plain(NightBlue, Palette.Gold))
        {
            Own = [OnHead(Cat, new(0, 0.6f, -0.08f)), Held(MoonLantern), Worn(Mantle), .. Star(2.35f)],
            Habit = Motions.Patrol,
        }) { OffCard = [MoonLantern] },
        new(DirectorIds.Felicitas, Rarity.Epic, new(Heads.Head(Ginger, Heads.Short, CloverHair), Clothes.Plain(0x3F9C74, Palette.Gold))
        {
            Own = [Worn(FortuneWheel, new(0, 1.28f, -0.46f)), Held(FourLeafClover), Worn(Cloak), .. Crown(2.7f)],
            Habit = Motions.TurnWheel,
        }) { OffCard = [FourLeafClover] },
    ];

    /// <summary>The looks of the director with that number.</summary>
    public static DirectorLook Of(int id) => Array.Find(All, who => who.Id == id) ?? throw new KeyNotFoundException($"Nobody has drawn director {id}.");

    // An arm leans outwards. What it holds looks ahead all the same.
    private static Limb Held(Shape thing) => new(thing, Bodies.Hand, Bodies.RightArm) { Lean = -28 };
    private static Limb Worn(Shape thing, Vector3 at = default) => new(thing, at, Bodies.Trunk);
    private static Limb OnHead(Shape thing, Vector3 at = default) => new(thing, at, Bodies.Head);
    private static Limb Beside(Shape thing, Vector3 at) => new(thing, at, Bodies.Whole);

    // The same marks as on the frames of their cards.
    private static Limb[] Star(float height) => [Beside(RareStar, new(0, height, 0))];
    private static Limb[] Crown(float height) => [Beside(EpicCrown, new(0, height, 0))];
}
