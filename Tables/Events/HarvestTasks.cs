using Tables.Missions;
using static Game.MissionConditionType;
using static Game.ResourcesType;

namespace Tables.Events;

/// <summary>What there is to be done at the fair, in the order in which a careful player comes to it.</summary>
public sealed class HarvestTasks : Table
{
    private const double LastMinute = 900; // nobody plays for longer in three days

    // What is asked for, and the minute in which it is there.
    private static readonly (int Count, double Minute)[]
        Nuns = [(3, 3.5), (5, 4.5), (8, 14), (11, 20), (14, 34), (18, 48), (22, 85), (26, 120), (30, 185), (35, 305), (40, 550)],
        Tokens = [(20, 4), (40, 9), (60, 18), (80, 30), (80, 50), (80, 80)];

    // Levels of the units and warehouses, and the levels of the main unit that go with them. To make more of something is asked for early, but after the second
    // cart: the first one cannot carry away what two nuns make at the second level. From then on larger loads take turns with it, since neither brings
    // anything without the other.
    private static readonly (int Level, double Main)[]
        Makes = [(5, 4), (10, 9), (35, 35), (60, 60), (85, 85), (110, 110)],
        Times = [(5, 20), (15, 38), (25, 63), (35, 88)],
        Loads = [(5, 5), (8, 10), (15, 18), (25, 38), (35, 58), (45, 82), (55, 110)];

    public override string Name => $"ActivityData/{Harvest.World}/mission_data";

    protected override object Make() => new MissionData
    {
        missionsGroup =
        [
            new()
            {
                id = Harvest.World,
                missions = [.. OfTheFair.Concat(Harvest.Products.SelectMany(OfBuilding)).Where(task => task.Minute < LastMinute).OrderBy(task => task.Minute)
                    .Select((task, i) => task.MakeRow(i + 1))],
            },
        ],
    };

    // In the lessons the player has opened a warehouse and bought a cart, so that there is a reward to take.
    private static IEnumerable<TaskPlan> OfTheFair =>
    [
        .. HarvestWarehouses.Carts.Select((cart, i) => Plan(UpgradeEventSceneCar, i + 1, cart.Minute, "Cart", "Cart") with { Id = 5000 + i }),
        .. Nuns.Select((row, i) => Plan(NunNumber, row.Count, row.Minute, "Nuns", "Bed", pays: SkillBook) with { Id = 6000 + i }),
        .. Tokens.Select((row, i) => Plan(UseThemedGachaCoin, row.Count, row.Minute, "Lottery", "ThemedGachaCoin", pays: SkillBook) with { Id = 7000 + i }),
        .. Enumerable.Range(1, 4).SelectMany(skill => (TaskPlan[])
        [
            Plan(UpgradeSkill, 1, 4 + 3 * skill, $"Skill_{skill}", "SkillBook", skill),
            Plan(UpgradeSkill, 3, 20 + 10 * skill, $"Skill_{skill}", "SkillBook", skill),
            Plan(UpgradeSkill, 5, 100 + 20 * skill, $"Skill_{skill}", "SkillBook", skill),
        ]),
        Plan(SwitchItemSale, 1, 15, "Sale", "Money") with { Id = 8000 },
    ];

    private static IEnumerable<TaskPlan> OfBuilding(Product product)
    {
        int building = product.Building, warehouse = product.Warehouse;
        var picture = $"{product.Type}";
        double opens = product.MinuteOf(0);
        if (product.Opening > 0) yield return Plan(UnlockBuild, 1, opens, $"{building}_Open", picture, building);
        yield return Plan(UpgradeWarehouseItems, 1, opens, $"{building}_Sell", "Crate", warehouse);
        yield return Plan(GetActivityCurrency, 5, product.MinuteOf(20), $"{building}_Goods", picture, (int)product.Type, SkillBook) with
        {
            Id = 1000 * building,
        };
        foreach (var (level, main) in Makes) yield return Plan(UpgradeUnit, level, product.MinuteOf(main), $"{building}_Makes", picture, product.Makes);
        foreach (var (level, main) in Times) yield return Plan(UpgradeUnit, level, product.MinuteOf(main), $"{building}_Tools", "Clock", product.Time);
        foreach (var (level, main) in Loads) yield return Plan(UpgradeWarehouseItems, level, product.MinuteOf(main), $"{building}_Load", "Crate", warehouse);
        for (int level = 2; level < HarvestUpgrades.Levels; level++)
        {
            double minute = product.MinuteOf((level - 1) * HarvestUpgrades.UnitLevels) + 1;
            yield return Plan(UpgradeUnit, level, minute, $"{building}_Grow", picture, building, SkillBook);
        }
    }

    // Even numbers are paid, since there is half as much again on the first day.
    private static TaskPlan Plan(
        MissionConditionType type, int target, double minute, string text, string icon, int about = 0, ResourcesType pays = ThemedGachaCoin) =>
        new(type, target, new(pays, type == UnlockBuild ? 10 : pays == SkillBook ? 2 : 4))
        {
            Minute = minute,
            Id = 1000 * about + target,
            About = about,
            Text = $"HarvestTask_{text}",
            Icon = icon,
        };
}
