namespace Engine;

/// <summary>One of the tones a voice is made of: its pitch as a multiple of the note's, its strength, and the seconds in which it fades to a third.</summary>
public readonly record struct Partial(float Pitch, float Strength, float Fades);

/// <summary>What a note is played on.</summary>
public sealed record Voice(float Attack, params Partial[] Partials)
{
    /// <summary>A plucked string.</summary>
    public static readonly Voice String = new(0.004f, new(1, 1, 0.4f), new(2, 0.42f, 0.26f), new(3, 0.22f, 0.17f), new(4, 0.1f, 0.11f), new(5, 0.05f, 0.08f));

    /// <summary>A small bell: its tones are no multiples of each other, which makes it glitter.</summary>
    public static readonly Voice Bell = new(0.003f, new(1, 1, 0.42f), new(2.01f, 0.3f, 0.28f), new(3.02f, 0.16f, 0.17f), new(4.17f, 0.12f, 0.11f),
        new(5.43f, 0.06f, 0.06f));

    /// <summary>A wooden bar struck with a soft mallet.</summary>
    public static readonly Voice Wood = new(0.002f, new(1, 1, 0.11f), new(3.93f, 0.22f, 0.04f), new(9.2f, 0.06f, 0.015f));

    /// <summary>A breath of air, for what lies under a melody.</summary>
    public static readonly Voice Air = new(0.9f, new(1, 1, 1.6f), new(1.003f, 0.7f, 1.5f), new(2, 0.16f, 0.9f));
}
