namespace Game;

// A chest is a body as well: what is in it cannot wait to get out.
public static partial class Motions
{
    /// <summary>What flies out comes last.</summary>
    public const int FirstCoin = 6;

    private const int Box = 1, Lid = 2, Treasure = 3, Lock = 4, Stowaway = 5;
    private const float WideOpen = 108;

    /// <summary>Once in a while it hops, so that nobody forgets it.</summary>
    public static void ChestWaits(float share, Span<Joint> joints)
    {
        Hide(joints);
        joints[Box].Shift.Y = 0.14f * Pulse(share, 0.72f, 0.86f);
        joints[Box].Stretch = 0.1f * Pulse(share, 0.7f, 0.8f) - 0.12f * Pulse(share, 0.64f, 0.73f) - 0.1f * Pulse(share, 0.84f, 0.93f);
    }

    /// <summary>Two eyes look out below the lid.</summary>
    public static void ChestShakes(float share, Span<Joint> joints)
    {
        float beat = MathF.Abs(Sine(2 * share));
        Hide(joints);
        joints[Box].Shift = new(0.03f * Sine(5 * share), 0.09f * beat, 0);
        joints[Box].Turn = new(0, 5 * Sine(3 * share), 5 * Sine(2 * share));
        joints[Box].Stretch = 0.06f * beat - 0.03f;
        joints[Lid].Turn.X = -14 - 12 * beat;
        joints[Stowaway].Shift = new(0.42f + 0.05f * Sine(share), 0.6f, 0.24f);
    }

    public static void ChestBursts(float share, Span<Joint> joints)
    {
        float crouch = Pulse(share, 0, 0.26f), leap = Pulse(share, 0.2f, 0.7f), open = Smooth(Math.Clamp((share - 0.2f) / 0.16f, 0, 1));
        float swing = 16 * MathF.Exp(-6 * share) * Sine(2.4f * share);
        OpenChest((WideOpen + swing) * open, joints);
        joints[Box].Shift.Y = 0.3f * leap;
        joints[Box].Stretch = 0.2f * Pulse(share, 0.18f, 0.5f) - 0.24f * crouch - 0.1f * Pulse(share, 0.66f, 0.85f);
        joints[Stowaway].Shift = new(0, 0.3f + open * (0.55f + 0.95f * Pulse(share, 0.2f, 0.95f)), 0.06f);
        joints[Stowaway].Turn.Y = 360 * Smooth(share);
        Throw(Math.Clamp((share - 0.2f) / 0.7f, 0, 1), joints);
    }

    public static void ChestStaysOpen(float share, Span<Joint> joints)
    {
        OpenChest(WideOpen + 1.5f * Sine(share), joints);
        joints[Stowaway].Shift = new(0, 0.85f + 0.04f * MathF.Abs(Sine(2 * share)), 0.06f);
        joints[Stowaway].Turn.Y = 16 * Sine(share);
        Throw(1, joints);
    }

    /// <summary>As the lid goes up, so does what is below it.</summary>
    public static void OpenChest(float degrees, Span<Joint> joints)
    {
        float open = Math.Clamp(degrees / 60, 0, 1);
        Hide(joints);
        joints[Lid].Turn.X = -degrees;
        joints[Treasure].Shift.Y = 0.26f * (open - 1);
        joints[Lock].Shift = new(0, -0.1f * open, 0);
        joints[Lock].Turn.Z = -24 * open;
    }

    private static void Hide(Span<Joint> joints)
    {
        joints[Treasure].Shift.Y = -0.26f;
        joints[Stowaway].Shift = new(0, 0.2f, 0);
        for (int i = FirstCoin; i < joints.Length; i++) joints[i].Shift = new(0, 0.3f, 0);
    }

    // Each piece flies in its own arc and comes to lie round the chest, where it can be seen.
    private static void Throw(float share, Span<Joint> joints)
    {
        for (int i = FirstCoin; i < joints.Length; i++)
        {
            int piece = i - FirstCoin;
            float angle = (piece - 3.5f) * 0.42f, far = 1.02f + 0.2f * (piece * 5 % 3), high = 1.2f + 0.3f * (piece * 3 % 4);
            var end = new Vector3(far * MathF.Sin(angle), 0.03f, far * MathF.Cos(angle) * 0.95f);
            joints[i].Shift = Vector3.Lerp(new(0, 0.7f, 0), end, share) + new Vector3(0, 4 * high * share * (1 - share), 0);
            joints[i].Turn = new(540 * (1 - share), 70 * piece, 0);
        }
    }
}
