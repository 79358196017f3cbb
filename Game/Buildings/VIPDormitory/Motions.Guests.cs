namespace Game;

// A noble guest turns from side to side in bed, and sits up in the end.
public static partial class Motions
{
    private static void FeelPea(float share, Span<Joint> joints)
    {
        float upright = Smooth(Math.Clamp(16 * (share - 0.55f), 0, 1)) - Smooth(Math.Clamp(10 * (share - 0.85f), 0, 1));
        joints[Bodies.Whole].Turn.X += 62 * upright;
        joints[Bodies.Whole].Shift.Y -= 0.1f * upright;
        joints[Bodies.Trunk].Turn.Y += (1 - upright) * 26 * Sine(3 * share);
        joints[Bodies.Head].Turn.Y += (1 - upright) * 34 * Sine(3 * share) + upright * 45 * Sine(6 * share);
    }
}
