using System.Globalization;

namespace Engine;

/// <summary>
/// Words with marks for their looks: <c>&lt;color=#d45450&gt;</c>, <c>&lt;size=30&gt;</c>, each until its end mark, <c>&lt;br&gt;</c>,
/// and <c>&lt;sprite=0&gt;</c> for the first of its pictures. What players have written goes through <see cref="Plain"/> first.
/// </summary>
public class RichText : Text
{
    public RichText(string words, TextStyle style) : base(words, style) { }
    public RichText(Func<Phrase> say, TextStyle style) : base(say, style) { }

    public IReadOnlyList<Picture> Pictures { get; init; } = [];

    /// <summary>Words with nothing in them that counts as a mark.</summary>
    public static string Plain(string words) => words.Replace("<", "<<");

    private protected override void Cut(string words, Passage passage)
    {
        var (scales, colours) = (new Stack<float>([1]), new Stack<Colour?>([null]));
        for (int at = 0; at < words.Length;)
        {
            int mark = words.IndexOf('<', at);
            if (mark < 0) mark = words.Length;
            Add(words.AsSpan(at, mark - at));
            if (mark == words.Length) return;
            int end = words.IndexOf('>', mark);
            if (end > 0 && Obey(words.AsSpan(mark + 1, end - mark - 1)))
            {
                at = end + 1;
                continue;
            }
            Add("<");
            at = mark + (words.AsSpan(mark).StartsWith("<<") ? 2 : 1);
        }

        void Add(ReadOnlySpan<char> part) => passage.Add(part, Style.Weight, Wraps, scales.Peek(), colours.Peek());

        bool Obey(ReadOnlySpan<char> mark)
        {
            if (mark is "br") Add("\n");
            else if (mark is "/color" && colours.Count > 1) colours.Pop();
            else if (mark is "/size" && scales.Count > 1) scales.Pop();
            else if (mark.StartsWith("color=#") && int.TryParse(mark[7..Math.Min(mark.Length, 13)], NumberStyles.HexNumber, null, out int rgb))
                colours.Push(rgb);
            else if (mark.StartsWith("size=") && float.TryParse(mark[5..], CultureInfo.InvariantCulture, out float size) && size > 0)
                scales.Push(size / Style.Size);
            else if (mark.StartsWith("sprite=") && int.TryParse(mark[7..], out int index) && (uint)index < Pictures.Count)
                passage.Add(Pictures[index], scales.Peek());
            else return false;
            return true;
        }
    }
}
