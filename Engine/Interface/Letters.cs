using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>One drawn letter and where it stands from the start of its line, for a font size of 1.</summary>
public readonly record struct Glyph(SKTypeface Face, ushort Id, Vector2 At, bool IsSpace);

/// <summary>Words as the letters they are drawn with, on one line, for a font size of 1.</summary>
public sealed class Letters
{
    [ThreadStatic] private static HarfBuzzSharp.Buffer? scratch; // used again, since numbers that roll are cut in every frame

    private readonly List<Glyph> glyphs = [];

    public ReadOnlySpan<Glyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);
    public float Width { get; private set; }

    /// <summary>The width without the spaces at the end.</summary>
    internal float Ink { get; private set; }

    internal void Cut(ReadOnlySpan<char> words, Weight weight)
    {
        glyphs.Clear();
        Width = Ink = 0;
        while (words.Length > 0)
        {
            var face = Fonts.Find(First(words, out int length), weight);
            while (length < words.Length && Belongs(First(words[length..], out int next), face, weight)) length += next;
            Shape(words[..length], face);
            words = words[length..];
        }
    }

    private static int First(ReadOnlySpan<char> words, out int length)
    {
        System.Text.Rune.DecodeFromUtf16(words, out var rune, out length);
        return rune.Value;
    }

    // Spaces and accents stay with the letters before them.
    private static bool Belongs(int character, Face face, Weight weight) =>
        Fonts.Find(character, weight) == face || (character is ' ' or (>= 0x300 and < 0x370) && face.Has(character));

    private void Shape(ReadOnlySpan<char> words, Face face)
    {
        var buffer = scratch ??= new HarfBuzzSharp.Buffer();
        buffer.ClearContents();
        buffer.AddUtf16(words);
        buffer.GuessSegmentProperties();
        face.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
        {
            var at = positions[i];
            bool isSpace = char.IsWhiteSpace(words[(int)infos[i].Cluster]);
            glyphs.Add(new(face.Typeface, (ushort)infos[i].Codepoint, new Vector2(Width, 0) + new Vector2(at.XOffset, at.YOffset) / Face.Precision, isSpace));
            Width += (float)at.XAdvance / Face.Precision;
            if (!isSpace) Ink = Width;
        }
    }
}
