using System.Globalization;
using System.Text.RegularExpressions;

namespace Game;

// Prices in real money come from the store as texts, in the style of the player's country.
public static partial class ToolUtility
{
    /// <summary>What a price was before the discount, written in the same style; "0" where the text holds no price.</summary>
    public static string CalculateOriginalPriceFormatted(string? priceStr, float discount)
    {
        if (Price().Match(priceStr ?? "") is not { Success: true } price) return "0";
        var run = price.Groups["number"].Value;
        var number = run.Trim();
        int mark = Math.Max(number.LastIndexOf(','), number.LastIndexOf('.'));
        var digits = mark < 0 ? Digits(number) : $"{Digits(number[..mark])}.{number[(mark + 1)..]}";
        if (!decimal.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal amount)) return "0";
        if (discount is > 0 and < 1) amount /= (decimal)discount;

        var written = amount.ToString("#,0.00", CultureInfo.InvariantCulture);
        if (number.Contains(' ')) written = Swap(written, thousands: ' ');
        else if (number.LastIndexOf('.') < number.LastIndexOf(',')) written = Swap(written, thousands: '.');
        return price.Groups["before"].Value + run.Replace(number, written) + price.Groups["after"].Value;
    }

    private static string Digits(string number) => string.Concat(number.Where(char.IsAsciiDigit));

    private static string Swap(string written, char thousands) =>
        string.Create(written.Length, (written, thousands), static (text, from) =>
        {
            for (int i = 0; i < text.Length; i++) text[i] = from.written[i] switch { ',' => from.thousands, '.' => ',', var digit => digit };
        });

    [GeneratedRegex(@"(?<before>[^\d.,\s]*)(?<number>\s*\d[\d\s,.]*)(?<after>[^\d.,\s]*)")]
    private static partial Regex Price();
}
