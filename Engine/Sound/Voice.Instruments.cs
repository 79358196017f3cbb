namespace Engine;

// Whatever is struck or plucked names its fades; what is blown, bowed or sung lasts as long as its note.
public sealed partial record Voice
{
    private const float Lasting = 60;

    public static readonly Voice
        // Plucked near the middle, so every second tone is weak: that makes it round.
        Harp = new(Row(11, tone => Pluck(tone, 0.455f) / MathF.Pow(tone, 1.45f), tone => 0.6f / (1 + 0.45f * (tone - 1))))
        {
            Bodies = [new(190, 0.7f), new(430, 0.4f), new(1150, 0.4f)],
            Noises = [new(750, 0.03f, 0.007f)],
        },

        // Two strings side by side, short pairs and long. It dies quicker than a harp, since it is damped with leather.
        Mandolin = new([.. Strings(1), .. Strings(1.0035f)])
        {
            Bodies = [new(310, 0.8f), new(780, 0.7f), new(1900, 0.5f)],
            Noises = [new(2600, 0.03f, 0.004f)],
        },

        // A string plucked short.
        Pizzicato = new(Row(9, tone => Pluck(tone, 0.22f) / MathF.Pow(tone, 1.3f), tone => 0.14f / (1 + 0.3f * (tone - 1))))
        {
            Bodies = [new(280, 0.9f), new(480, 0.7f), new(1000, 0.3f)],
            Noises = [new(420, 0.06f, 0.008f)],
        },

        Bass = new(Row(10, tone => Pluck(tone, 0.21f) / MathF.Pow(tone, 1.4f), tone => 0.5f / (1 + 0.25f * (tone - 1))))
        {
            Release = 0.09f,
            Bodies = [new(105, 0.6f), new(230, 0.9f), new(600, 0.4f)],
            Noises = [new(170, 0.08f, 0.012f)],
        },

        // Felt lies between hammer and strings: it speaks softly, and the hammer is heard.
        Piano = new([.. Hammered(1, 0.65f, 0.4f), .. Hammered(1.0007f, 0.35f, 1.5f)])
        {
            Attack = 0.006f,
            Bodies = [new(130, 0.5f), new(350, 0.4f)],
            Noises = [new(210, 0.07f, 0.018f), new(1300, 0.012f, 0.01f)],
        },

        // A bell that beats slowly, since none is quite round.
        Bell = new(new(1, 1, 0.75f), new(1.003f, 0.3f, 0.9f), new(2, 0.12f, 0.4f), new(3, 0.3f, 0.26f), new(4.2f, 0.08f, 0.11f), new(6.3f, 0.04f, 0.05f)),

        // Steel bars over wooden boxes.
        Celesta = new(new(1, 1, 0.5f), new(2.76f, 0.03f, 0.08f), new(4, 0.05f, 0.2f), new(5.4f, 0.09f, 0.04f), new(8.95f, 0.02f, 0.03f))
        {
            Noises = [new(1100, 0.02f, 0.006f)],
        },

        // A comb of steel on a drum of pins.
        MusicBox = new(new(1, 1, 0.4f), new(4.01f, 0.55f, 0.2f), new(6.8f, 0.03f, 0.04f), new(10.9f, 0.07f, 0.04f)) { Noises = [new(2400, 0.015f, 0.003f)] },

        Marimba = new(new(1, 1, 0.13f), new(3.98f, 0.13f, 0.07f), new(9.4f, 0.03f, 0.016f)) { Noises = [new(520, 0.05f, 0.007f)] },
        Block = new(new(1, 1, 0.028f), new(1.51f, 0.55f, 0.02f), new(2.44f, 0.25f, 0.011f)) { Attack = 0.001f, Noises = [new(1900, 0.06f, 0.004f)] },

        Flute = new(new(1, 1, Lasting), new(2, 0.26f, Lasting), new(3, 0.16f, Lasting), new(4, 0.025f, Lasting))
        {
            Attack = 0.07f,
            Release = 0.14f,
            Vibrato = 0.004f,
            Noises = [new(1900, 0.012f, Lasting, 1.4f), new(1100, 0.06f, 0.03f)],
        },

        // Low down it is the bass clarinet.
        Clarinet = new(Row(13, tone => (tone % 2 == 1 ? 1 : 0.08f) / MathF.Pow(tone, 0.35f) * MathF.Exp(-0.065f * tone), _ => Lasting))
        {
            Attack = 0.045f,
            Release = 0.1f,
            Vibrato = 0.0015f,
            Bodies = [new(1500, 0.4f)],
            Noises = [new(1400, 0.006f, Lasting, 1.2f)],
        },

        // Three who hum, one of them near.
        Choir = new([.. Singer(1, 0.1f), .. Singer(0.9965f, 0.035f), .. Singer(1.0042f, 0.035f)])
        {
            Attack = 0.45f,
            Release = 0.7f,
            Vibrato = 0.003f,
            Bodies = [new(380, 4, 0.4f), new(820, 1.5f, 0.25f), new(2600, 0.5f, 0.2f)],
        },

        Brush = new() { Attack = 0.012f, Noises = [new(1900, 0.4f, 0.04f, 0.8f), new(4600, 0.15f, 0.06f, 0.6f)] },
        Sweep = new() { Attack = 0.09f, Noises = [new(1700, 0.3f, 0.09f, 0.8f), new(4200, 0.12f, 0.09f, 0.6f)] },
        Clap = new() { Noises = [new(1150, 0.7f, 0.022f, 0.5f), new(2500, 0.3f, 0.012f)] },

        // Many bells as small as peas.
        Sleigh = new()
        {
            Attack = 0.012f,
            Noises = [new(4700, 0.3f, 0.09f, 0.012f), new(5900, 0.3f, 0.08f, 0.012f), new(7300, 0.25f, 0.07f, 0.012f), new(9100, 0.15f, 0.05f, 0.02f)],
        },

        // A heel on floorboards.
        Heel = new(new(1, 1, 0.05f), new(1.7f, 0.3f, 0.03f)) { Bend = (0.5f, 0.012f), Noises = [new(380, 0.25f, 0.014f)] };

    private static Partial[] Row(int count, Func<int, float> strength, Func<int, float> fades) =>
        [.. Enumerable.Range(1, count).Select(tone => new Partial(tone, strength(tone), fades(tone)))];

    /// <summary>Where a string is plucked, as a share of its length, decides which of its tones are missing.</summary>
    private static float Pluck(int tone, float place) => MathF.Abs(MathF.Sin(MathF.PI * tone * place));

    private static Partial[] Strings(float pitch) =>
        Shift(pitch, Row(12, tone => Pluck(tone, 0.17f) / MathF.Pow(tone, 0.9f), tone => 0.45f / (1 + 0.35f * (tone - 1))));

    private static Partial[] Hammered(float pitch, float strength, float fades) =>
        Shift(pitch, Row(9, tone => strength * MathF.Exp(-0.75f * (tone - 1)), tone => fades / (1 + 0.35f * (tone - 1))));

    private static Partial[] Singer(float pitch, float strength) => Shift(pitch, Row(12, tone => strength / tone, _ => Lasting));
    private static Partial[] Shift(float pitch, Partial[] tones) => [.. tones.Select(tone => tone with { Pitch = tone.Pitch * pitch })];
}
