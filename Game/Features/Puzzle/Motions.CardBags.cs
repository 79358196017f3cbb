namespace Game;

// A bag is soft: it swells before it bursts. Its neck is made of six flaps, each on a joint of its own that says which way it looks.
public static partial class Motions
{
    public const int Flaps = 6;

    private const int Bag = 1, Cord = 2, FirstFlap = 3, FirstCard = FirstFlap + 2 * Flaps;

    public static void BagWaits(float share, Span<Joint> joints)
    {
        Tie(joints, open: 0);
        joints[Bag].Stretch = 0.03f * Sine(share) + 0.1f * Pulse(share, 0.7f, 0.82f) - 0.1f * Pulse(share, 0.62f, 0.72f);
        joints[Bag].Turn.Z = 7 * Sine(4 * share) * Pulse(share, 0.7f, 0.95f);
    }

    /// <summary>Something inside pushes against the cloth, now here, now there.</summary>
    public static void BagShakes(float share, Span<Joint> joints)
    {
        Tie(joints, open: 0.12f * MathF.Abs(Sine(2 * share)));
        joints[Bag].Shift = new(0.06f * Sine(3 * share), 0.1f * MathF.Abs(Sine(2 * share)), 0);
        joints[Bag].Turn = new(4 * Sine(3 * share), 8 * Sine(share), 13 * Sine(2 * share + 0.1f));
        joints[Bag].Stretch = 0.16f * Sine(4 * share);
        for (int card = 0; card < 2; card++) joints[FirstCard + card].Shift.Y += 0.34f * MathF.Abs(Sine(2 * share + 0.25f * card));
    }

    public static void BagBursts(float share, Span<Joint> joints)
    {
        float open = Smooth(Math.Clamp((share - 0.22f) / 0.16f, 0, 1));
        Tie(joints, open + 0.25f * Pulse(share, 0.32f, 0.6f));
        joints[Bag].Shift.Y = 0.24f * Pulse(share, 0.2f, 0.7f);
        joints[Bag].Stretch = 0.26f * Pulse(share, 0.2f, 0.5f) - 0.26f * Pulse(share, 0, 0.26f) - 0.1f * Pulse(share, 0.64f, 0.85f);
        Fan(Math.Clamp((share - 0.24f) / 0.5f, 0, 1), 0.5f * Pulse(share, 0.24f, 0.9f), joints);
    }

    public static void BagStaysOpen(float share, Span<Joint> joints)
    {
        Tie(joints, open: 1 + 0.04f * Sine(share));
        Fan(1, 0.04f * Sine(share), joints);
    }

    // The cord flies off and comes to lie beside the bag.
    private static void Tie(Span<Joint> joints, float open)
    {
        float gone = Math.Clamp(open * 1.4f - 0.4f, 0, 1);
        joints[Cord].Shift = new(0.62f * gone, -0.86f * gone + 3.2f * gone * (1 - gone), 0.5f * gone);
        joints[Cord].Turn.Y = 300 * gone;
        for (int i = 0; i < Flaps; i++)
        {
            joints[FirstFlap + 2 * i].Turn.Y = 360f / Flaps * i;
            joints[FirstFlap + 2 * i + 1].Turn.X = 104 * open - 4;
        }
        for (int i = FirstCard; i < joints.Length; i++) joints[i].Shift.Y = -0.5f;
    }

    private static void Fan(float share, float leap, Span<Joint> joints)
    {
        int cards = joints.Length - FirstCard;
        float risen = 1 - (1 - share) * (1 - share);
        for (int i = 0; i < cards; i++)
        {
            float fromMiddle = i - (cards - 1) / 2f;
            joints[FirstCard + i].Shift = new(0.3f * fromMiddle * risen, (0.56f - 0.045f * fromMiddle * fromMiddle) * risen - 0.5f * (1 - risen) + leap,
                0.03f * i);
            joints[FirstCard + i].Turn = new(0, 280 * (1 - risen), -13 * fromMiddle * risen);
        }
    }
}
