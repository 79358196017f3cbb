namespace Game;

/// <summary>Tells of changes of the wallet, each kind of resource apart, with how much it was.</summary>
public sealed class ResourceNews
{
    private readonly Dictionary<ResourcesType, Signal<Currency>> signals = [];

    public Signal<Currency> this[ResourcesType type]
    {
        get
        {
            if (!signals.TryGetValue(type, out var signal)) signals[type] = signal = new();
            return signal;
        }
    }

    internal void Send(ResourcesType type, Currency amount) => signals.GetValueOrDefault(type)?.Send(amount);
}
