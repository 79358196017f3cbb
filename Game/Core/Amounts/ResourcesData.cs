namespace Game;

/// <summary>A price or a reward of the upgrade tables: either a number and its unit, or both in one text such as "1.5/K", which goes first.</summary>
public sealed class ResourcesData
{
    public ResourcesType ResourcesType;
    public float ResourcesValue;
    public string ResourcesUnit = "0", ResourcesValueUnit = "0";
    public int cardId;

    private Currency? amount;

    public ResourcesData() { }

    public ResourcesData(ResourcesType type, string valueUnit) => (ResourcesType, ResourcesValueUnit) = (type, valueUnit);

    public ResourcesData(ResourcesType type, int value, string unit) =>
        (ResourcesType, ResourcesValue, ResourcesUnit, ResourcesValueUnit) = (type, value, unit, "");

    public ResourcesData(ResourcesType type, Currency currency) => (ResourcesType, amount) = (type, currency);

    public ResourcesType GetResourcesType() => ResourcesType;

    public Currency GetResourcesCurrency() =>
        amount ??= ResourcesValueUnit.Length > 0 ? new Currency(ResourcesValueUnit, "/") : new Currency(ResourcesValue, ResourcesUnit);

    /// <summary>The amount as it is shown beside its icon.</summary>
    public string GetResourcesCurrencyText() => Texts.Amount(ResourcesType, GetResourcesCurrency()).ToString();
}
