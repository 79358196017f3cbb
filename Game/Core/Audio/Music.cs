namespace Game;

/// <summary>
/// The loops. All of them have the theme of the house and differ in key, pace and players; by night few of these are awake.
/// Every key has the five notes that the effects are made of, so an effect fits wherever it falls.
/// </summary>
public static partial class Music
{
    private const float Quiet = -28;

    private static readonly Scale
        InD = new(293.66f, Scale.Major), InG = new(196, Scale.Major), InA = new(220, Scale.Major), InB = new(246.94f, Scale.Dorian);

    // Who plays a tune damps each note when the next one comes.
    private static readonly Player
        Harp = new(Voice.Harp with { Release = 0.35f }, 1, 0.15f), Waves = new(Voice.Harp, 0.27f, -0.3f),
        Piano = new(Voice.Piano with { Release = 0.35f }, 1, -0.1f), Chords = new(Voice.Piano with { Release = 0.5f }, 0.4f, -0.2f),
        Mandolin = new(Voice.Mandolin with { Release = 0.15f }, 0.8f, 0.3f), Chops = new(Voice.Mandolin, 0.35f, -0.4f),
        Pizzicato = new(Voice.Pizzicato, 0.5f, -0.3f), Bass = new(Voice.Bass, 0.6f),
        Bells = new(Voice.Bell, 0.5f, 0.4f), Celesta = new(Voice.Celesta with { Release = 0.35f }, 1, 0.3f),
        MusicBox = new(Voice.MusicBox with { Release = 0.35f }, 0.9f, 0.3f), Mallet = new(Voice.Marimba, 0.7f, 0.5f),
        Flute = new(Voice.Flute, 0.7f, 0.25f), Clarinet = new(Voice.Clarinet, 0.7f, -0.2f), Choir = new(Voice.Choir, 0.3f),
        Brush = new(Voice.Brush, 0.3f, 0.3f), Sweep = new(Voice.Sweep, 0.3f, 0.3f), Sleigh = new(Voice.Sleigh, 0.2f, 0.4f),
        Heel = new(Voice.Heel, 0.3f), Clap = new(Voice.Clap, 0.3f, 0.2f);

    // For any chord. Brushes on different notes differ a little.
    private const string
        Wave = "1,5,1315,15, | 1,3,5,1315,3, | 1,5,12315,1", Ripple = "1,-5,-3-5,- | 1,-5,-1-5,-",
        Steady = "1,,--5,,", Walking = "1,,-3,,-5,,-6,,-", Once = "1,,-------", Backbeat = "..1...2. | ..3...1. | ..2...3.";

    private static readonly Role Hum = Softly(Choir).Walks("1,-------");

    private static readonly Role[]
        Strum = [Up(Bass).Walks("1,,-.."), Chops.Walks("..3...3."), Chops.Walks("..5...5.")],
        Stroll = [Up(Bass).Walks("1,,-..5,,-.."), .. Strum[1..]],
        Beat = [Bass.Walks(Walking), Chops.Walks("..3...3."), Chops.Walks("..5...5."), Heel.Walks("1,..1,1,..."), Clap.Walks("..1...1."),
            Brush.Walks("1.2.1.3.")],
        Turn = [Up(Bass).Walks("1,,-...."), Chords.Walks("..3-3-"), Chords.Walks("..5-5-")];

    // Small speakers leave out the lowest notes. Where hardly anything else plays, they are doubled an octave or two higher.
    public static readonly Clip
        // A morning: harp, bells and a flute.
        Bright = Loop(new(InD, 0.28f),
            new(ThemeChords, Harp.Sings(Theme), Waves.Walks(Wave), Mallet.Sings(Nod)),
            new(VariedChords, Flute.Sings(Varied), Clarinet.Sings(Under),
                Down(Pizzicato).Walks("..3...3."), Down(Pizzicato).Walks("..5..5.."), Down(Bass).Sings(Ground), Brush.Walks(Backbeat)),
            new(MiddleChords, Clarinet.Sings(Middle), Bells.Sings(Answer), Waves.Walks(Ripple), Bass.Walks(Once)),
            new(ThemeChords, Harp.Sings(Theme), Up(Softly(Bells)).Sings(Theme), Softly(Flute).Sings(Beside), Mallet.Sings(Nod),
                Waves.Walks(Wave), Down(Bass).Sings(Ground), Brush.Walks(Backbeat)),
            new(EndChords, Bells.Sings(End), Softly(Harp).Walks(Wave), Up(Waves).Walks("1---5---"))),

        BrightAfternoon = Loop(new(InD, 0.26f),
            new(ErrandChords, Up(Softly(Piano)).Sings(Errands), Mallet.Sings(Reply), Down(Pizzicato).Walks("..3...3."), Down(Pizzicato).Walks("..5..5.."),
                Bass.Walks(Steady)),
            new(ErrandChords, Flute.Sings(Errands), Waves.Walks(Wave), Down(Bass).Sings(ErrandsGround), Brush.Walks(Backbeat)),
            new(ErrandMiddleChords, Clarinet.Sings(ErrandMiddle), Waves.Walks(Ripple), Bass.Walks(Once)),
            new(ErrandChords, Harp.Sings(Errands), Softly(Clarinet).Sings(ErrandsBeside), Mallet.Sings(Reply),
                Down(Pizzicato).Walks("..3...3."), Down(Pizzicato).Walks("..5..5.."), Down(Bass).Sings(ErrandsGround), Brush.Walks(Backbeat)),
            new(ErrandMiddleChords, Up(Softly(Bells)).Sings(ErrandMiddle), Mallet.Sings(ErrandMiddle), Down(Pizzicato).Walks("..3...3."), Bass.Walks(Steady))),

        // Sleigh bells, and a choir that hums.
        Snow = Loop(new(InG, 0.34f),
            new(ThemeChords, Up(Celesta).Sings(Theme), Chords.Walks(Ripple), Choir.Walks("1,-------")),
            new(VariedChords, Up(Piano).Sings(Varied), Chords.Walks(Ripple), Choir.Sings(Under), Sleigh.Walks("1...2...")),
            new(MiddleChords, Up(Clarinet).Sings(Middle), Up(Bells).Sings(Answer), Waves.Walks(Ripple), Choir.Walks("1,-------")),
            new(ThemeChords, Up(Celesta).Sings(Theme), Up(Softly(Clarinet)).Sings(Beside), Chords.Walks(Ripple), Choir.Sings(Under), Sleigh.Walks("1...2...")),
            new(EndChords, Up(Bells).Sings(End), Choir.Walks("1,-------"), Softly(Choir).Walks("5-------"), Chords.Walks(Ripple))),

        SnowAfternoon = Loop(new(InG, 0.3f),
            new(ErrandChords, Up(Piano).Sings(Errands), Chords.Walks(Ripple), Choir.Walks("1,-------")),
            new(ErrandChords, Up(Celesta).Sings(Errands), Chords.Walks(Ripple), Choir.Walks("1,-------"), Sleigh.Walks("1...2...")),
            new(ErrandMiddleChords, Up(Clarinet).Sings(ErrandMiddle), Waves.Walks(Ripple), Choir.Walks("1,-------")),
            new(ErrandChords, Up(Celesta).Sings(Errands), Up(Softly(Clarinet)).Sings(ErrandsBeside), Chords.Walks(Ripple), Sleigh.Walks("1...2...")),
            new(ErrandMiddleChords, Up(Bells).Sings(ErrandMiddle), Choir.Walks("1,-------"), Chords.Walks(Ripple))),

        // A sly tune on a bass clarinet.
        Ember = Loop(new(InB, 0.27f, Swing: 0.3f),
            new(SlyChords, Down(Clarinet).Sings(Sly), Down(Bass).Sings(Prowl), Brush.Walks(Backbeat)),
            new(SlyChords, Mallet.Sings(Sly), Down(Clarinet).Sings(Under), Pizzicato.Walks("...1...3"), Down(Bass).Sings(Prowl), Brush.Walks("..1..23.")),
            new(CreepingChords, Down(Clarinet).Sings(Creeping), Pizzicato.Walks("..5...3."), Bass.Walks(Steady), Sweep.Walks("1...2...")),
            new(SlyChords, Down(Clarinet).Sings(Sly), Pizzicato.Sings(Sly), Bells.Sings(Nod), Down(Bass).Sings(Prowl), Brush.Walks("..1..23.")),
            new(EndChords, Pizzicato.Walks("..5...3."), Bass.Walks(Walking), Brush.Walks(Backbeat))),

        // The same, beginning with its creeping part.
        EmberAfternoon = Loop(new(InB, 0.27f, Swing: 0.3f),
            new(CreepingChords, Mallet.Sings(Creeping), Pizzicato.Walks("..5...3."), Bass.Walks(Walking), Brush.Walks(Backbeat)),
            new(CreepingChords, Down(Clarinet).Sings(Creeping), Bells.Sings(Nod), Bass.Walks(Steady), Sweep.Walks("1...2...")),
            new(SlyChords, Pizzicato.Sings(Sly), Down(Clarinet).Sings(Under), Down(Bass).Sings(Prowl), Brush.Walks("..1..23.")),
            new(CreepingChords, Up(Pizzicato).Sings(Creeping), Mallet.Sings(Creeping), Bass.Walks(Walking), Brush.Walks("..1..23."))),

        // A reel to dance to.
        Harvest = Loop(new(InA, 0.21f),
            new(ReelChords, [Up(Mandolin).Sings(Reel), .. Strum]),
            new(ReelChords, [Up(Softly(Flute)).Sings(ReelAgain), Heel.Walks("1,...1,..."), Clap.Walks(Backbeat), .. Strum]),
            new(ReelMiddleChords, [Mandolin.Sings(ReelMiddle), Clarinet.Walks("1-----5,-"), Heel.Sings(Stamp), .. Strum]),
            new(ReelChords, [Up(Clarinet).Sings(Reel), Heel.Walks("1,...1,..."), .. Strum]),
            new(ReelMiddleChords, [Flute.Sings(ReelMiddle), Mandolin.Sings(ReelBeside), Clap.Walks(Backbeat), Heel.Sings(Stamp), .. Strum]),
            new(ReelChords, [Up(Mandolin).Sings(ReelAgain), Flute.Sings(Reel), Heel.Walks("1,...1,..."), Clap.Walks(Backbeat), .. Strum]),
            new(EndChords, [Heel.Walks("1,...1,1,.."), .. Strum])),

        HarvestAfternoon = Loop(new(InA, 0.24f),
            new(ErrandChords, [Up(Mandolin).Sings(Errands), .. Stroll]),
            new(ErrandChords, [Up(Softly(Clarinet)).Sings(Errands), Heel.Walks("1,...1,..."), Clap.Walks(Backbeat), .. Stroll]),
            new(ErrandMiddleChords, [Flute.Sings(ErrandMiddle), Heel.Sings(Stamp), .. Stroll]),
            new(ErrandChords, [Up(Mandolin).Sings(Errands), Flute.Sings(ErrandsBeside), Heel.Walks("1,...1,..."), Clap.Walks(Backbeat), .. Stroll]),
            new(ErrandMiddleChords, [Up(Softly(Mandolin)).Sings(ErrandMiddle), Clap.Walks(Backbeat), Heel.Sings(Stamp), .. Stroll])),

        // For shop and album: a waltz out of a music box.
        Waltz = Loop(new(InG, 0.19f, ChordSteps: 6),
            new(WaltzChords, [Up(MusicBox).Sings(Waltzed), .. Turn]),
            new(WaltzChords, [Up(Clarinet).Sings(WaltzedAgain), .. Turn]),
            new(WaltzMiddleChords, Up(Flute).Sings(WaltzMiddle), Waves.Walks("1,-5,-3-"), Up(Bass).Walks("1,,-....")),
            new(WaltzChords, [Up(MusicBox).Sings(Waltzed), Up(Pizzicato).Sings(WaltzedAgain), .. Turn])),

        // The band of the live house plays the theme, with a beat.
        Band = Loop(new(InD, 0.2f, Swing: 0.2f, Loudness: -24),
            new(ThemeChords, [Up(Mandolin).Sings(Theme), .. Beat]),
            new(VariedChords, [Up(Clarinet).Sings(Varied), Choir.Sings(Under), .. Beat]),
            new(MiddleChords, Up(Mandolin).Sings(Middle), Bells.Sings(Answer), Bass.Walks(Walking), Heel.Walks("1,...1,..."), Clap.Walks("......1.")),
            new(ThemeChords, [Up(Clarinet).Sings(Theme), Mandolin.Sings(Under), Mallet.Sings(Nod), .. Beat]),
            new(VariedChords, [Up(Mandolin).Sings(Varied), Flute.Sings(Varied), Choir.Sings(Under), .. Beat])),

        // The barrel organ of the park.
        Fair = Loop(new(InG, 0.14f, ChordSteps: 6),
            new(WaltzChords, [Up(Flute).Sings(Waltzed), Up(Softly(Clarinet)).Sings(Waltzed), .. Turn]),
            new(WaltzChords, [Up(Flute).Sings(WaltzedAgain), Up(Softly(MusicBox)).Sings(WaltzedAgain), .. Turn]),
            new(WaltzMiddleChords, [Up(Clarinet).Sings(WaltzMiddle), Up(Softly(Flute)).Sings(WaltzMiddle), .. Turn]),
            new(WaltzChords, [Up(MusicBox).Sings(Waltzed), Up(Softly(Clarinet)).Sings(WaltzedAgain), .. Turn]),
            new(WaltzChords, [Up(Flute).Sings(WaltzedAgain), Up(Bells).Sings(Waltzed), .. Turn])),

        // The theme on a piano, slowly.
        BrightEvening = Loop(new(InD, 0.34f, Loudness: Quiet),
            new(ThemeChords, Softly(Piano).Sings(Theme), Softly(Chords).Walks("1,---5,---"), Up(Softly(Chords)).Walks("1,---5,---")),
            new(MiddleChords, Softly(Clarinet).Sings(Middle), Bells.Sings(Answer), Waves.Walks(Ripple)),
            new(ErrandChords, Softly(Celesta).Sings(Errands), Hum, Down(Softly(Choir)).Walks("5-------")),
            new(ErrandMiddleChords, Softly(Flute).Sings(ErrandMiddle), Waves.Walks(Ripple))),

        SnowEvening = Loop(new(InG, 0.4f, Loudness: Quiet),
            new(ThemeChords, Choir.Sings(Under), Choir.Walks("1,-------"), Up(Bells).Sings(Nod)),
            new(MiddleChords, Up(Softly(Piano)).Sings(Middle), Chords.Walks("1,---5,---"), Up(Chords).Walks("1---5---")),
            new(ErrandChords, Up(Softly(Celesta)).Sings(Errands), Up(Softly(Clarinet)).Sings(ErrandsBeside), Softly(Chords).Walks(Ripple)),
            new(EndChords, Up(Bells).Sings(End), Choir.Walks("1,-------"), Softly(Choir).Walks("5-------"))),

        EmberEvening = Loop(new(InB, 0.31f, Swing: 0.3f, Loudness: Quiet),
            new(SlyChords, Softly(Mallet).Sings(Sly), Bass.Walks("1,,---5,,---"), Up(Softly(Bass)).Walks("1---5,---"), Sweep.Walks("1.......")),
            new(CreepingChords, Softly(Clarinet).Sings(Creeping), Pizzicato.Walks("..5...3."), Bass.Walks(Steady), Sweep.Walks("1...2...")),
            new(SlyChords, Down(Clarinet).Sings(Under), Pizzicato.Sings(Sly), Sweep.Walks("1.......")),
            new(EndChords, Bells.Sings(End), Bass.Walks("1,,---5,,---"), Up(Softly(Bass)).Walks("1---5,---"))),

        // The theme on a mandolin, slowly.
        HarvestEvening = Loop(new(InA, 0.28f, Loudness: Quiet),
            new(ThemeChords, Up(Mandolin).Sings(Theme), Waves.Walks(Ripple), Up(Softly(Waves)).Walks(Ripple)),
            new(ErrandChords, [Up(Softly(Clarinet)).Sings(Errands), .. Stroll]),
            new(ErrandMiddleChords, [Up(Softly(Mandolin)).Sings(ErrandMiddle), .. Stroll]),
            new(VariedChords, [Up(Softly(Flute)).Sings(Varied), Softly(Clarinet).Sings(Under), .. Stroll]),
            new(EndChords, Up(Bells).Sings(End), Waves.Walks(Ripple), Up(Waves).Walks("1---5---"))),

        // A hymn.
        BrightNight = Loop(new(InD, 0.38f, Loudness: Quiet),
            new(VespersChords, Softly(Clarinet).Sings(Vespers), Hum, Down(Softly(Choir)).Walks("5-------")),
            new(MiddleChords, Waves.Walks(Ripple), Up(Waves).Walks("1---5---"), Bells.Sings(Answer)),
            new(AmenChords, Softly(Celesta).Sings(Amen), Hum, Down(Softly(Choir)).Walks("5-------")),
            new(EndChords, Bells.Sings(End), Waves.Walks("1,---5,---"), Up(Waves).Walks("1---5---"))),

        SnowNight = Loop(new(InG, 0.42f, Loudness: Quiet),
            new(VespersChords, Up(Softly(Piano)).Sings(Vespers), Chords.Walks("1,---5,---"), Up(Chords).Walks("1---5---")),
            new(ThemeChords, Choir.Sings(Under), Choir.Walks("1,-------"), Up(Bells).Sings(Nod)),
            new(AmenChords, Up(Softly(Celesta)).Sings(Amen), Hum, Softly(Choir).Walks("5-------"))),

        EmberNight = Loop(new(InB, 0.36f, Swing: 0.3f, Loudness: Quiet),
            new(VespersChords, Clarinet.Sings(Vespers), Hum, Down(Softly(Choir)).Walks("5-------"), Sweep.Walks("1.......")),
            new(CreepingChords, Bass.Walks(Walking), Pizzicato.Walks("..5...3."), Bells.Sings(Nod), Sweep.Walks("1...2...")),
            new(AmenChords, Softly(Mallet).Sings(Amen), Down(Clarinet).Walks("5-------"), Hum)),

        HarvestNight = Loop(new(InA, 0.38f, Loudness: Quiet),
            new(MiddleChords, Up(Softly(Clarinet)).Sings(Middle), Waves.Walks(Ripple)),
            new(ErrandChords, Up(Softly(Flute)).Sings(Errands), Softly(Chords).Walks(Ripple), Up(Softly(Bass)).Walks(Once)),
            new(VespersChords, Up(Mandolin).Sings(Vespers), Waves.Walks(Ripple), Up(Softly(Waves)).Walks("1---5---")),
            new(EndChords, Up(Bells).Sings(End), Waves.Walks("1,---5,---"), Up(Waves).Walks("1---5---")));

    private static Player Up(Player player) => player with { Octave = 1 };
    private static Player Down(Player player) => player with { Octave = -1 };
    private static Player Softly(Player player) => player with { Strength = player.Strength * 0.45f };

    private static Clip Loop(Pace pace, params Section[] sections) => new(tune =>
    {
        tune.Loudness = pace.Loudness;
        tune.Looseness = 0.012f;
        tune.Phrase = 8 * pace.ChordSteps * pace.Step;
        tune.Calm = 0.35f * (pace.Step - 0.2f); // dances do not wait for anybody
        tune.Swing = pace.Swing;
        foreach (var section in sections)
        {
            int steps = pace.ChordSteps * Strip.Count(section.Chords);
            foreach (var (player, strip, followsChords) in section.Roles)
            {
                tune.Scale = pace.Scale with { Root = pace.Scale.Root * MathF.Pow(2, player.Octave) };
                if (followsChords) tune.Follow(section.Chords, pace.ChordSteps, player.Voice, pace.Step, strip, player.Strength, player.Side, tune.Round);
                else if (Strip.Count(strip) == steps) tune.Play(player.Voice, pace.Step, strip, player.Strength, player.Side, tune.Round);
                else throw new FormatException($"{Strip.Count(strip)} steps in place of {steps}: {strip}");
            }
            tune.Round += pace.Step * steps;
        }
    });

    /// <summary>
    /// The key, the seconds a step takes, how many steps a chord lasts, by what part of a step every second one comes late, and how loud it is.
    /// </summary>
    private sealed record Pace(Scale Scale, float Step, int ChordSteps = 4, float Swing = 0, float Loudness = -26);
}
