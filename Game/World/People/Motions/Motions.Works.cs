namespace Game;

// The work that tells from afar what a house is for.
public static partial class Motions
{
    /// <summary>Tongs hold the piece. The hammer goes up, waits a moment, falls and bounces.</summary>
    private static void Hammer(float share, Span<Joint> joints)
    {
        float raised = share switch
        {
            < 0.45f => Smooth(share / 0.45f),
            < 0.58f => 1,
            < 0.7f => 1 - (share - 0.58f) * (share - 0.58f) / 0.0144f,
            _ => 0.16f * MathF.Sin((share - 0.7f) / 0.3f * MathF.PI),
        };
        joints[Bodies.LeftArm].Turn = new(-68, 0, 30);
        joints[Bodies.RightArm].Turn = new(-44 - 112 * raised, 0, 46 * raised - 16); // past the head, not through it
        joints[Bodies.Trunk].Turn += new Vector3(15 - 22 * raised, -14 * raised, 0);
        joints[Bodies.Trunk].Stretch += 0.07f * raised - 0.03f;
        joints[Bodies.Head].Turn.X += 10 - 12 * raised;
    }

    /// <summary>Both hands lead a long paddle round the kettle, and the whole body goes with it.</summary>
    private static void Stir(float share, Span<Joint> joints)
    {
        float ahead = Sine(share), aside = Sine(share + 0.25f);
        EachArm(joints, 70 + 16 * ahead, 78 + 16 * ahead, 22);
        joints[Bodies.LeftArm].Turn.Z += 20 * aside;
        joints[Bodies.RightArm].Turn.Z += 20 * aside;
        joints[Bodies.Trunk].Turn += new Vector3(9 + 8 * ahead, -9 * aside, -6 * aside);
        joints[Bodies.Head].Turn += new Vector3(8, 8 * aside, 0);
    }

    /// <summary>Bends over somebody, draws a long thread and looks pleased with the stitch.</summary>
    private static void Stitch(float share, Span<Joint> joints)
    {
        float drawn = Smooth(MathF.Min(1, 2.2f * MathF.Abs(share - 0.5f)));
        EachArm(joints, 50, 142 - 92 * drawn, 30 - 18 * (1 - drawn));
        joints[Bodies.Trunk].Turn += new Vector3(8 + 14 * drawn, 8 - 8 * drawn, 0);
        joints[Bodies.Head].Turn += new Vector3(12 * drawn, 0, 8 * (1 - drawn));
    }

    /// <summary>Leans into the handles of a cart.</summary>
    private static void Push(float share, Span<Joint> joints)
    {
        SetArms(joints, 52 + 3 * Sine(2 * share), 2);
        joints[Bodies.Trunk].Turn.X += 13;
        joints[Bodies.Head].Turn.X -= 9;
    }

    /// <summary>Something slippery leaps from hand to hand.</summary>
    private static void Fumble(float share, Span<Joint> joints)
    {
        float side = Sine(share + 0.25f);
        EachArm(joints, 82 - 24 * side, 82 + 24 * side, 8);
        joints[Bodies.Trunk].Turn += new Vector3(4 * Sine(2 * share), -12 * side, -7 * side);
        joints[Bodies.Head].Turn += new Vector3(-14 * MathF.Abs(Sine(share)), 8 * side, 0);
        joints[side > 0 ? Bodies.LeftFoot : Bodies.RightFoot].Shift.Y += 0.1f * MathF.Abs(side);
    }

    /// <summary>Pulls at something that does not move, rests, and pulls again.</summary>
    private static void Tug(float share, Span<Joint> joints)
    {
        float strain = Strain(share);
        SetArms(joints, 66 + 10 * strain, 30);
        joints[Bodies.Trunk].Turn.X += 12 - 34 * strain;
        joints[Bodies.Trunk].Shift += new Vector3(0.012f * strain * Sine(9 * share), 0, -0.1f * strain);
        joints[Bodies.Head].Turn.X += 20 * strain;
        Feet(joints, new(0, 0, 0.12f * strain), -14 * strain);
    }

    /// <summary>How hard somebody tugs at that moment, from 0 to 1.</summary>
    internal static float Strain(float share) => Smooth(Math.Clamp(4 * share, 0, 1)) - Smooth(Math.Clamp(5 * share - 4, 0, 1));

    /// <summary>When a stroke of a sword hits, as a share of its length.</summary>
    internal const float FencingHits = 0.5f;

    /// <summary>Takes aim, strikes with all his weight and steps back.</summary>
    private static void Fence(float share, Span<Joint> joints)
    {
        float raised = share < FencingHits ? Smooth(MathF.Min(1, share / 0.36f)) : 0, cut = Smooth(Math.Clamp((share - 0.4f) / (FencingHits - 0.4f), 0, 1))
            - Smooth(Math.Clamp((share - 0.68f) / 0.32f, 0, 1));
        joints[Bodies.LeftArm].Turn = new(-24 - 26 * cut, 0, 34);
        joints[Bodies.RightArm].Turn = new(float.Lerp(-62 - 84 * raised, -48, cut), 0, 12 * raised - 18 * cut);
        joints[Bodies.Trunk].Turn += new Vector3(16 * cut - 9 * raised, 16 * raised - 20 * cut, 0);
        joints[Bodies.Trunk].Shift += new Vector3(0, 0, 0.12f * cut - 0.04f * raised);
        joints[Bodies.RightFoot].Shift += new Vector3(0, 0, 0.16f * cut);
        joints[Bodies.LeftFoot].Shift -= new Vector3(0, 0, 0.06f * cut);
    }
}
