using Tables.Upgrades;
using static Game.MissionConditionType;

namespace Tables.Missions;

/// <summary>
/// The tasks of a home world. The first ones are small and shorten the first queues. The others follow from its buildings: open it, bring one of its two gates
/// to its cap, let it grow, and so on with the next level. Between them the tip box has to be emptied and something repaired, more and more often.
/// </summary>
internal sealed class WorldTasks(UpgradeTable world)
{
    private const int FirstCoins = 5, OpeningCoins = 10, TipDiamonds = 5;
    private const double GateShare = 0.6;

    private static readonly int[] GateCoins = [6, 10, 16, 24];

    // What the first money pays for. Each of them makes the queue shorter that one sees by then, or pays for the next.
    private static readonly (int Unit, int Level)[] FirstHelp =
    [
        (BuildUnitId.ReceptionLimit, 2), (BuildUnitId.ChurchesIncome, 4), (BuildUnitId.CanteenSeatingNumber, 2), (BuildUnitId.CanteenCookIncome, 4),
        (BuildUnitId.ReceptionNumsNumber, 2),
    ];

    // How often, and from which minute on.
    private static readonly (int Times, int Minute)[] TipBoxes = [(1, 8), (3, 13), (6, 18), (10, 32), (15, 52), (22, 80), (30, 120), (40, 170)];

    private static readonly (int Times, int Minute)[] Breakages = [(1, 8), (3, 26)];

    public Mission[] Rows => [.. Help.Concat(Tips).Concat(Repairs).Concat(world.Buildings.SelectMany(OfBuilding)).OrderBy(task => task.Minute)
        .Select((task, i) => task.MakeRow(priority: i + 1))];

    private IEnumerable<TaskPlan> Help => FirstHelp.Select(help => Raise(help.Unit, help.Level, FirstCoins) with { Id = Id(help.Unit, 0) });

    private IEnumerable<TaskPlan> Tips => Series(CanteenTips, TipBoxes, number: 0, "Mission_Tips", nameof(Icons.Vault));
    private IEnumerable<TaskPlan> Repairs => Series(RenovateCount, Breakages, number: 5, "Mission_Repairs", nameof(Icons.Hammer));

    private IEnumerable<TaskPlan> Series(MissionConditionType type, (int Times, int Minute)[] steps, int number, string text, string icon) =>
        steps.Select((step, i) => new TaskPlan(type, step.Times, new(ResourcesType.Diamond, TipDiamonds))
        {
            Minute = step.Minute,
            Id = Id(number, i + 1),
            After = i > 0 ? Id(number, i) : 0,
            Text = text,
            Icon = icon,
        });

    private IEnumerable<TaskPlan> OfBuilding(BuildingPlan building)
    {
        var (id, minutes, before) = (building.Id, building.Growth.Minutes, 0);
        var about = new TaskPlan(UpgradeUnit, 1, new()) { About = id, Text = $"Mission_{id}_Grow", Icon = BuildingFacts.Of(id).Name };
        if (building.Opening.Price > 0)
        {
            before = Id(id, 1); // the purchases before it bring the stars that the first site needs
            yield return about with
            {
                Type = UnlockBuild,
                Reward = Coins(OpeningCoins),
                Minute = minutes[0],
                Id = before,
                After = Id(BuildUnitId.ChurchesIncome, 0),
                Text = $"Mission_{id}_Open",
            };
        }
        if (minutes.Length > 1 && building.WaitsFor.Length == 0)
            throw new InvalidOperationException($"{about.Icon} grows, and none of its units in world {world.World} is among the Gates of its facts.");
        for (int level = 1; level < minutes.Length; level++)
        {
            var gate = building.WaitsFor[(level - 1) % building.WaitsFor.Length];
            int gateId = Id(gate.Id, level);
            yield return Raise(gate.Id, gate.Caps[level - 1], GateCoins[level - 1]) with
            {
                Minute = double.Lerp(minutes[level - 1], minutes[level], GateShare),
                Id = gateId,
                After = before > 0 || !FirstHelp.Any(help => help.Unit == gate.Id) ? before : Id(gate.Id, 0),
            };
            before = Id(id, level + 1);
            int halfPrice = (world.Coins[level - 1] + 1) / 2;
            yield return about with { Target = level + 1, Reward = Coins(halfPrice), Minute = minutes[level], Id = before, After = gateId };
        }
    }

    private static TaskPlan Raise(int unit, int level, int coins) =>
        new(UpgradeUnit, level, Coins(coins)) { About = unit, Text = $"Mission_{unit / 100}", Icon = UnitPlan.IconOf(unit) };

    private static ResData Coins(int amount) => new(ResourcesType.Coin, amount);

    /// <summary>A number that stays the same however the lists change: what it is about, the world, and which step of it.</summary>
    private int Id(int thing, int step) => (10 * thing + world.World) * 10 + step;
}
