using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Collects notes into one sound. <see cref="Strip"/> tells how they are written.</summary>
public sealed class Tune
{
    private const float Silence = 0.0004f, Highest = 0.4f;

    private readonly List<Note> notes = [];
    private readonly Random hand = new(1);

    public Scale Scale { get; set; } = new(293.66f, Scale.Major);

    /// <summary>How loud it seems, in LUFS: a loop on the whole, others in their loudest moment.</summary>
    public float Loudness { get; set; } = -20;

    /// <summary>Seconds after which it begins anew; what still rings then rings on over the beginning. Others end when they have faded.</summary>
    public float Round { get; set; }

    /// <summary>How much of the room is heard.</summary>
    public float Distance { get; set; } = 0.1f;

    /// <summary>The part of a step by which every second note comes late.</summary>
    public float Swing { get; set; }

    /// <summary>Seconds by which notes may come late. Above 0 their strength varies a little too.</summary>
    public float Looseness { get; set; }

    /// <summary>Seconds of a phrase: it grows louder until its middle, and softer again, as if all breathed at its end. 0 for what is too short.</summary>
    public float Phrase { get; set; }

    /// <summary>By what part it becomes slower where they breathe, and quicker in its middle.</summary>
    public float Calm { get; set; }

    /// <summary>Plays a strip once, a sign every <paramref name="step"/> seconds. -1 is the left side, 1 the right one.</summary>
    public void Play(Voice voice, float step, string strip, float strength = 1, float side = 0, float at = 0)
    {
        foreach (var note in Strip.Read(strip).Notes) Add(voice, step, note, strength, side, at);
    }

    /// <summary>
    /// Plays a strip again and again, on the chord that it has come to: low notes are counted from its root, the others move no further than they must.
    /// A sign among the chords lasts <paramref name="chordSteps"/> steps.
    /// </summary>
    public void Follow(string chords, int chordSteps, Voice voice, float step, string strip, float strength = 1, float side = 0, float at = 0)
    {
        var (pattern, length) = Strip.Read(strip);
        foreach (var chord in Strip.Read(chords).Notes)
        {
            int from = chord.At * chordSteps, to = from + chord.Length * chordSteps;
            for (int start = from / length * length; start < to; start += length)
                foreach (var note in pattern)
                    if (start + note.At >= from && start + note.At < to)
                        Add(voice, step, note with { Degree = Lead(note.Degree, chord.Degree), At = start + note.At }, strength, side, at);
        }
    }

    internal float[] Render()
    {
        var (left, right, far) = Mix();
        AddRoom(left, right, far);
        float loud = MathF.Pow(10, Loudness / 20) / (Round > 0 ? Ear.HearAll(left, right) : Ear.Hear(left, right));
        loud = MathF.Min(loud, Highest / MathF.Max(left.Max(MathF.Abs), right.Max(MathF.Abs))); // a short knock would have to be a bang
        int end = left.Length;
        while (Round <= 0 && MathF.Max(MathF.Abs(left[end - 1]), MathF.Abs(right[end - 1])) * loud < Silence) end--;
        var both = new float[end * 2];
        for (int i = 0; i < end; i++) (both[i * 2], both[i * 2 + 1]) = (left[i] * loud, right[i] * loud);
        return both;
    }

    /// <summary>The tone of a chord that takes the place of one of the first chord: 1 3 5 becomes 1 3 6 on the sixth, and 7, 2 5 on the fifth.</summary>
    private static int Lead(int note, int chord)
    {
        if (note < 0) return note + chord;
        int root = (chord + 14) % 7, tone = Math.Min(note % 7 / 2, 2), place = note / 7 * 3 + tone + 3 - root / 2;
        return root - 7 + place / 3 * 7 + place % 3 * 2 + note % 7 - tone * 2;
    }

    private void Add(Voice voice, float step, StripNote note, float strength, float side, float at)
    {
        float time = at + note.At * step, ease = Looseness > 0 ? 0.9f + 0.1f * hand.NextSingle() : 1;
        if (Phrase > 0)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * time / Phrase);
            time += Calm * Phrase / MathF.Tau * sin;
            ease *= (0.9f - 0.1f * cos) * (1 - note.At % 2 * 0.15f); // what falls between two beats is lighter
        }
        time += note.At % 2 * Swing * step + hand.NextSingle() * Looseness;
        notes.Add(new(new(voice, Scale.Find(note.Degree, note.Raised), note.Length * step, strength), time, ease, side));
    }

    /// <summary>What reaches the left ear, the right ear and the walls.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private (float[] Left, float[] Right, float[] Far) Mix()
    {
        var sung = notes.Select(note => note.Sound).Distinct().ToDictionary(sound => sound, sound => sound.Sing()); // what comes again is sung once
        var levels = notes.Select(note => note.Sound.Voice).Distinct().ToDictionary(voice => voice, voice => 1 / Ear.Hear(voice.Sing(Voice.Middle, 0.5f, 1)));
        int end = (int)(Round > 0 ? Round * Clip.Rate : notes.Max(note => note.At * Clip.Rate + sung[note.Sound].Length) + Room.Seconds * Clip.Rate);
        var (left, right, far) = (new float[end], new float[end], new float[end]);
        foreach (var note in notes)
        {
            var samples = sung[note.Sound];
            float loud = note.Ease * levels[note.Sound.Voice]; // no voice is louder by nature
            float toLeft = loud * MathF.Sqrt((1 - note.Side) / 2), toRight = loud * MathF.Sqrt((1 + note.Side) / 2);
            int first = (int)((note.At - note.Sound.Voice.Attack / 2) * Clip.Rate); // a voice that speaks slowly begins early
            if (first < 0) first = Round > 0 ? first + end : 0;
            for (int i = 0, place = first % end; i < samples.Length; i++, place++)
            {
                if (place == end) place = 0;
                left[place] += samples[i] * toLeft;
                right[place] += samples[i] * toRight;
                far[place] += samples[i] * loud;
            }
        }
        return (left, right, far);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddRoom(float[] left, float[] right, float[] far)
    {
        var room = new Room();
        for (int i = Round > 0 ? -(int)(Room.Seconds * Clip.Rate) : 0; i < far.Length; i++) // a round begins with the echo of its end
        {
            var (toLeft, toRight) = room.Answer(far[i < 0 ? i + far.Length : i]);
            if (i < 0) continue;
            left[i] += toLeft * Distance;
            right[i] += toRight * Distance;
        }
    }

    private readonly record struct Sound(Voice Voice, float Pitch, float Seconds, float Strength)
    {
        public float[] Sing() => Voice.Sing(Pitch, Seconds, Strength);
    }

    private readonly record struct Note(Sound Sound, float At, float Ease, float Side);
}
