namespace Game;

// How directors hold what is theirs, laid over whatever else they do. Their own things follow after the limbs that everybody has.
public static partial class Motions
{
    public static readonly Motion
        // A director has gained a level.
        Upgrade = new("Upgrade", 0.7f, Jump) { Loops = false },

        // A director has been hired.
        Ascension = new("Ascension", 1.9f, Rise) { Loops = false };

    // Up from the ground, once round, and down with arms raised.
    private static void Rise(float share, Span<Joint> joints)
    {
        float up = Pulse(share, 0.1f, 0.9f);
        joints[Bodies.Whole].Shift.Y += 0.5f * up;
        joints[Bodies.Whole].Turn.Y += 720 * Smooth(share);
        joints[Bodies.Trunk].Stretch += 0.1f * up;
        Arms(joints, forward: 150 * up, inward: -20);
    }

    public static void Shoulder(float share, Span<Joint> joints)
    {
        joints[Bodies.RightArm].Turn = new(-74 + 3 * Sine(share), 0, 6);
        Mark(share, joints[^1..]);
    }

    public static void Balance(float share, Span<Joint> joints)
    {
        SetArms(joints, 72 + 2 * Sine(share), 50);
        joints[Bodies.Own + 1].Shift.Y = 0.07f * MathF.Max(0, Sine(2 * share));
        joints[Bodies.Own + 2].Turn.Y = 60 * Sine(share);
        Mark(share, joints[^1..]);
    }

    /// <summary>A small head comes out of the hat and goes back.</summary>
    public static void Smuggle(float share, Span<Joint> joints)
    {
        Shoulder(share, joints);
        joints[Bodies.Own].Shift.Y = 0.04f + 0.07f * Sine(share);
        joints[Bodies.Own].Turn.Y = 24 * Sine(share + 0.2f);
    }

    public static void PlayAll(float share, Span<Joint> joints)
    {
        float beat = Sine(2 * share);
        EachArm(joints, 50, 96 + 26 * beat, 4);
        joints[Bodies.Own + 1].Shift.X = 0.12f * MathF.Max(0, beat);
        joints[Bodies.Own + 2].Shift.X = -0.12f * MathF.Max(0, beat);
        joints[Bodies.Trunk].Turn.Z += 3 * beat;
        Mark(share, joints[^1..]);
    }

    /// <summary>A sheep leads him by his nightcap.</summary>
    public static void SleepWalk(float share, Span<Joint> joints)
    {
        SetArms(joints, 84 + 3 * Sine(share), -6);
        joints[Bodies.Own].Shift.Y = 0.06f * MathF.Abs(Sine(share));
        Mark(share, joints[^1..]);
    }

    public static void Admire(float share, Span<Joint> joints)
    {
        EachArm(joints, -14, 82 + 4 * Sine(share), 14);
        joints[Bodies.LeftArm].Turn.Z = -12;
        Mark(share, joints[^1..]);
    }

    public static void ReadOn(float share, Span<Joint> joints)
    {
        SetArms(joints, 62, 26);
        joints[Bodies.Own].Turn.Y = 70 * Sine(share);
        Mark(share, joints[^1..]);
    }

    public static void Serve(float share, Span<Joint> joints)
    {
        EachArm(joints, -14, 82 + 3 * Sine(share), 2);
        joints[Bodies.LeftArm].Turn.Z = -12;
        joints[Bodies.Own].Turn.X = 8 + 8 * Sine(2 * share);
        Mark(share, joints[^1..]);
    }

    public static void Toast(float share, Span<Joint> joints)
    {
        EachArm(joints, 0, 92 + 8 * Sine(share), 0);
        joints[Bodies.LeftArm].Turn.Z = -22; // round the barrel
        Mark(share, joints[^1..]);
    }

    /// <summary>Rides: the own legs are the horse's.</summary>
    public static void Ride(float share, Span<Joint> joints)
    {
        SetArms(joints, 56 + 8 * Sine(2 * share), 20);
        joints[Bodies.Own].Turn.X = 4 * Sine(2 * share);
        joints[Bodies.Own].Shift.Y = 0.05f * MathF.Abs(Sine(2 * share));
        Mark(share, joints[^1..]);
    }

    /// <summary>Floats: the wares carry him rather than he them.</summary>
    public static void Float(float share, Span<Joint> joints)
    {
        joints[Bodies.Whole].Shift.Y += 0.26f + 0.05f * Sine(share);
        joints[Bodies.Whole].Turn.Z += 3 * Sine(share);
        EachArm(joints, 20, 176, -4);
        joints[Bodies.LeftArm].Turn.Z = -24;
        Feet(joints, new(0, -0.03f, -0.04f), 34);
        joints[Bodies.Own].Turn.Y = 1080 * share;
        joints[Bodies.Own + 1].Turn.Z = 4 * Sine(share + 0.2f);
        Mark(share, joints[^1..]);
    }

    public static void PlayOrgan(float share, Span<Joint> joints)
    {
        EachArm(joints, 66 + 9 * Sine(3 * share), 66 - 9 * Sine(3 * share), 18);
        joints[Bodies.Head].Turn.Z += 5 * Sine(share);
        Mark(share, joints[^1..]);
    }

    /// <summary>A bee makes sure that no flower is forgotten.</summary>
    public static void Water(float share, Span<Joint> joints)
    {
        Shoulder(share, joints);
        joints[Bodies.Own].Shift = new(0.5f * Sine(share) - 0.42f, 0.08f * Sine(3 * share), 0.5f * Sine(share + 0.25f) - 0.2f);
        joints[Bodies.Own].Turn.Y = 90 + 360 * share;
    }

    /// <summary>Four wheels turn under him, whether he walks or not.</summary>
    public static void Drive(float share, Span<Joint> joints)
    {
        SetArms(joints, 60 + 6 * Sine(2 * share), 14);
        for (int i = 0; i < 4; i++) joints[Bodies.Own + i].Turn.X = 360 * share;
        joints[Bodies.Trunk].Shift.Y += 0.02f * MathF.Abs(Sine(3 * share));
        Mark(share, joints[^1..]);
    }

    public static void Hurry(float share, Span<Joint> joints)
    {
        EachArm(joints, 50 + 44 * Sine(2 * share), 50 - 44 * Sine(2 * share), -4);
        joints[Bodies.Trunk].Turn.X += 7;
        joints[Bodies.Own].Turn.Y = 720 * share;
        Mark(share, joints[^1..]);
    }

    /// <summary>A coin goes up and down over the slot.</summary>
    public static void Beg(float share, Span<Joint> joints)
    {
        Shoulder(share, joints);
        joints[Bodies.Own].Shift.Y = 0.12f + 0.1f * Sine(share);
        joints[Bodies.Own].Turn.Y = 360 * share;
    }

    /// <summary>The cat breathes, nothing more.</summary>
    public static void Patrol(float share, Span<Joint> joints)
    {
        Shoulder(share, joints);
        joints[Bodies.Own].Stretch = 0.05f * Sine(share);
    }

    public static void TurnWheel(float share, Span<Joint> joints)
    {
        Shoulder(share, joints);
        joints[Bodies.Own].Turn.Z = 360 * share;
        joints[Bodies.LeftArm].Turn = new(-30 - 20 * Sine(share), 0, -24);
    }

    // The star or the crown over somebody's head.
    private static void Mark(float share, Span<Joint> mark)
    {
        mark[0].Turn.Y = 40 * Sine(share);
        mark[0].Shift.Y = 0.04f * Sine(2 * share);
    }
}
