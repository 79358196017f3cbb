namespace Game;

/// <summary>Every short sound of the game. All keep to five notes (1 2 3 5 6), so whichever meet fit together, and the music too.</summary>
public static partial class Sounds
{
    // What is heard often is soft. The music lies at -26.
    private const float Faint = -30, Soft = -24, Clear = -20, Great = -16;

    // A hand damps them, so that they do not ring on over what comes next.
    private static readonly Voice
        Harp = Voice.Harp with { Release = 0.7f }, Bell = Voice.Bell with { Release = 1 }, Celesta = Voice.Celesta with { Release = 0.8f },
        Piano = Voice.Piano with { Release = 0.8f };

    public static readonly Clip
        Tap = Play(Soft, Voice.Marimba, 0.05f, "1'"),
        Pick = Play(Soft, Voice.Pizzicato, 0.05f, "5"),
        Tab = Play(Soft, Voice.Marimba, 0.05f, "5"),
        ShowUi = Play(Soft, Harp, 0.05f, "351'", strength: 0.6f),
        CloseUi = Play(Soft, Harp, 0.05f, "53", strength: 0.5f),
        SelectUi = Play(Soft, Voice.Marimba, 0.045f, "36"),
        Refusal = Play(Soft, Voice.Clarinet, 0.12f, "3,2,-", strength: 0.5f), // a shake of the head, no more

        // Bought again at once, it climbs a step each time, and down again from the top.
        Star = Write(Clear, tune =>
        {
            tune.Play(Celesta, 0.06f, "351'");
            tune.Play(Voice.Pizzicato, 0.06f, "1..", strength: 0.5f);
        }).Then(Each(Faint, Celesta, "2' 3' 5' 6' 1'' 6' 5' 3' 2' 1'")),

        // The house pays many times a minute, so it never says quite the same.
        Money = Play(Faint, Celesta, 0.055f, "3'5'").InTurnWith(Each(Faint, Celesta, "2'5' 5'6' 1'3' 3'6' 2'3'")),
        Coin = Play(Soft, Bell, 0.05f, "3'5'1''", strength: 0.6f),
        Ring = Play(Soft, Voice.Bell, 0.11f, "5'5'-"), // the bell on the desk, struck twice
        DiamondCost = Play(Soft, Bell, 0.08f, "6'3'", strength: 0.6f),
        Diamond = Play(Clear, Celesta, 0.05f, "5'6'2''3''5''"),

        TaskSuccess = Write(Clear, tune =>
        {
            tune.Play(Voice.Marimba, 0.09f, "561'", strength: 0.6f);
            tune.Play(Bell, 0.09f, "...3'");
        }),
        Unlock = Write(Clear, tune =>
        {
            tune.Play(Harp, 0.08f, "1,5,1351'");
            tune.Play(Bell, 0.08f, "......3'.5'", strength: 0.6f);
        }),
        PurchaseSuccess = Write(Clear, tune =>
        {
            tune.Play(Harp, 0.09f, "3.5.1'..2'3'");
            tune.Play(Piano, 0.09f, "1,.......5");
            tune.Play(Bell, 0.09f, "........3'.5'", strength: 0.6f);
        }),
        Lottery = Write(Clear, tune =>
        {
            tune.Play(Voice.Marimba, 0.07f, "1.2.3.5.6.1'.2'");
            tune.Play(Bell, 0.07f, "..............3'5'", strength: 0.7f);
        }),
        Composite = Write(Clear, tune =>
        {
            tune.Play(Voice.Marimba, 0.06f, "35");
            tune.Play(Bell, 0.06f, "..1'.3'", strength: 0.6f);
        }),
        Morning = Write(Clear, tune =>
        {
            tune.Play(Harp, 0.17f, "3.5.1'..2'3'");
            tune.Play(Voice.Flute, 0.085f, "....................5'.3'5'-", strength: 0.3f, side: 0.6f); // a bird
        }),
        Night = Write(Clear, tune =>
        {
            tune.Play(Piano, 0.24f, "3'.2'.1'.5---");
            tune.Play(Bell, 0.24f, "......1---", strength: 0.4f);
        });

    /// <summary>All of them, and what is heard in their place.</summary>
    public static IEnumerable<Clip> All => typeof(Sounds).GetFields().Select(sound => (Clip)sound.GetValue(null)!).SelectMany(clip => clip.Next.Prepend(clip));

    private static Clip Play(float loudness, Voice voice, float step, string strip, float strength = 1) =>
        Write(loudness, tune => tune.Play(voice, step, strip, strength));

    private static Clip[] Each(float loudness, Voice voice, string strips) => [.. strips.Split(' ').Select(strip => Play(loudness, voice, 0.055f, strip))];

    private static Clip Write(float loudness, Action<Tune> write) => new(tune =>
    {
        tune.Loudness = loudness;
        write(tune);
    }) { IsGreat = loudness >= Great };
}
