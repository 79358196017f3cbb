using Engine;
using Game;

namespace Tests;

/// <summary>What the house has taken, and where. Old money counts less and less, as for somebody who has watched for a few minutes.</summary>
internal sealed class Takings : Component
{
    private const double Remembered = 120; // seconds until half is forgotten

    private readonly Dictionary<int, double> recent = [];
    private double counted;

    /// <summary>What visitors and harvests have paid, and what was in the tip box.</summary>
    public double Paid { get; private set; }

    /// <inheritdoc cref="Paid"/>
    public double Tips { get; private set; }

    /// <summary>The part of a building in what has been paid of late.</summary>
    public double ShareOf(int building) => recent.GetValueOrDefault(building) / Math.Max(recent.Values.Sum(), 1);

    protected override void OnEnable() => Hear<ResourceGained>(gain =>
    {
        if (gain.Type != ResourcesType.Money) return;
        double amount = gain.Amount.GetValueFloat();
        if (gain.Channel == "VaultIncome") Tips += amount;
        if (FindBuilding(gain.Channel) is not { } building) return;
        Paid += amount;
        Forget();
        recent[building] = recent.GetValueOrDefault(building) + amount;
    });

    private void Forget()
    {
        double now = Stage.Clock.World.Now, rest = Math.Pow(0.5, (now - counted) / Remembered);
        foreach (int building in recent.Keys) recent[building] *= rest;
        counted = now;
    }

    // The channel names the building: "CanteenIncome", "VipRoomIncome".
    private static int? FindBuilding(string channel)
    {
        foreach (var building in BuildingFacts.All)
            if (channel.EndsWith("Income") && channel.StartsWith(building.Name[..3], StringComparison.OrdinalIgnoreCase)) return building.Id;
        return null;
    }
}
