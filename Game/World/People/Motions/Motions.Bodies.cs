namespace Game;

// What trunk, head and feet do. Every pose adds to what is there, so poses can be joined.
public static partial class Motions
{
    private const float SeatHeight = 0.3f, BedHeight = 0.75f;

    private static void Stand(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Shift.Y += 0.014f * Sine(share);
        joints[Bodies.Head].Turn.Z += 2 * Sine(share);
        Arms(joints, forward: 2 * Sine(share), inward: 8);
    }

    /// <summary>Breathes twice and looks aside once.</summary>
    private static void Rest(float share, Span<Joint> joints)
    {
        Stand(2 * share, joints);
        joints[Bodies.Head].Turn.Y += 28 * (Smooth(Math.Clamp(10 * share - 5, 0, 1)) - Smooth(Math.Clamp(10 * share - 8, 0, 1)));
    }

    private static void Breathe(float share, Span<Joint> joints) => joints[Bodies.Trunk].Shift.Z += 0.02f * Sine(share);

    // While a foot is down it goes back as fast as the ground: a quarter of the stride to either side in half a round.
    private static void Step(float share, Span<Joint> joints) => Stride(share, joints, reach: 0.25f, lift: 0.1f, bounce: 0.045f, swing: 32);

    private static void Limp(float share, Span<Joint> joints) => Stride(share, joints, reach: 0.2f, lift: 0.05f, bounce: 0.02f, swing: 10);

    private static void Run(float share, Span<Joint> joints)
    {
        Stride(share, joints, reach: 0.4f, lift: 0.16f, bounce: 0.1f, swing: 60);
        joints[Bodies.Trunk].Turn.X += 10;
    }

    private static void Skip(float share, Span<Joint> joints)
    {
        Stride(share, joints, reach: 0.3f, lift: 0.14f, bounce: 0.16f, swing: 50);
        joints[Bodies.Head].Turn.Z += 8 * Sine(share);
        Arms(joints, forward: 20, inward: -25);
    }

    private static void Stride(float share, Span<Joint> joints, float reach, float lift, float bounce, float swing)
    {
        float wave = Sine(share + 0.125f);
        joints[Bodies.Trunk].Shift.Y += 1.4f * bounce * MathF.Abs(Sine(share));
        joints[Bodies.Trunk].Stretch += bounce * (1.6f * MathF.Abs(Sine(share)) - 0.8f);
        joints[Bodies.Trunk].Turn += new Vector3(3, 5 * wave, 3 * wave);
        joints[Bodies.Head].Turn += new Vector3(0, -4 * wave, -2 * wave);
        joints[Bodies.LeftArm].Turn += new Vector3(swing * wave, 0, 10);
        joints[Bodies.RightArm].Turn += new Vector3(-swing * wave, 0, -10);
        Foot(ref joints[Bodies.LeftFoot], share % 1);
        Foot(ref joints[Bodies.RightFoot], (share + 0.5f) % 1);

        void Foot(ref Joint foot, float part)
        {
            if (part < 0.5f)
            {
                foot.Shift.Z += reach * (1 - 4 * part);
                foot.Turn.X -= 35 * reach * (1 - 4 * part); // the leg comes from the hip
                return;
            }
            float flight = 2 * part - 1;
            foot.Shift += new Vector3(0, lift * MathF.Sin(flight * MathF.PI), reach * (2 * Smooth(flight) - 1));
            foot.Turn.X += 30 * MathF.Sin(flight * MathF.Tau);
        }
    }

    private static void Sit(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Shift.Y += SeatHeight + 0.008f * Sine(share);
        Feet(joints, new(0, SeatHeight - 0.02f, 0.26f), -12);
        joints[Bodies.Head].Turn.Z += 2.5f * Sine(share);
        Arms(joints, forward: 28, inward: 12);
    }

    /// <summary>On the back, on a bed whose middle is under the node; the head lies behind.</summary>
    private static void Lie(float share, Span<Joint> joints)
    {
        joints[Bodies.Whole].Turn.X -= 90;
        joints[Bodies.Whole].Shift += new Vector3(0, BedHeight, 0.75f);
        Arms(joints, forward: 8, inward: 14);
    }

    private static void Stoop(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Turn.X += 18 + 2 * Sine(share);
        joints[Bodies.Head].Turn.X += 6;
    }

    private static void Bow(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Turn.X += 6 + 2 * Sine(share);
        joints[Bodies.Head].Turn.X += 16 + 2 * Sine(share);
    }

    private static void LookUp(float share, Span<Joint> joints) => joints[Bodies.Head].Turn.X -= 16 + 3 * Sine(share);
    private static void LookRound(float share, Span<Joint> joints) => joints[Bodies.Head].Turn.Y += 35 * Sine(share);
    private static void Nod(float share, Span<Joint> joints) => joints[Bodies.Head].Turn.X += 8 + 8 * Sine(2 * share);

    private static void Sway(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Turn.Z += 7 * Sine(share);
        joints[Bodies.Head].Turn.Z += 5 * Sine(share + 0.1f);
    }

    private static void Shiver(float share, Span<Joint> joints)
    {
        joints[Bodies.Trunk].Shift.X += 0.015f * Sine(8 * share);
        joints[Bodies.Head].Turn.Y += 4 * Sine(8 * share + 0.3f);
    }

    private static void Dance(float share, Span<Joint> joints)
    {
        float beat = Sine(share);
        joints[Bodies.Trunk].Shift += new Vector3(0.07f * beat, 0.06f * MathF.Abs(Sine(share)), 0);
        joints[Bodies.Trunk].Turn += new Vector3(0, 18 * beat, 8 * beat);
        joints[Bodies.LeftFoot].Shift.Y += 0.08f * MathF.Max(0, beat);
        joints[Bodies.RightFoot].Shift.Y += 0.08f * MathF.Max(0, -beat);
        joints[Bodies.LeftArm].Turn += new Vector3(-80 - 40 * beat, 0, 0);
        joints[Bodies.RightArm].Turn += new Vector3(-80 + 40 * beat, 0, 0);
    }

    // Crouches, leaps, lands softly and comes to rest.
    private static void Jump(float share, Span<Joint> joints)
    {
        float crouch = Pulse(share, 0, 0.28f) + 0.8f * Pulse(share, 0.68f, 0.95f), flight = Pulse(share, 0.2f, 0.74f), speed = Pulse(share, 0.16f, 0.36f);
        joints[Bodies.Whole].Shift.Y += 0.42f * flight;
        joints[Bodies.Trunk].Stretch += 0.16f * speed - 0.2f * crouch;
        joints[Bodies.Head].Turn.X += 14 * crouch - 12 * flight;
        Feet(joints, default, 32 * flight);
        Arms(joints, forward: 165 * flight - 35 * crouch, inward: -14 - 10 * flight);
    }

    /// <summary>From 0 to 1 and back between two moments.</summary>
    private static float Pulse(float share, float from, float to) => share <= from || share >= to ? 0 : MathF.Sin((share - from) / (to - from) * MathF.PI);

    private static void Spin(float share, Span<Joint> joints)
    {
        joints[Bodies.Whole].Turn.Y += 360 * Smooth(share);
        joints[Bodies.Whole].Shift.Y += 0.12f * MathF.Sin(share * MathF.PI);
        Arms(joints, forward: 0, inward: -50 * MathF.Sin(share * MathF.PI));
    }

    private static void FallBack(float share, Span<Joint> joints)
    {
        float fallen = Smooth(Math.Clamp(2 * share - 0.6f, 0, 1));
        joints[Bodies.Whole].Turn.X -= 88 * fallen;
        joints[Bodies.Whole].Shift.Y += 0.3f * fallen;
        joints[Bodies.Trunk].Turn.Z += 8 * Sine(2 * share) * (1 - fallen);
        Arms(joints, forward: 60 * (1 - fallen), inward: -50 * fallen);
    }

    private static void FallAside(float share, Span<Joint> joints)
    {
        float fallen = Smooth(Math.Clamp(2 * share - 0.8f, 0, 1));
        joints[Bodies.Whole].Turn.Z += 88 * fallen;
        joints[Bodies.Whole].Shift.Y += 0.3f * fallen;
        HoldHead(share, joints);
    }

    private static void Collapse(float share, Span<Joint> joints)
    {
        float fallen = Smooth(Math.Clamp(1.6f * share - 0.5f, 0, 1));
        joints[Bodies.Whole].Turn.X += 86 * fallen;
        joints[Bodies.Whole].Shift.Y += 0.28f * fallen;
        joints[Bodies.Head].Turn.Y += 60 * fallen;
        HoldBelly(share, joints);
    }

    private static void Feet(Span<Joint> joints, Vector3 shift, float pitch)
    {
        foreach (int foot in (ReadOnlySpan<int>)[Bodies.LeftFoot, Bodies.RightFoot])
        {
            joints[foot].Shift += shift;
            joints[foot].Turn.X += pitch;
        }
    }

    private static float Sine(float turns) => MathF.Sin(turns * MathF.Tau);
    private static float Smooth(float t) => t * t * (3 - 2 * t);
}
