namespace Game;

/// <summary>How people move. Lengths are game timing, poses are for the eye.</summary>
public static partial class Motions
{
    public static readonly Motion Idle = new("Idle", 5, Rest)
    {
        Variants =
        [
            ("Dead", 1, new("Dead", 4, Lie)), ("Writing", 1, new("Write", 1.2f, Write)), ("Take", 1, new("TakeIdle", 2.4f, Join(Stand, Carry))),
            ("LiveHouse", 1, new("Dance1", 1, Dance)), ("LiveHouse", 2, new("Dance2", 1.2f, Clap)), ("LiveHouse", 3, new("Dance3", 1, Jump)),
            ("Shiver", 1, new("Shiver1", 1, Join(Stand, Shiver))), ("Shiver", 2, new("Shiver2", 1, Join(Stand, Hug, Shiver))),
            ("Director", 1, new("DirectorIdle", 3, Join(Stand, HandsOnHips))),
        ],
    };

    // One table: the name that the buildings ask for, the seconds of one round, the pose, and what else the game has to know.
    private static readonly Motion[] Table =
    [
        Idle,
        Pace("Walk", Step) with
        {
            Variants = [("Shiver", 1, Pace("ShiverStep1", Join(Step, Shiver))), ("Shiver", 2, Pace("ShiverStep2", Join(Step, Hug, Shiver)))],
        },
        Pace("Run", Run, 0.42f, 1.6f),
        Pace("HappyWalk", Skip, 0.6f, 1.2f),
        Pace("TakeWalk", Join(Step, Carry)),
        Pace("TakeDrinkWalk", Join(Step, CarryOnShoulder)),
        Pace("WalkIron", Join(Step, CarryLow)),
        Pace("ArsenalWalk", Join(Step, Carry)),
        Pace("PushCart", Join(Step, Push), 0.6f),
        Pace("PrayerWalk", Join(Step, FoldHands)),
        Pace("DressShiverWalk", Join(Step, Hug)),
        Pace("ShiverWalk", Join(Step, Hug, Shiver)),
        Pace("ShiverWalk1", Join(Step, Hug, Shiver)),
        Pace("ShiverWalk2", Join(Step, BlowHands, Shiver)),
        Pace("ShiverWalk3", Join(Step, Stoop, Hug, Shiver)),
        Pace("SickWalk_1", Join(Limp, Stoop, HoldBelly), 0.8f, 0.8f),
        Pace("SickWalk_2", Join(Limp, HoldHead, Sway), 0.8f, 0.8f),
        Pace("SickWalk_3", Join(Limp, Stoop, Sway), 0.9f, 0.8f),

        new("TakeDrinkIdle", 2.4f, Join(Stand, CarryOnShoulder)),
        new("PrayerIdle", 2.4f, Join(Stand, FoldHands)),
        new("Prayer_ShiverIdle", 1.2f, Join(Stand, FoldHands, Shiver)),
        new("DressShiverIdle", 2, Join(Stand, Hug)),
        new("ShiverIdle", 1.2f, Join(Stand, Hug, Shiver)),

        new("Sit", 2.4f, Sit)
        {
            Variants =
            [
                ("Eating", 1, new("Eat", 1.4f, Join(Sit, Eat))), ("EatWait", 1, new("EatWait", 2, Join(Sit, Drum))),
                ("EatWait", 2, new("EatWait2", 2, Join(Sit, LookRound))),
                ("Drink", 1, new("Drink", 2.6f, Join(Sit, Drink))), ("LiveHouse", 1, new("Cheer1", 1, Join(Sit, Clap))),
                ("LiveHouse", 2, new("Cheer2", 1, Join(Sit, Wave))),
                ("LiveHouse", 3, new("Cheer3", 1, Join(Sit, Rejoice))),
            ],
        },
        new("Seat", 2.4f, Sit),
        new("PrayerStar", 3, Join(Sit, FoldHands, Bow))
        {
            Variants = [("Prayer", 2, new("Prayer2", 3.4f, Join(Sit, FoldHands, LookUp))), ("Prayer", 3, new("Prayer3", 2.6f, Join(Sit, OpenHands, Bow)))],
        },

        new("PutDownCross", 1, Join(Stand, PutDown)) { Loops = false },
        new("PouringWine", 1, Join(Stand, Pour)) { Loops = false },
        new("TakeSoup", 2.4f, Join(Stand, Carry)),
        new("FeignSoup", 1, Join(Stand, Ladle)),
        new("Strong Gesture", 1.6f, Join(Stand, Flex)),
        new("TakeGift", 1.6f, Join(Stand, Receive)) { Loops = false, Events = [(0.4f, "ShowGift"), (1, "HideBear")] },
        new("TakeWings", 1.6f, Join(Stand, Receive)) { Loops = false, Events = [(0.5f, "ShowWings")] },
        new("Cloth", 1.2f, Spin) { Loops = false, Events = [(0.5f, "Clothes")] },
        new("EmotionHappy", 1.2f, Jump),
        new("Terrified1", 0.5f, Join(Stand, RaiseArms, Shiver)),
        new("Terrified2", 0.5f, Join(Stand, HoldHead, Shiver)),
        new("Talk1", 2, Join(Stand, Explain)),
        new("Talk2", 2.4f, Join(Stand, Nod)),
        new("Talk3", 2, Join(Stand, Wave)),
        new("Rapping", 1, Join(Stand, Knock)),
        new("RatTake", 0.8f, Join(Stand, Strike)),

        new("Work", 1, Join(Stand, Strike)),
        new("WorkIdle", 2.4f, Join(Stand, HandsOnHips)),
        new("Fix", 0.8f, Join(Stoop, Strike)),
        new("Cook", 1.4f, Join(Stand, Ladle)),
        new("FallCereal", 1.2f, Join(Stand, Pour)),
        new("Seeding", 0.6f, Join(Stand, Sow)),
        new("Watering", 1.2f, Join(Stand, Pour)),
        new("Reaping", 0.8f, Join(Stoop, Mow)),
        new("TakeIron", 0.8f, Join(Stand, PickUp)) { Loops = false, Events = [(0.5f, "ShowCharacterAnimationThing")] },
        .. Enumerable.Range(1, 6).Select(i => new Motion($"Takeweapon{i}", 1.2f, Join(Stand, i % 2 == 0 ? Receive : Flex)) { Loops = false }),

        new("Hammering", 1, Join(Stand, Hammer)),
        new("Stirring", 1.8f, Join(Stand, Stir)),
        new("Fumbling", 1.1f, Fumble),
        new("Tugging", 2.6f, Tug),
        new("Fencing", 1.1f, Join(Stand, Fence)),

        new("Picking", 2.2f, Join(Stand, Pick)),
        new("LiftingComb", 3.4f, Join(Stand, LiftComb)),
        new("Dipping", 2.6f, Join(Stand, Dip)),
        new("Treading", 1.1f, Trample),
        new("Cranking", 1.5f, Join(Stand, Crank)),
        new("Kneading", 1.2f, Join(Stand, Knead)),
        new("Icing", 2, Join(Stand, Ice)),
        new("Binding", 2.4f, Join(Stand, Bind)),

        new("Licking", 1.8f, Join(Stand, Drink)),
        new("LH_Idle", 1.2f, Join(Stand, Sway)),
        new("Sing", 1.2f, Sing),
        new("Guitar", 1.2f, Strum),
        new("Drums", 1.2f, Join(Sit, Beat)),
        new("Organ", 1.2f, PlayKeys),
        new("Saxophone", 1.2f, Blow),
        new("TakeBath", 2.4f, Join(Sit, Wash)),
        new("Read", 3, Join(Sit, Read)),
        new("Barbell", 1.6f, Join(Stand, Lift)),
        new("Billiards", 1.6f, Join(Stoop, Aim)),

        new("SleepDown", 3, Join(Lie, Breathe)),
        new("Sleep", 3, Join(Lie, Breathe)),
        new("BedLie", 3, Join(Lie, Breathe)),
        new("Toss", 7, Join(Lie, FeelPea)),
        new("Operation_1_Feedback", 0.6f, Join(Lie, Kick)),
        new("Operation_2_Feedback", 1.2f, Join(Lie, Sway)),
        new("Operation_1", 1.6f, Join(Stand, Stitch)),
        new("Operation_2", 1.2f, Join(Stoop, Explain)),
        new("NurseWork_1", 2, Join(Stand, Write)),
        new("NurseWork_2", 1.6f, Join(Stand, Carry, Nod)),
        new("SickFall_1", 1.4f, FallBack) { Loops = false },
        new("SickFall_2", 1.6f, FallAside) { Loops = false },
        new("SickFall_3", 1.8f, Collapse) { Loops = false },
    ];

    private static readonly Dictionary<string, Motion> Known = Table.ToDictionary(motion => motion.Name);

    /// <summary>All motions there are.</summary>
    public static IReadOnlyList<Motion> All => Table;

    /// <summary>The motion of that name. For an unknown name people just stand, and the log says so.</summary>
    public static Motion Find(string name)
    {
        if (Known.TryGetValue(name, out var motion)) return motion;
        Stage.Current.Report(new KeyNotFoundException($"Nobody knows how to move like \"{name}\"."));
        return Idle;
    }

    /// <summary>A way to walk. Its length only holds at the speed that covers its <paramref name="stride"/> meanwhile.</summary>
    private static Motion Pace(string name, Pose pose, float seconds = 0.5f, float stride = 1) => new(name, seconds, pose)
    {
        Stride = stride,
        Events = [(0, "ShowFootPrintLeft"), (0.5f, "ShowFootPrintRight")],
    };

    private static Pose Join(params Pose[] poses) => (share, joints) =>
    {
        foreach (var pose in poses) pose(share, joints);
    };
}
