using System.Globalization;

namespace Game;

// Amounts out of texts. The point is the decimal mark on every device.
public partial struct Currency
{
    /// <summary>Reads a saved amount such as 12.35/K, or a plain number such as 1234567.5.</summary>
    public Currency(string? str) : this()
    {
        if (string.IsNullOrEmpty(str)) return;
        if (str.Contains('/')) AddText(str, "/");
        else AddDigits(str);
    }

    /// <summary>Reads a number and the name of a unit with <paramref name="split"/> between them; without a unit it counts ones.</summary>
    public Currency(string amountUnit, string split) : this()
    {
        if (split.Length > 0) AddText(amountUnit, split);
    }

    private void AddText(string text, string split)
    {
        var parts = text.Split(split);
        float.TryParse(parts[0], NumberStyles.Float, CultureInfo.InvariantCulture, out float amount);
        Add(amount, parts.Length > 1 ? parts[1] : unit[Units]);
    }

    // A comma is a decimal mark too and never parts thousands.
    private readonly void AddDigits(string text)
    {
        int mark = text.IndexOf(text.Contains(',') ? ',' : '.');
        if (mark >= 0) value[Thousandths] = Digits(text.PadRight(mark + 4, '0').AsSpan(mark + 1, 3), text);
        int end = mark >= 0 ? mark : text.Length;
        for (int group = Units; end > 0 && group < value.Length; group++, end -= 3) value[group] = Digits(text.AsSpan(Math.Max(end - 3, 0)..end), text);
    }

    private static int Digits(ReadOnlySpan<char> piece, string text)
    {
        if (!int.TryParse(piece, NumberStyles.None, CultureInfo.InvariantCulture, out int digits)) Refuse($"{text} is not a number.");
        return digits;
    }

    /// <summary>The whole number closest to the seven digits that a float knows.</summary>
    private static Currency Round(float amount)
    {
        amount = MathF.Min(amount, float.MaxValue);
        int zeros = (int)Math.Floor(Math.Log10(amount)) - 6;
        double power = Math.Pow(10, Math.Abs(zeros));
        double digits = Math.Round(zeros < 0 ? amount * power : amount / power, MidpointRounding.AwayFromZero);
        if (zeros < 0) (digits, zeros) = (Math.Round(digits / power, MidpointRounding.AwayFromZero), 0);
        return new Currency((long)digits + new string('0', zeros));
    }
}
