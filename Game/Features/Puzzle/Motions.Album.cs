namespace Game;

// What small people in the scenes of the album do.
public static partial class Motions
{
    public static readonly Motion
        Cheering = new("Cheering", 1.2f, Join(Sit, Rejoice)),
        Hitting = new("Hitting", 1.2f, Join(Stand, HitHard)),
        Beating = new("Beating", 0.7f, Join(Stand, Drum)),
        Chasing = new("Chasing", 0.42f, Join(Run, Grab)),
        SnowAngel = new("SnowAngel", 1.8f, Join(Lie, FlapArms)),
        Sledging = new("Sledging", 0.8f, Join(Sit, Rejoice)),
        Skating = new("Skating", 1.1f, Join(Stand, Wobble)),
        Throwing = new("Throwing", 1.6f, Join(Stand, Pitch)),
        Singing = new("Singing", 2, Join(Stand, Read, Sway)),
        Treading = new("Treading", 0.9f, Join(Stand, Tread)),
        Reaching = new("Reaching", 0.9f, Join(Jump, RaiseArms));

    private static void HitHard(float share, Span<Joint> joints)
    {
        float raised = share < 0.62f ? Smooth(share / 0.62f) : 1 - Smooth(Math.Min(1, (share - 0.62f) / 0.14f));
        SetArms(joints, 42 + 125 * raised, 24);
        joints[Bodies.Trunk].Turn.X += 22 - 34 * raised;
        joints[Bodies.Trunk].Stretch += 0.08f * raised - 0.04f;
    }

    private static void Grab(float share, Span<Joint> joints) => SetArms(joints, 88 + 8 * Sine(share), 2);

    private static void FlapArms(float share, Span<Joint> joints) => SetArms(joints, 0, -44 - 38 * Sine(share));

    private static void Wobble(float share, Span<Joint> joints)
    {
        EachArm(joints, 100 + 60 * Sine(share), 100 - 60 * Sine(share), -34);
        joints[Bodies.Trunk].Turn += new Vector3(10 * Sine(2 * share), 0, 12 * Sine(share));
        Feet(joints, default, 0);
        joints[Bodies.LeftFoot].Shift.Z += 0.16f * Sine(share);
        joints[Bodies.RightFoot].Shift.Z -= 0.16f * Sine(share);
    }

    private static void Pitch(float share, Span<Joint> joints)
    {
        float back = Pulse(share, 0, 0.5f), ahead = Pulse(share, 0.42f, 0.8f);
        EachArm(joints, 30, 60 + 110 * back + 20 * ahead, -10);
        joints[Bodies.Trunk].Turn += new Vector3(16 * ahead - 12 * back, 20 * ahead - 20 * back, 0);
    }

    private static void Tread(float share, Span<Joint> joints)
    {
        joints[Bodies.Whole].Shift.Y += 0.16f * MathF.Abs(Sine(share));
        joints[Bodies.Trunk].Turn.Z += 6 * Sine(share);
        SetArms(joints, 20, -40);
    }
}
