using System.Text.Json.Serialization;

namespace Game;

/// <summary>
/// An amount of any size, in groups of three digits: thousandths first, then units, thousands and so on.
/// Copies share their digits, so whatever changes one in place changes the balance it was taken from. Everything else gives a new amount.
/// </summary>
public partial struct Currency : IComparable<Currency>, IEquatable<Currency>
{
    private const int Thousandths = 0, Units = 1, Thousands = 2;

    /// <summary>What each group is called. Saved amounts know their groups by position alone: further names may only be added at the end.</summary>
    public static readonly string[] unit = ReadUnits();

    [JsonRequired] public int[] value;

    public Currency() => value = new int[unit.Length];
    public Currency(int amount) : this() => Add(amount);
    public Currency(float amount) : this() => Add(amount);
    public Currency(int amount, string amountUnit) : this() => Add(amount, amountUnit);
    public Currency(float amount, string amountUnit) : this() => Add(amount, amountUnit);

    public Currency(Currency currency) : this()
    {
        for (int i = 0; i < value.Length; i++) value[i] = currency.Group(i);
    }

    public static bool operator ==(Currency one, Currency other) => one.CompareTo(other) == 0;
    public static bool operator !=(Currency one, Currency other) => one.CompareTo(other) != 0;
    public static bool operator <(Currency one, Currency other) => one.CompareTo(other) < 0;
    public static bool operator <=(Currency one, Currency other) => one.CompareTo(other) <= 0;
    public static bool operator >(Currency one, Currency other) => one.CompareTo(other) > 0;
    public static bool operator >=(Currency one, Currency other) => one.CompareTo(other) >= 0;

    public readonly bool Enough(Currency currency) => this >= currency;

    public readonly int CompareTo(Currency currency2)
    {
        for (int i = unit.Length - 1; i >= 0; i--)
            if (Group(i) != currency2.Group(i)) return Group(i) < currency2.Group(i) ? -1 : 1;
        return 0;
    }

    public readonly bool Equals(Currency other) => this == other;
    public override readonly bool Equals(object? other) => other is Currency currency && this == currency;
    public override readonly int GetHashCode() => HashCode.Combine(Group(Thousandths), Group(Units), Group(Thousands));

    public void Add(int amount) => Add(amount, unit[Units]);

    /// <summary>Adds a rounded number. A float knows seven digits, and the eighth is rounded away.</summary>
    public void Add(float amount)
    {
        if (MathF.Abs(amount) < 0.001f) return;
        if (amount >= 10_000_000) Stage.Current.Log.Warn("An amount of more than seven digits came as a float and lost the last ones.");
        if (amount < 0) Refuse("A negative amount cannot be added.");
        else Add(Round(amount));
    }

    public bool Add(int amount, string amountUnit)
    {
        if (amount == 0) return true;
        if (!IsAmount(amount, amountUnit, out int group)) return false;
        Widen();
        Carry(group, amount);
        return true;
    }

    /// <summary>Adds a number with what it has behind the point: 1.5 K are 1500.</summary>
    public bool Add(float amount, string amountUnit)
    {
        if (!IsAmount(amount, amountUnit, out int group)) return false;
        Widen();
        Carry(group, (long)MathF.Min(amount, 1e18f));
        float rest = amount % 1;
        while (--group >= 0 && rest >= 0.001f)
        {
            rest *= 1000;
            Carry(group, (long)rest);
            rest %= 1;
        }
        return true;
    }

    public bool Add(Currency currency)
    {
        Widen();
        long carry = 0;
        for (int i = 0; i < value.Length; i++) carry = Put(i, (long)value[i] + currency.Group(i) + carry);
        return true;
    }

    public bool Use(int amount) => IsAmount(amount, unit[Units], out _) && Use(new Currency(amount));
    public bool Use(float amount) => IsAmount(amount, unit[Units], out _) && Use(new Currency(amount, unit[Units]));

    /// <summary>Spends the amount, or nothing at all where it is more than there is.</summary>
    public bool Use(Currency currency)
    {
        if (!Enough(currency)) return false;
        Widen();
        long carry = 0;
        for (int i = 0; i < value.Length; i++) carry = Put(i, (long)value[i] - currency.Group(i) + carry);
        return true;
    }

    public readonly void Clean() => value?.AsSpan().Clear();

    /// <summary>Gives an amount that was saved when there were fewer groups the ones it lacks.</summary>
    public void JudgeValueLength() => Widen();

    private static string[] ReadUnits()
    {
        var named = DataManager.ReadObject<GameData>(DataCenter.gdPath).baseData.CurrencyUnit;
        return named.Length > 0 ? named : [".1", "1", "K", "M", "B", "T", "AA", "BB", "CC", "DD"];
    }

    private static bool IsAmount(float amount, string amountUnit, out int group)
    {
        group = Array.IndexOf(unit, amountUnit);
        if (amount < 0) return Refuse("A negative amount cannot be added or spent.");
        return group >= 0 || Refuse($"There is no unit named {amountUnit}.");
    }

    private static bool Refuse(string why)
    {
        Stage.Current.Report(new ArithmeticException(why));
        return false;
    }

    // An amount that nobody made has no groups and is worth nothing.
    private readonly int Group(int i) => value is not null && i < value.Length ? value[i] : 0;

    private void Widen()
    {
        if (value is null || value.Length < unit.Length) Array.Resize(ref value, unit.Length);
    }

    private readonly void Carry(int group, long amount)
    {
        for (int i = group; i < value.Length && amount != 0; i++) amount = Put(i, value[i] + amount);
    }

    /// <summary>Leaves three digits in the group and gives what goes on to the next; the last one keeps everything.</summary>
    private readonly long Put(int group, long amount)
    {
        if ((ulong)amount < 1000)
        {
            value[group] = (int)amount;
            return 0;
        }
        if (group == value.Length - 1)
        {
            value[group] = (int)Math.Clamp(amount, int.MinValue, int.MaxValue);
            return 0;
        }
        long above = Math.DivRem(amount, 1000, out long digits);
        if (digits < 0) (above, digits) = (above - 1, digits + 1000);
        value[group] = (int)digits;
        return above;
    }
}
