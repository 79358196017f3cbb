namespace Game;

/// <summary>The attributes of an event by their names. Nothing of them is saved: every feature gives its bonuses again when the world starts.</summary>
public sealed class EventAttributeMgr : SingleInstance<EventAttributeMgr>
{
    private readonly Dictionary<string, Attribute> attributes = [];

    /// <summary>Makes an attribute. One that has the name already goes, with all its bonuses.</summary>
    public void AddAttribute(string name, Currency baseValue, bool isWhole = false) => attributes[name] = new(baseValue, isWhole);

    public Attribute GetAttribute(string name) => attributes[name];

    /// <summary>What its bonuses make of an amount. Without such an attribute it stays as it is.</summary>
    public Currency GetValue(string name, Currency currency) => attributes.GetValueOrDefault(name)?.GetValue(currency) ?? currency;

    public void UpdateAttributeValue(string name, string bonusName, float bonus, BonusType bonusType) =>
        attributes.GetValueOrDefault(name)?.AddValue(bonusName, bonus, bonusType);

    public void RemoveAttributeValue(string name, string bonusName) => attributes.GetValueOrDefault(name)?.RemoveValue(bonusName);
}
