using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class ToolTests
{
    public ToolTests() => _ = new Stage(); // it knows how the player writes numbers

    [Theory]
    [InlineData(0, "00:00", "0s", "00:00:00", "0s")]
    [InlineData(5, "00:05", "05s", "00:00:05", "05s")]
    [InlineData(60, "01:00", "01m", "00:01:00", "01m")]
    [InlineData(125, "02:05", "02m05s", "00:02:05", "02m05s")]
    [InlineData(3600, "60:00", "60m", "01:00:00", "1h")]
    [InlineData(3725, "62:05", "62m05s", "01:02:05", "1h02m05s")]
    public void Times_are_written_in_full_or_short(int seconds, string minutes, string shortMinutes, string hours, string shortHours) => Assert.Equal(
        [minutes, shortMinutes, hours, shortHours],
        [
            ToolUtility.FormatTimeMS(seconds, false).ToString(), ToolUtility.FormatTimeMS(seconds, true).ToString(),
            ToolUtility.FormatTimeHMS(seconds, false).ToString(), ToolUtility.FormatTimeHMS(seconds, true).ToString(),
        ]);

    [Theory]
    [InlineData("€4,99", 0.5f, "€9,98")]
    [InlineData("$1,234.50", 0.5f, "$2,469.00")]
    [InlineData("1 234,50 zł", 0.5f, "2 469,00 zł")]
    [InlineData("1.234,50 €", 0.5f, "2.469,00 €")]
    [InlineData("US$ 5", 0f, "US$ 5.00")]
    [InlineData("1,234", 1f, "1,23")] // one comma is a decimal mark
    [InlineData("free", 0.5f, "0")]
    [InlineData(null, 0.5f, "0")]
    public void A_price_before_its_discount_keeps_its_style(string? price, float discount, string before) =>
        Assert.Equal(before, ToolUtility.CalculateOriginalPriceFormatted(price, discount));

    [Fact]
    public void Counters_begin_again_and_turns_have_a_side()
    {
        Assert.Equal((0, 6, 0, 2), (ToolUtility.Wrap(7, 0, 7), ToolUtility.Wrap(-1, 0, 7), ToolUtility.LoopNext(6, 0, 7), ToolUtility.LoopNext(1, 1, 3)));
        Assert.Equal((0, -90), (ToolUtility.GetAngle(Vector3.Zero, Vector3.UnitX), ToolUtility.GetAngle(Vector3.UnitX, Vector3.UnitY, -Vector3.UnitZ)));
        Assert.Equal((new Colour(0x42, 0xD4, 0x35), new Colour(0x42, 0xD4, 0x35, 0x80)),
            (ToolUtility.Color16ToColor("#42D435"), ToolUtility.Color16ToColor("#42D43580")));
    }

    [Fact]
    public void Names_are_names()
    {
        _ = new Stage { Random = new Random(1) };
        var names = Enumerable.Range(0, 1000).Select(_ => ToolUtility.GenerateSurname()).ToArray();

        Assert.All(names, name => Assert.Matches("^(Mc)?[A-Z][a-z]{1,24}$", name));
        Assert.InRange(names.Distinct().Count(), 700, 1000);
    }
}
