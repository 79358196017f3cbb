namespace Tables.Upgrades;

/// <summary>What is paid for a service at its first level, the price that its later ones grow from, and what it costs to have it at all.</summary>
public readonly record struct Pay(double First, double Price, double ToHave = 0);
