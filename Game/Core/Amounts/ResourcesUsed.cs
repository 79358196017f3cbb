using System.Text.Json.Serialization;

namespace Game;

/// <summary>What a repair costs: an amount as a text such as "12/K", or the card of a director.</summary>
public sealed class ResourcesUsed
{
    [JsonPropertyName("resourceTypeStr")] public ResourcesType resourceType;
    public string useValue = "";
    public int cardId;

    private Currency? amount;

    public ResourcesUsed() { }

    public ResourcesUsed(ResourcesType type, string useValue, int cardId) => (resourceType, this.useValue, this.cardId) = (type, useValue, cardId);
    public ResourcesUsed(ResourcesType type, Currency currency) => (resourceType, amount) = (type, currency);
    public ResourcesUsed(ResourcesUsed resourcesUsed) => (resourceType, useValue) = (resourcesUsed.resourceType, resourcesUsed.useValue);

    [JsonIgnore] public Currency currency => amount ??= new Currency(useValue);
}

/// <summary>What a repair brings.</summary>
public sealed class ResourcesReward
{
    [JsonPropertyName("resourceTypeStr")] public ResourcesType resourceType;
    public int rewardValue;
}
