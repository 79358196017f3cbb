namespace Game;

/// <summary>Every short sound of the game: strings, bells and wood, all soft and of one scale.</summary>
public static class Sounds
{
    public static readonly Clip
        Tap = Soft(tune => tune.Play(Voice.Wood, 10)),
        Pick = Soft(tune => tune.Play(Voice.String, 9)),
        Tab = Soft(tune => tune.Play(Voice.Wood, 8)),
        Ticking = Soft(tune => tune.Play(Voice.Wood, 14, strength: 0.6f)),
        Car = new(tune => tune.Play(Voice.Wood, 0.09f, "0202", octave: -1)),
        CarHorn = Soft(tune => tune.Play(new Voice(0.03f, new(1, 1, 0.18f), new(3, 0.4f, 0.16f), new(5, 0.2f, 0.12f)), 0.01f, "03", octave: -1)),
        Star = new(tune => tune.Play(Voice.Bell, 0.07f, "579ac")),
        Tip = Soft(tune => tune.Play(Voice.Bell, 0.09f, "79")),
        Unlock = new(tune =>
        {
            tune.Play(Voice.String, 0.08f, "02457");
            tune.Play(Voice.Bell, 0.08f, "......c.e");
        }),
        Money = Soft(tune => tune.Play(Voice.Bell, 0.05f, "ac")),
        ShowIcon = Soft(tune => tune.Play(Voice.String, 0.06f, "57")),
        ShowUi = Soft(tune => tune.Play(Voice.String, 0.05f, "259")),
        CloseUi = Soft(tune => tune.Play(Voice.String, 0.05f, "952")),
        SelectUi = Soft(tune => tune.Play(Voice.Wood, 0.04f, "7a")),
        Bo = Soft(tune => tune.Play(Voice.Wood, 3)),
        Dcost = Soft(tune => tune.Play(Voice.Bell, 0.07f, "c9")),
        Coin = Soft(tune => tune.Play(Voice.Bell, 0.06f, "9e")),
        Diamond = new(tune => tune.Play(Voice.Bell, 0.05f, "cehj", strength: 0.7f)),
        Morning = new(tune => tune.Play(Voice.String, 0.16f, "0257a")),
        Night = new(tune => tune.Play(Voice.Bell, 0.22f, "a7520", octave: -1)),
        PurchaseSuccess = new(tune =>
        {
            tune.Play(Voice.String, 0.07f, "0.2.5.7");
            tune.Play(Voice.Bell, 0.07f, "5.7.a.c.c");
        }),
        TaskSuccess = new(tune => tune.Play(Voice.Bell, 0.09f, "57.a")),
        Lottery = new(tune => tune.Play(Voice.Wood, 0.07f, "5.7.9.a.c.a.c.e")),
        Composite = new(tune =>
        {
            tune.Play(Voice.Wood, 0.06f, "25");
            tune.Play(Voice.Bell, 0.06f, "..9.c");
        });

    private static Clip Soft(Action<Tune> write) => new(tune =>
    {
        tune.Loudness = 0.3f;
        write(tune);
    });
}
