namespace Tables.Upgrades;

/// <summary>
/// Something that grows in a few large steps: people, places, times, decorations. What a step costs depends on the level of the building that
/// first allows it, and on how many there have been at that level.
/// </summary>
public sealed record StepPlan(int Id, UpgradeChargeType Charge, Func<int, double> Value, int[] Caps) : UnitPlan(Id, Charge, Caps)
{
    private const double MorePrice = 1.4;

    /// <summary>The part of the building's step price that it costs.</summary>
    public double Share { get; init; } = 1;

    /// <summary>Whether it has to be bought before there is any of it.</summary>
    public bool IsExtra { get; init; }

    protected override double Unlock => IsExtra ? PriceAt(0) : 0;

    protected override double PriceAt(int level)
    {
        int step = Array.FindIndex(Caps, cap => cap > level), before = step == 0 ? 0 : Caps[step - 1];
        return Share * Steps[step] * Math.Pow(MorePrice, level - Math.Max(before, IsExtra ? 0 : 1));
    }

    // Before it is bought there is none of it. A time is known all the same, and so is the size of a vault, in shares of which its coins are shown.
    protected override string ValueAt(int level) =>
        level == 0 && Charge is not (UpgradeChargeType.Time or UpgradeChargeType.CoinDecoration) ? "0" : $"{Value(Math.Max(level, 1)):0.##}";
}
