using System.Globalization;
using System.Text.RegularExpressions;

namespace Game;

// Amounts out of texts. The point is the decimal mark on every device.
public readonly partial struct Currency
{
    /// <summary>Reads a saved amount such as 12.35/K, or a plain number such as 1234567.5.</summary>
    public Currency(string? str) => value = string.IsNullOrEmpty(str) ? new int[unit.Length] : str.Contains('/') ? ReadWithUnit(str, "/") : ReadDigits(str);

    /// <summary>Reads a number and the name of a unit with <paramref name="split"/> between them; without a unit it counts ones.</summary>
    public Currency(string amountUnit, string split) => value = split.Length > 0 ? ReadWithUnit(amountUnit, split) : new int[unit.Length];

    /// <summary>Reads an amount out of a save. One that has been damaged there is told of and counts as nothing.</summary>
    public static Currency FromSave(string text)
    {
        if (Saved().IsMatch(text)) return new Currency(text);
        if (text.Length > 0) Stage.Current.Log.Error($"An amount was saved as {text}, which is no number.");
        return new Currency();
    }

    private static int[] ReadWithUnit(ReadOnlySpan<char> text, string split)
    {
        int end = text.IndexOf(split);
        decimal.TryParse(end < 0 ? text : text[..end], NumberStyles.Float, CultureInfo.InvariantCulture, out decimal amount);
        return Fill(amount, end < 0 ? unit[Units] : text[(end + split.Length)..]);
    }

    // A comma is a decimal mark too and never parts thousands.
    private static int[] ReadDigits(string text)
    {
        var groups = new int[unit.Length];
        int mark = text.IndexOf(text.Contains(',') ? ',' : '.');
        if (mark >= 0) groups[Thousandths] = Digits(text.PadRight(mark + 4, '0').AsSpan(mark + 1, 3), text);
        int end = mark >= 0 ? mark : text.Length;
        for (int group = Units; end > 0 && group < groups.Length; group++, end -= 3) groups[group] = Digits(text.AsSpan(Math.Max(end - 3, 0)..end), text);
        return groups;
    }

    private static int Digits(ReadOnlySpan<char> piece, string text)
    {
        if (!int.TryParse(piece, NumberStyles.None, CultureInfo.InvariantCulture, out int digits)) Refuse($"{text} is not a number.");
        return digits;
    }

    [GeneratedRegex(@"^\d+([.,]\d+)?(/\w+)?$")]
    private static partial Regex Saved();

    /// <summary>The whole number closest to the seven digits that a float knows.</summary>
    private static Currency Round(float amount)
    {
        if (MathF.Abs(amount) < 0.001f || amount < 0 && !Refuse("There is no negative amount.")) return new();
        if (amount >= 10_000_000) Stage.Current.Log.Warn("An amount of more than seven digits came as a float and lost the last ones.");
        amount = MathF.Min(amount, float.MaxValue);
        int zeros = (int)Math.Floor(Math.Log10(amount)) - 6;
        double power = Math.Pow(10, Math.Abs(zeros));
        double digits = Math.Round(zeros < 0 ? amount * power : amount / power, MidpointRounding.AwayFromZero);
        if (zeros < 0) (digits, zeros) = (Math.Round(digits / power, MidpointRounding.AwayFromZero), 0);
        return new Currency((long)digits + new string('0', zeros));
    }
}
