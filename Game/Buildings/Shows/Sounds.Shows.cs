namespace Game;

public static partial class Sounds
{
    private static readonly Voice Hands = new() { Attack = 0.002f, Noises = [new(1300, 0.5f, 0.012f, 0.9f), new(2600, 0.3f, 0.008f, 1)] };

    public static readonly Clip
        // The band counts in.
        ShowBegins = Write(Soft, tune =>
        {
            tune.Play(Voice.Block, 0.2f, "5'.5'.5'5'5'", strength: 0.5f);
            tune.Play(Voice.Mandolin, 0.04f, "................................1351'3'", side: -0.3f);
            tune.Play(Voice.Bass, 0.2f, ".......1,,-", strength: 0.7f);
        }),

        // Everybody claps.
        Applause = Write(Soft, tune =>
        {
            tune.Looseness = 0.07f;
            for (int i = 0; i < 9; i++) tune.Play(Hands, 0.17f + 0.01f * i, "1111111111", strength: 1 - 0.05f * i, side: 0.22f * i - 0.9f, at: 0.03f * i);
        }),

        // The bell that ends a round in the park.
        RoundOver = Write(Soft, tune => tune.Play(Voice.Bell, 0.14f, "5'3'5'3'1'"));
}
