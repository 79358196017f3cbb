using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>One of the tones a voice is made of: its pitch as a multiple of the note's, its strength, and the seconds in which it fades to a third.</summary>
public readonly record struct Partial(float Pitch, float Strength, float Fades);

/// <summary>What hisses, scrapes or knocks with a note: noise round a pitch in hertz, the wider the less it is a tone.</summary>
public readonly record struct Noise(float Hertz, float Strength, float Fades, float Width = 1);

/// <summary>Wood that sounds along: it makes louder whatever comes near its own pitch in hertz.</summary>
public readonly record struct Body(float Hertz, float Gain, float Width = 0.3f);

/// <summary>What a note is played on. A soft note is also a duller one.</summary>
public sealed partial record Voice(params Partial[] Partials)
{
    /// <summary>The pitch for which a voice is described.</summary>
    internal const float Middle = 294;

    private const float Fades = 7, HighestPitch = 15_000; // a tone that has faded to a third seven times is gone
    private const int Lanes = 8, Stretch = 256;

    private static readonly Vector256<float> Steps = Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7);

    public Noise[] Noises { get; init; } = [];
    public Body[] Bodies { get; init; } = [];

    /// <summary>Seconds until it has its full strength.</summary>
    public float Attack { get; init; } = 0.003f;

    /// <summary>Seconds in which it ends when its note is over. At 0 it rings until it has faded.</summary>
    public float Release { get; init; }

    /// <summary>By how much of its pitch a long note sways.</summary>
    public float Vibrato { get; init; }

    /// <summary>Octaves by which it begins too high, and the seconds in which two thirds of them are made good.</summary>
    public (float Octaves, float Seconds) Bend { get; init; }

    internal float[] Sing(float pitch, float seconds, float strength)
    {
        float lasts = MathF.Sqrt(Middle / pitch); // high notes fade sooner
        float longest = Fades * Partials.Select(tone => tone.Fades * lasts).Concat(Noises.Select(noise => noise.Fades)).Max();
        if (Release > 0) longest = Math.Min(longest, seconds + Release);
        var sung = new float[((int)((Attack + longest) * Clip.Rate) / Stretch + 1) * Stretch];
        foreach (var tone in Partials)
        {
            float hertz = pitch * tone.Pitch, loud = tone.Strength * MathF.Pow(strength, 0.85f + 0.15f * tone.Pitch) * Resound(hertz);
            if (hertz < HighestPitch) AddTone(sung, hertz, loud, tone.Fades * lasts);
        }
        var air = new Random((int)pitch); // brushes on different notes differ a little
        foreach (var noise in Noises) AddNoise(sung, noise, strength, air);
        Shape(sung, seconds);
        return sung;
    }

    private float Resound(float hertz)
    {
        float gain = 1;
        foreach (var body in Bodies) gain += body.Gain / (1 + MathF.Pow((hertz / body.Hertz - body.Hertz / hertz) / body.Width, 2));
        return gain;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // quick from its first call on
    private void AddTone(float[] sung, float hertz, float strength, float fades)
    {
        float turn = 0;
        int end = Math.Min(sung.Length, (int)((Attack + fades * Fades) * Clip.Rate));
        for (int first = 0; first < end; first += Stretch)
        {
            float step = MathF.Tau * hertz * BendAt(first / (float)Clip.Rate) / Clip.Rate, fade = -1 / (fades * Clip.Rate);
            var loud = strength * Vector256.Exp((Steps + Vector256.Create((float)first)) * fade);
            var (sin, cos) = Vector256.SinCos(Steps * step + Vector256.Create(turn));
            (sin, cos) = (sin * loud, cos * loud);

            // Eight samples at once follow from the eight before them.
            var (up, on) = MathF.SinCos(step * Lanes);
            (up, on) = (up * MathF.Exp(fade * Lanes), on * MathF.Exp(fade * Lanes));
            for (int i = first; i < first + Stretch; i += Lanes)
            {
                (Vector256.Create(sung, i) + sin).CopyTo(sung, i);
                (sin, cos) = (sin * on + cos * up, cos * on - sin * up);
            }
            turn = (turn + step * Stretch) % MathF.Tau;
        }
    }

    private float BendAt(float time)
    {
        float sway = Vibrato > 0 ? 1 + Vibrato * Math.Clamp(time * 3 - 0.6f, 0, 1) * MathF.Sin(MathF.Tau * 5.1f * time) : 1;
        return Bend.Seconds > 0 ? sway * MathF.Pow(2, Bend.Octaves * MathF.Exp(-time / Bend.Seconds)) : sway;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddNoise(float[] sung, Noise noise, float strength, Random air)
    {
        // A tone that the air keeps striking.
        float ring = MathF.Exp(-MathF.PI * noise.Hertz * noise.Width / Clip.Rate), square = ring * ring;
        float turn = 2 * ring * MathF.Cos(MathF.Tau * noise.Hertz / Clip.Rate), last = 0, now = 0, blownLast = 0, blown = 0;
        float loud = noise.Strength * strength * MathF.Sqrt(1 - square), fade = MathF.Exp(-1 / (noise.Fades * Clip.Rate)); // as strong however narrow
        int end = Math.Min(sung.Length, (int)(noise.Fades * Fades * Clip.Rate));
        for (int i = 0; i < end; i++, loud *= fade)
        {
            float next = air.NextSingle() * 2 - 1;
            (last, now) = (now, turn * now - square * last + next - blownLast);
            (blownLast, blown) = (blown, next);
            sung[i] += now * loud;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Shape(float[] sung, float seconds)
    {
        int rise = (int)(Attack * Clip.Rate), over = (int)(seconds * Clip.Rate), fall = (int)(Release * Clip.Rate);
        for (int i = 0; i < rise; i++) sung[i] *= MathF.Sin(i * MathF.PI / 2 / rise);
        if (fall == 0) return;
        for (int i = over; i < sung.Length; i++) sung[i] *= MathF.Pow(Math.Max(0, 1 - (i - over) / (float)fall), 2);
    }
}
