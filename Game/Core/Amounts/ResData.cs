using System.Text.Json.Serialization;

namespace Game;

/// <summary>An amount in a table: a whole number of a unit, as { "type": "Coin", "value": 15 } or with "unit": "K".</summary>
public sealed class ResData
{
    [JsonPropertyName("type")] public ResourcesType eType;
    public int value;
    public string unit = "1";

    private Currency? currency;

    public ResData() { }

    public ResData(ResourcesType type, int value, string unit = "1") => (eType, this.value, this.unit) = (type, value, unit);
    public ResData(string type, int value, string unit = "1") : this(G.GetEnumType(type), value, unit) { }
    public ResData(ResourcesType type, Currency currency) => (eType, this.currency) = (type, currency);
    public ResData(ResourcesData same) : this(same.GetResourcesType(), same.GetResourcesCurrency()) { }

    [JsonIgnore] public string type => eType.ToString();

    public Currency GetCurrency() => currency ??= new Currency(value, unit);

    /// <summary>The amount as it is shown beside its icon.</summary>
    public string GetResourcesCurrencyText() => Texts.Amount(eType, GetCurrency()).ToString();
}
