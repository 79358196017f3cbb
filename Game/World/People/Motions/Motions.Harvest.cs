namespace Game;

// What the nuns of the fair do all day.
public static partial class Motions
{
    /// <summary>Up for an apple, a short tug, and down into the basket at her side.</summary>
    private static void Pick(float share, Span<Joint> joints)
    {
        float up = Smooth(Math.Clamp(3.4f * share, 0, 1)) - Smooth(Math.Clamp(3.4f * share - 1.9f, 0, 1)), tug = Pulse(share, 0.32f, 0.54f);
        EachArm(joints, 20 + 20 * up, 30 + 128 * up - 16 * tug, 4);
        joints[Bodies.Trunk].Turn += new Vector3(4 - 9 * up, 24 * (1 - up), 0);
        joints[Bodies.Trunk].Stretch += 0.08f * up - 0.03f;
        joints[Bodies.Head].Turn += new Vector3(6 - 20 * up, 0, 0);
    }

    /// <summary>A comb comes up out of the hive, is looked at with pleasure, and goes down again.</summary>
    private static void LiftComb(float share, Span<Joint> joints)
    {
        float raised = Smooth(Math.Clamp(3 * share, 0, 1)) - Smooth(Math.Clamp(3 * share - 2, 0, 1));
        SetArms(joints, 48 + 42 * raised, 20);
        joints[Bodies.Trunk].Turn.X += 10 - 14 * raised;
        joints[Bodies.Head].Turn += new Vector3(10 - 8 * raised, 0, 9 * Pulse(share, 0.35f, 0.65f));
    }

    /// <summary>The candles go down into the wax and drip off above it.</summary>
    private static void Dip(float share, Span<Joint> joints)
    {
        float raised = Smooth(Math.Clamp(2.6f * share, 0, 1)) - Smooth(Math.Clamp(4 * share - 3, 0, 1));
        SetArms(joints, 58 + 34 * raised, 14);
        joints[Bodies.Trunk].Turn.X += 8 * (1 - raised);
    }

    /// <summary>One foot after the other into the apples, and the skirts do what they like.</summary>
    private static void Trample(float share, Span<Joint> joints)
    {
        float beat = Sine(share);
        joints[Bodies.Trunk].Shift += new Vector3(0.05f * beat, 0.09f * MathF.Abs(beat), 0);
        joints[Bodies.Trunk].Stretch += 0.08f * MathF.Abs(beat) - 0.04f;
        joints[Bodies.Trunk].Turn += new Vector3(0, 12 * beat, 7 * beat);
        joints[Bodies.Head].Turn.Z -= 9 * beat;
        joints[Bodies.LeftFoot].Shift.Y += 0.2f * MathF.Max(0, beat);
        joints[Bodies.RightFoot].Shift.Y += 0.2f * MathF.Max(0, -beat);
        EachArm(joints, 70 + 30 * beat, 70 - 30 * beat, -38);
    }

    /// <summary>Both hands go round with the handle, and the whole body helps.</summary>
    private static void Crank(float share, Span<Joint> joints)
    {
        float ahead = Sine(share), aside = Sine(share + 0.25f);
        EachArm(joints, 84 + 18 * ahead, 88 + 18 * ahead, 14);
        joints[Bodies.LeftArm].Turn.Z += 26 * aside;
        joints[Bodies.RightArm].Turn.Z += 26 * aside;
        joints[Bodies.Trunk].Turn += new Vector3(3 + 5 * ahead, -14 * aside, -5 * aside);
        joints[Bodies.Head].Turn.X -= 6;
    }

    private static void Knead(float share, Span<Joint> joints)
    {
        float push = MathF.Abs(Sine(share)), hand = Sine(share / 2);
        EachArm(joints, 48 + 20 * push + 8 * hand, 48 + 20 * push - 8 * hand, 20);
        joints[Bodies.Trunk].Turn += new Vector3(3 + 6 * push, 5 * hand, 0);
        joints[Bodies.Head].Turn += new Vector3(-6, 0, 4 * hand);
        joints[Bodies.Trunk].Stretch -= 0.05f * push;
    }

    /// <summary>One more flower, a long thread, and a look at it from the side.</summary>
    private static void Bind(float share, Span<Joint> joints)
    {
        float drawn = Smooth(MathF.Min(1, 2.4f * MathF.Abs(share - 0.5f)));
        EachArm(joints, 58, 118 - 56 * drawn, 26 - 16 * (1 - drawn));
        joints[Bodies.Trunk].Turn += new Vector3(3, 8 - 8 * drawn, 0);
        joints[Bodies.Head].Turn += new Vector3(-4, 0, 11 * (1 - drawn));
    }

    /// <summary>Small rounds with the bag, and the tongue out.</summary>
    private static void Ice(float share, Span<Joint> joints)
    {
        EachArm(joints, 62, 74 + 9 * Sine(2 * share), 22 + 12 * Sine(2 * share + 0.25f));
        joints[Bodies.Trunk].Turn += new Vector3(4, 7 * Sine(share), 0);
        joints[Bodies.Head].Turn += new Vector3(-4, 0, 10 * Sine(share));
    }
}
