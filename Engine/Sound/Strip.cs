namespace Engine;

/// <summary>
/// Notes as singers count them: 1 to 7 up the scale, with ' behind for the octave above and , for the one below, with # or b before for half a tone.
/// Each is a step, - holds it a step longer, . is a rest. Blanks and bars take no time.
/// </summary>
public static class Strip
{
    /// <summary>How many steps it lasts.</summary>
    public static int Count(string strip) => Read(strip).Length;

    internal static (List<StripNote> Notes, int Length) Read(string strip)
    {
        var notes = new List<StripNote>();
        int steps = 0, raised = 0;
        foreach (char sign in strip)
            switch (sign)
            {
                case ' ' or '|': break;
                case '#': raised = 1; break;
                case 'b': raised = -1; break;
                case '\'': notes[^1] = notes[^1] with { Degree = notes[^1].Degree + 7 }; break;
                case ',': notes[^1] = notes[^1] with { Degree = notes[^1].Degree - 7 }; break;
                case '.': steps++; break;
                case '-':
                    notes[^1] = notes[^1] with { Length = ++steps - notes[^1].At };
                    break;
                case >= '1' and <= '7':
                    notes.Add(new(sign - '1', raised, steps++, 1));
                    raised = 0;
                    break;
                default: throw new FormatException($"'{sign}' is no note: {strip}");
            }
        return (notes, steps);
    }
}

/// <summary>A note of a strip: 0 for the first of the scale and 7 for its octave, the half tones it is raised by, and the steps before it and in it.</summary>
internal readonly record struct StripNote(int Degree, int Raised, int At, int Length);
