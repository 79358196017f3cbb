using System.Text.Json.Serialization;

namespace Game;

/// <summary>
/// An amount of any size, in groups of three digits: thousandths first, then units, thousands and so on. It never changes: whatever reckons with it
/// gives a new one.
/// </summary>
public readonly partial struct Currency : IComparable<Currency>, IEquatable<Currency>
{
    private const int Thousandths = 0, Units = 1, Thousands = 2;
    private const long Most = 1_000_000_000_000_000_000;

    /// <summary>What each group is called. Saved amounts know their groups by position alone: further names may only be added at the end.</summary>
    public static readonly string[] unit = ReadUnits();

    private static readonly int[] nothing = new int[unit.Length];

    [JsonInclude] private readonly int[] value;

    public Currency() => value = nothing;
    public Currency(int amount) : this(amount, unit[Units]) { }

    /// <summary>A rounded number. A float knows seven digits, and the eighth is rounded away.</summary>
    public Currency(float amount) => value = Round(amount).value;

    public Currency(int amount, string amountUnit) : this(Fill(amount, amountUnit)) { }

    /// <summary>A number with what it has behind the point: 1.5 K are 1500.</summary>
    public Currency(float amount, string amountUnit) : this(Fill((decimal)MathF.Min(amount, Most), amountUnit)) { }

    /// <summary>Takes saved groups, and gives an amount that was saved when there were fewer of them the ones it lacks.</summary>
    [JsonConstructor]
    private Currency(int[] value)
    {
        if (value is null || Array.Exists(value, group => group < 0)) throw new InvalidDataException("This is no amount.");
        if (value.Length < unit.Length) Array.Resize(ref value, unit.Length);
        this.value = value;
    }

    /// <summary>The groups, thousandths first. An amount that nobody made has none and is worth nothing.</summary>
    [JsonIgnore] public ReadOnlySpan<int> Groups => value;

    public static bool operator ==(Currency one, Currency other) => one.CompareTo(other) == 0;
    public static bool operator !=(Currency one, Currency other) => one.CompareTo(other) != 0;
    public static bool operator <(Currency one, Currency other) => one.CompareTo(other) < 0;
    public static bool operator <=(Currency one, Currency other) => one.CompareTo(other) <= 0;
    public static bool operator >(Currency one, Currency other) => one.CompareTo(other) > 0;
    public static bool operator >=(Currency one, Currency other) => one.CompareTo(other) >= 0;

    public bool Enough(Currency currency) => this >= currency;

    public int CompareTo(Currency currency2)
    {
        for (int i = unit.Length - 1; i >= 0; i--)
            if (Group(i) != currency2.Group(i)) return Group(i) < currency2.Group(i) ? -1 : 1;
        return 0;
    }

    public bool Equals(Currency other) => this == other;
    public override bool Equals(object? other) => other is Currency currency && this == currency;
    public override int GetHashCode() => HashCode.Combine(Group(Thousandths), Group(Units), Group(Thousands));

    private static string[] ReadUnits()
    {
        var named = DataManager.ReadObject<GameData>(DataCenter.gdPath).baseData.CurrencyUnit;
        return named.Length > 0 ? named : [".1", "1", "K", "M", "B", "T", "AA", "BB", "CC", "DD"];
    }

    private static int[] Fill(int amount, ReadOnlySpan<char> amountUnit)
    {
        Span<long> sums = stackalloc long[unit.Length];
        if (amount != 0 && FindGroup(amount < 0, amountUnit) is >= 0 and var group) sums[group] = amount;
        return Carry(sums);
    }

    /// <summary>A float would lose a little: of 2.3 K it leaves 2299.</summary>
    private static int[] Fill(decimal amount, ReadOnlySpan<char> amountUnit)
    {
        Span<long> sums = stackalloc long[unit.Length];
        for (int group = FindGroup(amount < 0, amountUnit); group >= 0 && amount > 0; group--, amount = amount % 1 * 1000)
            sums[group] = (long)Math.Min(amount, Most);
        return Carry(sums);
    }

    /// <summary>The group that a unit names, or -1.</summary>
    private static int FindGroup(bool isNegative, ReadOnlySpan<char> amountUnit)
    {
        int group = unit.Length - 1;
        while (group >= 0 && !amountUnit.SequenceEqual(unit[group])) group--;
        if (isNegative) Refuse("There is no negative amount.");
        else if (group < 0) Refuse($"There is no unit named {amountUnit}.");
        return isNegative ? -1 : group;
    }

    private static bool Refuse(string why)
    {
        Stage.Current.Report(new ArithmeticException(why));
        return false;
    }

    /// <summary>Leaves three digits in each group and takes what is above them to the next; the last one keeps everything.</summary>
    private static int[] Carry(ReadOnlySpan<long> sums)
    {
        var groups = new int[unit.Length];
        long carry = 0;
        for (int i = 0; i < groups.Length - 1; i++)
        {
            carry = Math.DivRem(sums[i] + carry, 1000, out long digits);
            if (digits < 0) (carry, digits) = (carry - 1, digits + 1000);
            groups[i] = (int)digits;
        }
        groups[^1] = (int)Math.Clamp(sums[groups.Length - 1] + carry, 0, int.MaxValue);
        return groups;
    }

    private int Group(int i) => value is not null && i < value.Length ? value[i] : 0;
}
