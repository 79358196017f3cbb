namespace Game;

// What the arms do, whatever the rest is doing. They replace the swing of a walk.
public static partial class Motions
{
    /// <summary>The arm that holds a lantern.</summary>
    public static void HoldLantern(float share, Span<Joint> joints) => joints[Bodies.RightArm].Turn = new(-75 + 3 * Sine(share), 0, -20);

    private static void Carry(float share, Span<Joint> joints) => SetArms(joints, 72, 24);
    private static void CarryLow(float share, Span<Joint> joints) => SetArms(joints, 48, 26);
    private static void FoldHands(float share, Span<Joint> joints) => SetArms(joints, 72 + 2 * Sine(share), 50);
    private static void OpenHands(float share, Span<Joint> joints) => SetArms(joints, 78 + 6 * Sine(share), 5);
    private static void Hug(float share, Span<Joint> joints) => SetArms(joints, 50 + 3 * Sine(2 * share), 68);
    private static void BlowHands(float share, Span<Joint> joints) => SetArms(joints, 105 + 4 * Sine(2 * share), 46);
    private static void HoldBelly(float share, Span<Joint> joints) => SetArms(joints, 34, 56);
    private static void HoldHead(float share, Span<Joint> joints) => SetArms(joints, 140 + 3 * Sine(share), 10);
    private static void RaiseArms(float share, Span<Joint> joints) => SetArms(joints, 165, -20);
    private static void HandsOnHips(float share, Span<Joint> joints) => SetArms(joints, -14, -12);
    private static void Drum(float share, Span<Joint> joints) =>
        EachArm(joints, 62 + 8 * MathF.Max(0, Sine(3 * share)), 62 + 8 * MathF.Max(0, -Sine(3 * share)), 20);
    private static void Clap(float share, Span<Joint> joints) => SetArms(joints, 85, 30 + 22 * Sine(2 * share));
    private static void Rejoice(float share, Span<Joint> joints) => SetArms(joints, 150 + 14 * Sine(2 * share), -18);
    private static void Wave(float share, Span<Joint> joints) => EachArm(joints, 10, 160, -10 - 18 * Sine(2 * share));
    private static void Explain(float share, Span<Joint> joints) => EachArm(joints, 50 + 22 * Sine(share), 50 - 22 * Sine(share), 4);
    private static void Knock(float share, Span<Joint> joints) => EachArm(joints, 5, 98 + 14 * Sine(3 * share), 18);
    private static void Pour(float share, Span<Joint> joints) => EachArm(joints, 58, 92 - 16 * Sine(share / 2), 28);
    private static void PutDown(float share, Span<Joint> joints) => SetArms(joints, 80 - 30 * MathF.Sin(share * MathF.PI), 26);
    private static void Lift(float share, Span<Joint> joints) => SetArms(joints, 115 + 55 * Sine(share), -6);
    private static void Aim(float share, Span<Joint> joints) => EachArm(joints, 88, 40 + 24 * Sine(share), 16);
    private static void Kick(float share, Span<Joint> joints) => EachArm(joints, 60 + 50 * Sine(share), 60 - 50 * Sine(share), -10);

    private static void CarryOnShoulder(float share, Span<Joint> joints) => EachArm(joints, 30, 150, 6);

    private static void Write(float share, Span<Joint> joints)
    {
        EachArm(joints, 62, 66 + 4 * Sine(3 * share), 30 + 8 * Sine(share));
        joints[Bodies.Head].Turn.X += 14;
    }

    private static void Read(float share, Span<Joint> joints)
    {
        SetArms(joints, 78, 30);
        joints[Bodies.Head].Turn += new Vector3(14, 10 * Sine(share), 0);
    }

    private static void Eat(float share, Span<Joint> joints)
    {
        EachArm(joints, 55, 92 + 32 * Sine(share), 36);
        joints[Bodies.Head].Turn.X += 8 - 6 * Sine(share);
    }

    private static void Wash(float share, Span<Joint> joints)
    {
        EachArm(joints, 110 + 28 * Sine(share), 60 + 30 * Sine(share + 0.25f), 44);
        joints[Bodies.Head].Turn.Z += 8 * Sine(share);
    }

    private static void Ladle(float share, Span<Joint> joints)
    {
        joints[Bodies.LeftArm].Turn = new(-55, 0, 10);
        joints[Bodies.RightArm].Turn = new(-72 + 10 * Sine(share), 0, -22 + 20 * Sine(share + 0.25f));
        joints[Bodies.Trunk].Turn.Y += 5 * Sine(share);
    }

    private static void Flex(float share, Span<Joint> joints)
    {
        float raised = MathF.Abs(Sine(share));
        EachArm(joints, -14, 135 + 35 * raised, 4);
        joints[Bodies.Trunk].Shift.Y += 0.05f * raised;
    }

    private static void Receive(float share, Span<Joint> joints)
    {
        float raised = Smooth(Math.Min(1, 2.5f * share));
        SetArms(joints, 95 * raised, 20 * raised);
        joints[Bodies.Head].Turn.X -= 10 * raised;
    }

    private static void PickUp(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Turn.X += 34 * MathF.Sin(share * MathF.PI);
        SetArms(joints, 40 + 32 * share, 24);
    }

    /// <summary>Up slowly, down fast.</summary>
    private static void Strike(float share, Span<Joint> joints)
    {
        float raised = share < 0.65f ? Smooth(share / 0.65f) : 1 - Smooth((share - 0.65f) / 0.35f);
        EachArm(joints, 45, 50 + 110 * raised, 14);
        joints[Bodies.Trunk].Turn += new Vector3(12 - 16 * raised, -8 * raised, 0);
    }

    private static void Sow(float share, Span<Joint> joints)
    {
        EachArm(joints, 62, 60, 20 - 50 * Sine(share / 2));
        joints[Bodies.Trunk].Turn += new Vector3(8, 20 * Sine(share), 0);
    }

    private static void Mow(float share, Span<Joint> joints)
    {
        EachArm(joints, 40, 62, 18);
        joints[Bodies.Trunk].Turn.Y += 38 * Sine(share);
    }

    private static void Arms(Span<Joint> joints, float forward, float inward)
    {
        joints[Bodies.LeftArm].Turn += new Vector3(-forward, 0, inward);
        joints[Bodies.RightArm].Turn += new Vector3(-forward, 0, -inward);
    }

    private static void SetArms(Span<Joint> joints, float forward, float inward) => EachArm(joints, forward, forward, inward);

    private static void EachArm(Span<Joint> joints, float left, float right, float inward)
    {
        joints[Bodies.LeftArm].Turn = new(-left, 0, inward);
        joints[Bodies.RightArm].Turn = new(-right, 0, -inward);
    }
}
