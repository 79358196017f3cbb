namespace Engine;

/// <summary>
/// Collects notes into one sound. They count up a scale of five tones an octave, in which everything fits together:
/// so all sounds of the game are of one family, whichever of them meet.
/// </summary>
public sealed class Tune
{
    private const float Root = 293.66f, Silence = 5.5f;

    private static readonly int[] Scale = [0, 2, 4, 7, 9];
    private static readonly (int Delay, float Back)[] Room = [(1309, 0.62f), (1637, 0.58f), (1811, 0.55f), (2039, 0.52f)];

    private readonly List<(Voice Voice, int Note, float At, float Strength)> notes = [];

    /// <summary>How loud the loudest moment is.</summary>
    public float Loudness { get; set; } = 0.5f;

    /// <summary>Seconds after which it begins anew; what still rings then rings on over the beginning. Others end when they have faded.</summary>
    public float Round { get; set; }

    public void Play(Voice voice, int note, float at = 0, float strength = 1) => notes.Add((voice, note, at, strength));

    /// <summary>Plays a strip as a music box does: a sign a step, 0 to 9 and on to z for notes, anything else for a rest. Blanks take no time.</summary>
    public void Play(Voice voice, float step, string strip, int octave = 0, float strength = 1)
    {
        float at = 0;
        foreach (char sign in strip)
        {
            if (sign == ' ') continue;
            if (char.IsAsciiLetterOrDigit(sign)) Play(voice, (char.IsDigit(sign) ? sign - '0' : sign - 'a' + 10) + 5 * octave, at, strength);
            at += step;
        }
    }

    internal float[] Render()
    {
        float end = Round > 0 ? Round : notes.Max(note => note.At + Length(note.Voice)) + 0.3f;
        var dry = new float[(int)(end * Clip.Rate)];
        foreach (var (voice, note, at, strength) in notes) Add(dry, voice, Pitch(note), at, strength);
        var wet = Echo(dry);
        float loudest = wet.Max(MathF.Abs);
        for (int i = 0; i < wet.Length; i++) wet[i] *= Loudness / loudest;
        return wet;
    }

    private static float Pitch(int note)
    {
        var (octave, step) = (Math.DivRem(note + 500, 5).Quotient - 100, (note + 500) % 5);
        return Root * MathF.Pow(2, octave + Scale[step] / 12f);
    }

    private static float Length(Voice voice) => voice.Attack + voice.Partials.Max(partial => partial.Fades) * Silence;

    private void Add(float[] samples, Voice voice, float pitch, float at, float strength)
    {
        int first = (int)(at * Clip.Rate);
        foreach (var partial in voice.Partials)
        {
            // Each sample of a fading tone follows from the two before it.
            double step = Math.Tau * pitch * partial.Pitch / Clip.Rate, fade = Math.Exp(-1 / (partial.Fades * Clip.Rate));
            double turn = 2 * Math.Cos(step) * fade, square = fade * fade, last = 0, now = Math.Sin(step) * fade;
            int length = (int)((voice.Attack + partial.Fades * Silence) * Clip.Rate);
            for (int i = 0; i < length; i++)
            {
                int place = first + i;
                if (place >= samples.Length)
                {
                    if (Round <= 0) break;
                    place %= samples.Length;
                }
                float rise = MathF.Min(1, i / (voice.Attack * Clip.Rate));
                samples[place] += (float)now * partial.Strength * strength * rise;
                (last, now) = (now, turn * now - square * last);
            }
        }
    }

    /// <summary>The same in a small room, which takes the edge off it.</summary>
    private float[] Echo(float[] dry)
    {
        var wet = (float[])dry.Clone();
        foreach (var (delay, back) in Room)
        {
            var line = new float[delay];
            float dull = 0;
            for (int i = Round > 0 ? -dry.Length / 4 : 0; i < dry.Length; i++) // a round begins with the echo of its end
            {
                int place = (i + dry.Length) % dry.Length, at = (i + dry.Length) % delay;
                float heard = line[at];
                dull += (heard - dull) * 0.45f;
                line[at] = dry[place] + dull * back;
                if (i >= 0) wet[i] += heard * 0.09f;
            }
        }
        return wet;
    }
}
