using System.Numerics;

namespace Engine;

/// <summary>Words set in lines. All measures are for a font size of 1.</summary>
internal sealed class Passage
{
    private const float LineHeight = 1.2f, CapHeight = 0.714f, IconSide = 1.2f;

    private readonly List<Piece> pieces = [];
    private int count;

    public ReadOnlySpan<Piece> Pieces => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(pieces)[..count];

    /// <summary>How many letters and pictures there are.</summary>
    public int Count
    {
        get
        {
            int letters = 0;
            foreach (var piece in Pieces) letters += piece.Count;
            return letters;
        }
    }

    /// <summary>The room the lines take.</summary>
    public Vector2 Size { get; private set; }

    public void Clear() => count = 0;

    public bool IsSpace(int letter)
    {
        foreach (var piece in Pieces)
        {
            if (letter < piece.Count) return piece.Picture is null && piece.Letters.Glyphs[letter].IsSpace;
            letter -= piece.Count;
        }
        return false;
    }

    /// <summary>Adds words line by line, or word by word where lines may wrap.</summary>
    public void Add(ReadOnlySpan<char> words, Weight weight, bool wraps, float scale = 1, Colour? colour = null)
    {
        while (words.Length > 0)
        {
            int end = 0;
            while (end < words.Length && words[end] != '\n' && !(wraps && end > 0 && CanPart(words[end - 1], words[end]))) end++;
            var piece = Next(scale, colour, picture: null);
            piece.Letters.Cut(words[..end], weight);
            piece.EndsLine = end < words.Length && words[end] == '\n';
            piece.IsLoose = end > 0 && (words[end - 1] is ' ' or '\u3000' || IsIdeograph(words[end - 1]));
            words = words[(piece.EndsLine ? end + 1 : end)..];
        }
    }

    public void Add(Picture picture, float scale) => Next(scale, colour: null, picture);

    /// <summary>Sets the lines, none longer than <paramref name="width"/> unless a single word is.</summary>
    public void Flow(float width)
    {
        var size = Vector2.Zero;
        for (int first = 0; first < count;)
        {
            var (end, x, ink, scale) = (first, 0f, 0f, 0f);
            while (end < count)
            {
                var piece = pieces[end];
                if (end > first && pieces[end - 1].IsLoose && x + Reach(end) > width) break;
                piece.X = x;
                ink = x + piece.Ink;
                x += piece.Width;
                scale = MathF.Max(scale, piece.Scale);
                end++;
                if (piece.EndsLine) break;
            }
            size = new(MathF.Max(size.X, ink), size.Y + LineHeight * scale);
            for (; first < end; first++) (pieces[first].LineWidth, pieces[first].Y) = (ink, size.Y - (LineHeight - CapHeight) / 2 * scale);
        }
        Size = size;
    }

    /// <summary>The width of all that stays together from that piece on.</summary>
    private float Reach(int at)
    {
        float x = 0;
        for (; at < count - 1 && pieces[at] is { IsLoose: false, EndsLine: false } piece; at++) x += piece.Width;
        return x + pieces[at].Ink;
    }

    // No line begins with a dash or a sign that belongs to the number before it.
    private static bool CanPart(char left, char right) =>
        (left is ' ' or '\u3000' && right is not (' ' or '\u3000' or '%' or '–' or '—')) || (IsIdeograph(left) && IsIdeograph(right));

    private static bool IsIdeograph(char letter) => letter is >= '\u3040' and < '\ua000';

    private Piece Next(float scale, Colour? colour, Picture? picture)
    {
        if (count == pieces.Count) pieces.Add(new Piece());
        var piece = pieces[count++];
        (piece.Scale, piece.Colour, piece.Picture, piece.EndsLine, piece.IsLoose) = (scale, colour, picture, false, false);
        return piece;
    }

    /// <summary>A word, a stretch of words that stay together, or a picture among them.</summary>
    internal sealed class Piece
    {
        public Letters Letters { get; } = new();
        public Picture? Picture { get; set; }
        public Colour? Colour { get; set; }
        public float Scale { get; set; }
        public bool EndsLine { get; set; }

        /// <summary>Where it begins in its line, and how far below the top of the first line it stands.</summary>
        public float X { get; set; }
        public float Y { get; set; }
        public float LineWidth { get; set; }

        public float Width => Scale * (Picture is null ? Letters.Width : IconSide);
        public float Ink => Scale * (Picture is null ? Letters.Ink : IconSide);

        public int Count => Picture is null ? Letters.Glyphs.Length : 1;

        /// <summary>A line may end after it.</summary>
        public bool IsLoose { get; set; }

        /// <summary>How far its picture reaches below the line, so that it sits in the middle of the letters beside it.</summary>
        public float Drop => Scale * (CapHeight - IconSide) / 2;
    }
}
