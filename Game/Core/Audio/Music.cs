namespace Game;

/// <summary>The three loops, one for each mood. They stay in the background.</summary>
public static class Music
{
    /// <summary>For snow and dusk: few bells over long breaths.</summary>
    public static readonly Clip Calm = Loop(0.42f,
        new(Voice.Air, "0.......4.......2.......1.......0.......4.......3.......1.......", -1, 0.5f),
        new(Voice.String, "0.2.5.2.4.2.7.4.2.5.7.5.1.3.6.3.0.2.5.7.4.7.9.7.3.5.8.5.1.3.6...", 0, 0.35f),
        new(Voice.Bell, "....9.......a..........c....9.7.........9...7.........5...7.....", 0, 0.28f));

    /// <summary>For bright days: a harp that walks and a melody that rests often.</summary>
    public static readonly Clip Bright = Loop(0.27f,
        new(Voice.Air, "0...............4...............3...............1...............0...............4...............2...............1...............", -1, 0.35f),
        new(Voice.String, "0.5.2.5.7.5.2.5.4.7.5.7.9.7.5.7.3.8.5.8.a.8.5.8.1.6.3.6.8.6.3.6.0.5.2.5.7.5.2.5.4.7.5.7.9.7.5.7.2.7.5.7.9.7.5.7.1.6.3.6.8.6.3...", 0, 0.4f),
        new(Voice.Bell, "....a...9...7.......9...a...c.......d...c...a.......8...6...........a...9...7...5...7...9...........c...a...9...7...6...8.......", 0, 0.26f));

    /// <summary>For the harvest: wood that dances.</summary>
    public static readonly Clip Lively = Loop(0.2f,
        new(Voice.Wood, "0..50..50..50..54..74..74..74..73..83..83..83..81..61..61..61..60..50..52..52..54..74..74..74..72..72..73..83..81..61..60..50..5", 0, 0.7f),
        new(Voice.String, "5.7.a...9.7.5...7.9.c...a.9.7...8.a.d...c.a.8...6.8.b...a.8.6...a...9.7.9.a.....c...a.9.7.9.....d.c.a...8.a.c...b.a.8...7.5.....", 0, 0.4f),
        new(Voice.String, "0.......0.......4.......4.......3.......3.......1.......1.......0.......2.......4.......4.......2.......3.......1.......0.......", -1, 0.5f));

    private static Clip Loop(float step, params Part[] parts) => new(tune =>
    {
        tune.Loudness = 0.16f;
        tune.Round = step * parts[0].Strip.Length;
        foreach (var part in parts) tune.Play(part.Voice, step, part.Strip, part.Octave, part.Strength);
    });

    private sealed record Part(Voice Voice, string Strip, int Octave, float Strength);
}
