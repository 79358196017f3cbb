namespace Tables.Upgrades;

/// <summary>The bright world, in which every player begins.</summary>
public sealed class World2Upgrades() : UpgradeTable(world: 2)
{
    // Those that are open from the start come first: what opens the others asks for their levels.
    protected override BuildingPlan[] Buildings =>
    [
        new(10, Gates: [100101, 100201],
        [
            Count(100101, first: 4, price: 60, growth: 2, caps: [3, 5, 8, 10, 12]),
            Income(100201, each: 10, price: 20),
            Time(100301, first: 8, less: 0.25, price: 60),
            Time(100401, first: 20, less: 0.75, price: 60),
            Count(100601, first: 1, price: 300, growth: 3, caps: [2, 3, 5, 6, 8]),
            Decoration(100501, price: 5_000, shownAt: 2),
        ]),
        new(11, Gates: [110101, 110201],
        [
            Income(110201, each: 4, price: 25),
            Count(110101, first: 2, price: 150, growth: 2.4, caps: [1, 2, 3, 4, 5]),
            Time(110301, first: 12, less: 0.4, price: 80),
            Decoration(110401, price: 20_000, shownAt: 2),
        ]),
        new(12, Gates: [120101, 120201],
        [
            Income(120101, each: 6, price: 40),
            Count(120201, first: 2, price: 200, growth: 2.6, caps: [1, 2, 3, 4, 5]),
            Count(120301, first: 2, price: 300, growth: 3.2, caps: [1, 2, 3, 4, 5]),
            Decoration(120601, price: 80_000, shownAt: 2),
        ]),
        new(14, Gates: [140101, 140201],
        [
            Count(140101, first: 2, price: 150, growth: 2.1, caps: [2, 4, 6, 8, 10]),
            Time(140201, first: 40, less: 1.4, price: 80),
            Decoration(140301, price: 200_000, shownAt: 3),
        ]),
        new(50, Gates: [], Units: []),
        new(19, Gates: [190101, 190401],
        [
            Income(190401, each: 150, price: 800),
            Count(190101, first: 2, price: 1_500, growth: 2.6, caps: [1, 3, 4, 6, 7]),
            Time(190501, first: 30, less: 1, price: 1_500),
            Count(190201, first: 1, price: 2_500, growth: 4, caps: [1, 2, 3, 4]),
            Count(190301, first: 1, price: 2_500, growth: 4, caps: [1, 2, 3, 4]),
            new(190601, UpgradeChargeType.Capacity, 11, level => 5 + 5 * level, 1_000, 2, [3, 5, 7, 9, 11]),
            Decoration(190701, price: 150_000, shownAt: 2),
        ]) { Unlock = (Price: 5_000, Stars: 4, Seconds: 60) },
    ];
}
