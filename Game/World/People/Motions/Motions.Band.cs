namespace Game;

// What the band does, and those who listen to it. A whole bar of music is one round.
public static partial class Motions
{
    private static void Strum(float share, Span<Joint> joints)
    {
        Groove(share, joints);
        joints[Bodies.LeftArm].Turn = new(-62, 0, -30);
        joints[Bodies.RightArm].Turn = new(-46 + 16 * Sine(2 * share), 0, -26);
    }

    private static void Sing(float share, Span<Joint> joints)
    {
        Groove(share, joints);
        joints[Bodies.Head].Turn.X -= 10 + 6 * Sine(share);
        joints[Bodies.LeftArm].Turn = new(-130 - 25 * Sine(share), 0, -34);
        joints[Bodies.RightArm].Turn = new(-98, 0, -30);
    }

    private static void Beat(float share, Span<Joint> joints)
    {
        EachArm(joints, 78 + 34 * Sine(2 * share), 78 - 34 * Sine(2 * share), -6);
        joints[Bodies.Head].Turn += new Vector3(8 * Sine(2 * share), 10 * Sine(share), 0);
    }

    private static void PlayKeys(float share, Span<Joint> joints)
    {
        EachArm(joints, 66 + 10 * Sine(3 * share), 66 - 10 * Sine(3 * share), 6 + 14 * Sine(share));
        joints[Bodies.Trunk].Turn.Z += 6 * Sine(share);
        joints[Bodies.Head].Turn.X += 6;
    }

    private static void Blow(float share, Span<Joint> joints)
    {
        EachArm(joints, 74, 50, 42);
        joints[Bodies.Trunk].Turn.X -= 7 + 9 * Sine(share);
        joints[Bodies.Head].Turn.X += 8;
    }

    private static void Groove(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Shift.Y += 0.04f * MathF.Abs(Sine(share));
        joints[Bodies.Trunk].Turn += new Vector3(-3, 8 * Sine(share), 5 * Sine(share));
        joints[Bodies.Head].Turn.Z += 7 * Sine(share + 0.1f);
    }

    private static void Drink(float share, Span<Joint> joints)
    {
        float sip = Pulse(share, 0.3f, 0.8f);
        EachArm(joints, 28, 62 + 56 * sip, 14 + 26 * sip);
        joints[Bodies.Head].Turn.X -= 14 * sip;
    }
}
