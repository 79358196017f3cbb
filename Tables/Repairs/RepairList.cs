using Tables.Upgrades;

namespace Tables.Repairs;

/// <summary>
/// What breaks in a home world. In every building one thing follows another, each as soon as the house earns what it usually earns by then, so that a
/// repair always costs the same few minutes of its income.
/// </summary>
/// <param name="Income">What the house earns a minute after each of <see cref="Minutes"/> in that world.</param>
internal sealed record RepairList(UpgradeTable World, double[] Income)
{
    private const double MinutesToPay = 2, FirstDelay = 0.3, NextDelay = 0.15;
    private const int Delays = 5;

    private static readonly int[] Minutes = [0, 5, 10, 20, 30, 45, 60, 90, 120, 180, 240], Diamonds = [3, 5, 10];

    public static readonly RepairList[] All =
    [
        new(new World1Upgrades(), [170, 1.2e3, 3.6e3, 67e3, 410e3, 16e6, 300e6, 17e9, 120e9, 430e9, 1.8e12]),
        new(new World2Upgrades(), [110, 1.3e3, 5.1e3, 79e3, 770e3, 30e6, 840e6, 32e9, 310e9, 3.5e12, 15e12]),
        new(new World3Upgrades(), [94, 870, 2.7e3, 60e3, 730e3, 20e6, 310e6, 5.8e9, 100e9, 1.4e12, 9.2e12]),
    ];

    private IEnumerable<BuildingPlan> Buildings => World.Buildings.Where(building => building.Growth != Growth.None);

    public RepairTable Points => new()
    {
        repairPoints = [.. Buildings.Select(building => new RepairPointData
        {
            id = building.Id,
            buildingId = building.Id,
            repairEventsId = [.. Enumerable.Range(1, Diamonds.Length).Select(step => Id(building, step))],
        })],
    };

    /// <summary>The repairs, paid for in money or, where a price is given for each step, in coins.</summary>
    public RepairEventTable MakeEvents(int[]? coins = null) => new()
    {
        repairEvents = [.. Buildings.SelectMany((building, place) => Diamonds.Select((diamonds, i) =>
        {
            double delay = FirstDelay + NextDelay * (place % Delays);
            double income = IncomeAt(double.Lerp(building.Growth.Minutes[i], building.Growth.Minutes[i + 1], delay));
            bool isCountable = income < int.MaxValue; // beyond that only stars can tell
            return new RepairEvent
            {
                id = Id(building, i + 1),
                m_limitType = isCountable ? RepairLimitType.UpgradeValue : RepairLimitType.Star,
                limitValue = isCountable ? (int)income : building.Growth.Stars[i],
                des = $"Repair_{building.Id}_{i + 1}",
                repairUsed = coins is null
                    ? new(ResourcesType.Money, UnitPlan.Amount(MinutesToPay * income), 0)
                    : new(ResourcesType.Coin, $"{coins[i]}", 0),
                repairRewards = [new() { resourceType = ResourcesType.Diamond, rewardValue = diamonds }],
            };
        }))],
    };

    private static int Id(BuildingPlan building, int step) => 10 * building.Id + step;

    // It grows by the same factor every minute from one mark to the next.
    private double IncomeAt(double minute)
    {
        minute = Math.Min(minute, Minutes[^1]);
        int next = Array.FindIndex(Minutes, 1, mark => mark >= minute);
        double share = (minute - Minutes[next - 1]) / (Minutes[next] - Minutes[next - 1]);
        return Income[next - 1] * Math.Pow(Income[next] / Income[next - 1], share);
    }
}
