using Engine;
using Game;

namespace Tests;

public sealed class CurrencyTests
{
    private readonly Stage stage = new();

    [Theory]
    [InlineData("0", "0", "0", "0", "0")]
    [InlineData("0.5", "0.5", "0.5", "0", "0.5")]
    [InlineData("12.345", "12.35", "12.35", "12", "12.35")]
    [InlineData("12.005", "12.01", "12.01", "12", "12.01")]
    [InlineData("999.999", "1000", "1000", "999", "999")]
    [InlineData("1234.5", "1234", "1234", "1234", "1234.5")]
    [InlineData("9999", "9999", "9999", "9999", "9999")]
    [InlineData("10000", "10K", "10/K", "10K", "10000")]
    [InlineData("12345", "12.35K", "12.35/K", "12.35K", "12345")]
    [InlineData("12300", "12.3K", "12.3/K", "12.3K", "12300")]
    [InlineData("12005", "12K", "12/K", "12K", "12005")]
    [InlineData("12995", "13K", "13/K", "13K", "12995")]
    [InlineData("1234567", "1.23M", "1.23/M", "1.23M", "1234567")]
    [InlineData("1235000", "1.24M", "1.24/M", "1.24M", "1235000")]
    [InlineData("999999999", "1B", "1/B", "1B", "999999999")]
    [InlineData("5000000000", "5B", "5/B", "5B", "5000000000")]
    public void Amounts_are_written_right_to_the_last_digit(string amount, string shown, string saved, string omit, string number)
    {
        var currency = new Currency(amount);

        Assert.Equal((shown, saved, omit, number), (currency.GetValueText(""), currency.GetValueText("/"), currency.GetValueOmit(), currency.GetValueNumber()));
        Assert.Equal($"{shown} {omit}", $"{currency:K} {currency:k}");
    }

    [Fact]
    public void Amounts_are_read_and_reckoned_right_to_the_last_digit()
    {
        (Currency Amount, int[] Groups)[] cases =
        [
            (new("1.5/K"), [0, 500, 1]),
            (new("2.3/K"), [0, 300, 2]),
            (new("4.1", "/"), [100, 4]),
            (new(2.3f, "K"), [0, 300, 2]),
            (new("1.234567891/M"), [891, 567, 234, 1]),
            (new("7"), [0, 7]),
            (new("0.5/.1"), []),
            (new("12.5"), [500, 12]),
            (new("1,234"), [234, 1]),
            (new("12.35", "/"), [350, 12]),
            (new("12.35/M", ""), []),
            (new(2.5f), [0, 3]),
            (new(0.4f), []),
            (new(-0.0004f), []),
            (new(1234566.5f), [0, 567, 234, 1]),
            (new(123456789f), [0, 800, 456, 123]),
            (new Currency("999999.999") + new Currency(1), [999, 0, 0, 1]),
            (new Currency("1.5") * new Currency(3000), [0, 500, 4]),
            (new Currency("0.5") * new Currency("0.5"), [250]),
            (new Currency(1500) * 3, [0, 500, 4]),
            (new Currency(3000) * 1.5f, [0, 500, 4]),
            (Currency.GetDistanceValue(new(5), new("1/K")), [0, 995]),
            (Currency.GetDistanceValue(new(5), new(5)), []),
            (new ResData(ResourcesType.Coin, 12, "K").GetCurrency(), [0, 0, 12]),
        ];

        foreach (var (amount, groups) in cases) Assert.Equal([.. groups, .. new int[10 - groups.Length]], amount.Groups);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Ratios_and_numbers_know_their_limits()
    {
        var (none, some, most) = (new Currency(), new Currency(1500), new Currency(999, "DD"));

        Assert.Equal((float.MaxValue, 0, 1.5f), (Currency.GetRatio(some, none, 3), Currency.GetRatio(none, some, 3), Currency.GetRatio(some, new(1000), 3)));
        Assert.Equal((int.MaxValue, 12.35f), (new Currency(int.MaxValue).GetValueInt(), new Currency("12.345").GetValueFloat()));
        Assert.Equal(0, most.GetValueInt());
        Assert.True(most * new Currency(1000) >= most);
        Assert.Equal(2, stage.Faults.Count);
    }

    [Fact]
    public void What_reckons_with_an_amount_leaves_it_as_it_was()
    {
        var balance = new Currency("2.5");
        var copy = balance;

        Assert.Equal((new("1.501"), new Currency(), new("5.5")), (balance - new Currency("0.999"), balance - new Currency(3), balance + new Currency(3)));
        Assert.Equal((new Currency("2.5"), copy), (balance, balance));
    }

    [Fact]
    public void What_is_no_amount_is_told_and_worth_nothing()
    {
        Assert.Equal((new Currency(), new()), (new Currency(-1), new Currency(5, "euros")));
        Assert.Equal(2, stage.Faults.Count);
    }
}
