namespace Game;

/// <summary>
/// A number of an event that several features change, each by a bonus under its own name: the price of everything, the load of a cart, what a barn makes.
/// It is worked out when somebody asks.
/// </summary>
public sealed class Attribute(Currency start, bool isInt = false)
{
    private readonly Dictionary<(string From, BonusType Type), float> bonuses = [];
    private readonly Dictionary<string, Currency> added = [];

    /// <summary>What it would be without any bonus.</summary>
    public Currency BaseCurrency { get; set; } = start;

    public Currency Value
    {
        get
        {
            var value = GetValue(BaseCurrency);
            return isInt ? new Currency((int)MathF.Ceiling(value.GetValueFloat())) : value;
        }
    }

    /// <summary>What all bonuses make of an amount.</summary>
    public Currency GetValue(Currency amount)
    {
        foreach (var more in added.Values) amount += more;
        if (bonuses.Count == 0) return amount;
        float share = 1;
        foreach (var ((_, type), value) in bonuses)
            if (type == BonusType.Doubling) share += value;
        amount *= share;
        foreach (var ((_, type), value) in bonuses)
        {
            if (type == BonusType.DoublingAndAdd) amount *= value;
            else if (type == BonusType.Except) amount *= 1 / value;
        }
        return amount;
    }

    /// <summary>Files a bonus. One from the same source takes the place of the last.</summary>
    public void AddValue(string name, float value, BonusType type)
    {
        if (type == BonusType.Add) throw new ArgumentException($"{name} adds to a number: that takes an amount.");
        bonuses[(name, type)] = value;
    }

    public void AddValue(string name, Currency value) => added[name] = value;

    public void RemoveValue(string name)
    {
        added.Remove(name);
        foreach (var key in bonuses.Keys.Where(key => key.From == name).ToArray()) bonuses.Remove(key);
    }
}
