namespace Game;

// How directors hold what is theirs, laid over whatever else they do. Their own things follow after the limbs that everybody has.
public static partial class Motions
{
    public static void Shoulder(float share, Span<Joint> joints) => joints[Bodies.RightArm].Turn = new(-74 + 3 * Sine(share), 0, 6);

    public static void Balance(float share, Span<Joint> joints)
    {
        SetArms(joints, 72 + 2 * Sine(share), 50);
        joints[Bodies.Own + 1].Shift.Y = 0.07f * MathF.Max(0, Sine(2 * share));
        joints[Bodies.Own + 2].Turn.Y = 60 * Sine(share);
        Mark(share, joints[^1..]);
    }

    /// <summary>Somebody looks out of the hat whenever he feels safe.</summary>
    public static void Smuggle(float share, Span<Joint> joints)
    {
        Shoulder(share, joints);
        joints[Bodies.Own].Shift.Y = 0.04f + 0.07f * Sine(share);
        joints[Bodies.Own].Turn.Y = 24 * Sine(share + 0.2f);
        Mark(share, joints[^1..]);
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
    }

    public static void Toast(float share, Span<Joint> joints)
    {
        EachArm(joints, 0, 92 + 8 * Sine(share), 0);
        joints[Bodies.LeftArm].Turn.Z = -22; // round the barrel
    }

    /// <summary>His own legs are the horse's.</summary>
    public static void Ride(float share, Span<Joint> joints)
    {
        SetArms(joints, 56 + 8 * Sine(2 * share), 20);
        joints[Bodies.Own].Turn.X = 4 * Sine(2 * share);
        joints[Bodies.Own].Shift.Y = 0.05f * MathF.Abs(Sine(2 * share));
        Mark(share, joints[^1..]);
    }

    /// <summary>His wares carry him rather than he them.</summary>
    public static void Float(float share, Span<Joint> joints)
    {
        joints[Bodies.Whole].Shift.Y += 0.26f + 0.05f * Sine(share);
        joints[Bodies.Whole].Turn.Z += 3 * Sine(share);
        EachArm(joints, 20, 176, -4);
        joints[Bodies.LeftArm].Turn.Z = -24;
        Feet(joints, new(0, -0.03f, -0.04f), 34);
        joints[Bodies.Own].Turn.Y = 1080 * share;
        joints[Bodies.Own + 1].Turn.Z = 4 * Sine(share + 0.2f);
    }

    // The star or the crown over somebody's head.
    private static void Mark(float share, Span<Joint> mark)
    {
        mark[0].Turn.Y = 40 * Sine(share);
        mark[0].Shift.Y = 0.04f * Sine(2 * share);
    }
}
