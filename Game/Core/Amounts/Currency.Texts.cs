using System.Globalization;

namespace Game;

// How amounts are shown and saved. In a text that is asked for again and again write $"{price:K}": it takes no memory.
public readonly partial struct Currency : ISpanFormattable
{
    private const int LongestText = 128;

    /// <summary>The whole number, digit by digit.</summary>
    public string GetValueIntNumber() => ToString("0", null);

    /// <summary>The whole number and at most two digits behind the point.</summary>
    public string GetValueNumber() => ToString();

    /// <summary>The short form, 12.35K, with <paramref name="split"/> before the unit. Saves use "/".</summary>
    public string GetValueText(string split)
    {
        Span<char> text = stackalloc char[LongestText];
        return new string(text[..WriteShort(text, split, isWhole: false, Point(null))]);
    }

    /// <summary>The short form as the player writes it, without a fraction below a thousand.</summary>
    public string GetValueOmit() => ToString("k", Phrase.Numbers);

    public bool MaxInt() => GetWhole() > int.MaxValue;
    public bool JudgeValueInt() => !MaxInt();

    public int GetValueInt()
    {
        if (JudgeValueInt()) return (int)GetWhole();
        Refuse($"{this} is too much for an integer.");
        return 0;
    }

    public float GetValueFloat()
    {
        Span<char> text = stackalloc char[LongestText];
        TryFormat(text, out int length, "", null);
        float number = float.Parse(text[..length], CultureInfo.InvariantCulture);
        return number < 0 ? float.MaxValue : number;
    }

    public override string ToString() => ToString(null, null);

    public string ToString(string? format, IFormatProvider? provider)
    {
        Span<char> text = stackalloc char[LongestText];
        TryFormat(text, out int length, format, provider);
        return new string(text[..length]);
    }

    /// <summary>
    /// Knows "K" for the short form, "k" for the same without a fraction below a thousand, "0" for all digits of the whole, and no format for the number.
    /// </summary>
    public bool TryFormat(Span<char> destination, out int charsWritten, ReadOnlySpan<char> format, IFormatProvider? provider)
    {
        Span<char> text = stackalloc char[LongestText];
        int length = format switch
        {
            "K" => WriteShort(text, "", isWhole: false, Point(provider)),
            "k" => WriteShort(text, "", isWhole: true, Point(provider)),
            "0" => WriteNumber(text, isWhole: true, Point(provider)),
            _ => WriteNumber(text, isWhole: false, Point(provider)),
        };
        bool fits = text[..length].TryCopyTo(destination);
        charsWritten = fits ? length : 0;
        return fits;
    }

    private double GetWhole()
    {
        double whole = 0;
        for (int i = unit.Length - 1; i >= Units; i--) whole = whole * 1000 + Group(i);
        return whole;
    }

    private static char Point(IFormatProvider? provider) => NumberFormatInfo.GetInstance(provider ?? CultureInfo.InvariantCulture).NumberDecimalSeparator[0];

    private int WriteNumber(Span<char> text, bool isWhole, char point)
    {
        int length = 0;
        for (int i = unit.Length - 1; i >= Units; i--)
        {
            if (length == 0 && Group(i) == 0) continue;
            Group(i).TryFormat(text[length..], out int written, length == 0 ? "" : "D3", CultureInfo.InvariantCulture);
            length += written;
        }
        if (length == 0) text[length++] = Group(Thousandths) >= 995 && !isWhole ? '1' : '0';
        return isWhole ? length : length + WriteFraction(text[length..], Group(Thousandths), point);
    }

    private int WriteShort(Span<char> text, string split, bool isWhole, char point)
    {
        int top = unit.Length - 1;
        while (top > Units && Group(top) < 1) top--;
        var (number, below) = (Group(top), Group(top - 1));
        if (top == Thousands && number <= 9) (number, below, top) = (number * 1000 + below, 0, Units); // four digits are as short as a unit
        if (top == Units && (isWhole || number > 999)) below = 0;
        if (top > Units && below <= 9) below = 0;
        if (below >= 995) (number, below) = (number + 1, 0);
        if (number == 1000 && top > Units && top < unit.Length - 1) (number, top) = (1, top + 1);

        number.TryFormat(text, out int length, default, CultureInfo.InvariantCulture);
        length += WriteFraction(text[length..], below, point);
        if (top == Units) return length;
        split.CopyTo(text[length..]);
        length += split.Length;
        unit[top].CopyTo(text[length..]);
        return length + unit[top].Length;
    }

    // Two digits, rounded, without zeros at the end. What would round up to a whole is left out.
    private static int WriteFraction(Span<char> text, int thousandths, char point)
    {
        int hundredths = (thousandths + 5) / 10;
        if (hundredths is 0 or 100) return 0;
        text[0] = point;
        text[1] = (char)('0' + hundredths / 10);
        text[2] = (char)('0' + hundredths % 10);
        return text[2] == '0' ? 2 : 3;
    }
}
