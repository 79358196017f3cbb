namespace Engine;

/// <summary>Where a scale begins, in hertz, and by how many half tones each of its seven notes lies above that.</summary>
public sealed record Scale(float Root, params int[] Steps)
{
    public static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11], Dorian = [0, 2, 3, 5, 7, 9, 10];

    /// <summary>The pitch of a note: 0 for the first, 7 for its octave.</summary>
    internal float Find(int note, int raised)
    {
        int octave = (int)MathF.Floor(note / 7f);
        return Root * MathF.Pow(2, octave + (Steps[note - octave * 7] + raised) / 12f);
    }
}
