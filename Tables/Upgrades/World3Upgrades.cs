using static Tables.Upgrades.Rooms;

namespace Tables.Upgrades;

/// <summary>The glowing world, the largest and the last.</summary>
public sealed class World3Upgrades() : UpgradeTable(world: 3, firstStar: 22, coins: [15, 30, 60, 120])
{
    private static readonly Growth House = new(Stars: [22, 23, 24, 26], Steps: [80, 1.3e3, 130e3, 15e6, 3e9], Minutes: [0, 12, 24, 38, 56]);

    public override BuildingPlan[] Buildings =>
    [
        new(BuildUnitId.Reception, House, ForReception(new(20, 5), nuns: [5, 9, 13, 17, 21], desks: [3, 4, 6, 7, 8], writing: 40)),
        new(BuildUnitId.Churches, House, ForChurch(new(8, 6), pews: [1, 2, 3, 4, 5])),
        new(BuildUnitId.Canteen, House, [.. ForCanteen(new(12, 9)), .. ForBeerInCanteen(new(670, 2.6e3))]),
        new(BuildUnitId.Dormitory, House, ForDormitory(beds: [3, 4, 6, 7, 8])),
        new(BuildUnitId.GiftReception, Growth.None, []),
        new(BuildUnitId.Farm, new([23, 24, 25, 26], [560, 50e3, 4e6, 150e6, 5e9], [5, 23, 38, 56, 72]), ForFarm(new(160, 44)))
            { Opening = (Price: 630, Stars: 22, Seconds: 60) },
        new(BuildUnitId.VIPDormitory, new([23, 24, 25, 26], [3e3, 95e3, 2.7e6, 200e6, 8e9], [12, 24, 38, 56, 72]),
            ForVipDormitory(new(890, 160), pairs: [4, 7, 9, 12, 14], new(720, 120), new(10e3, 7.2e3, 120e3), new(220e3, 300e3, 3.8e6), new(5e6, 9.2e6, 100e6)))
            { Opening = (Price: 2.5e3, Stars: 22, Seconds: 90) },
        new(BuildUnitId.BrewingHouse, new([24, 25, 26, 27], [30e3, 2.7e6, 150e6, 6e9, 60e9], [20, 38, 56, 72, 92]), ForBrewingHouse(new(18e3, 9e3),
            new(15e3, 12e3, 130e3), new(200e3, 300e3, 3.8e6), new(4e6, 8.9e6, 100e6), new(30e6, 77e6, 890e6), new(170e6, 420e6, 4.9e9)))
            { Opening = (Price: 20e3, Stars: 22, Seconds: 180) },
        new(BuildUnitId.LiveHouse, new([25, 26, 27, 28], [1.5e6, 72e6, 1.5e9, 60e9, 250e9], [36, 56, 72, 92, 115]),
            [.. ForLiveHouse(new(27e3, 320e3), new(33e3, 450e3, 3.8e6), new(350e3, 8.9e6, 100e6), new(2.6e6, 78e6, 890e6), new(17e6, 430e6, 4.9e9),
                new(200e6, 3.7e9, 43e9)), .. ForBeerInLiveHouse(new(17e3, 210e3))])
            { Opening = (Price: 1e6, Stars: 23, Seconds: 300) },
        new(BuildUnitId.MedicalRoom, new([26, 27, 28, 29], [40e6, 1.2e9, 50e9, 200e9, 800e9], [55, 72, 92, 115, 148]), ForMedicalRoom(new(5e6, 30e6)))
            { Opening = (Price: 15e6, Stars: 24, Seconds: 480) },
        new(BuildUnitId.Park, new([27, 28, 29, 29], [700e6, 15e9, 80e9, 300e9, 900e9], [80, 92, 115, 148, 198]), ForPark(new(6e6, 600e6)))
            { Opening = (Price: 700e6, Stars: 25, Seconds: 600) },
        new(BuildUnitId.Arsenal, new([29, 29, 29, 29], [27e9, 130e9, 900e9, 3.1e12, 13e12], [115, 148, 198, 248, 298]),
            ForArsenal((new(600e6, 4.2e9), new(1.5e9, 14e9, 160e9)), (new(700e6, 4.8e9, 29e9), new(1.9e9, 14e9, 160e9)),
                (new(2.9e9, 21e9, 160e9), new(8e9, 110e9, 1.2e12)), (new(11e9, 150e9, 1.2e12), new(25e9, 350e9, 4.1e12)),
                (new(52e9, 510e9, 4e12), new(150e9, 1.5e12, 18e12)), (new(200e9, 2.2e12, 17e12), new(380e9, 3.8e12, 44e12))))
            { Opening = (Price: 40e9, Stars: 26, Seconds: 900) },
        new(BuildUnitId.Library, new([29, 29, 29, 29], [230e9, 1.4e12, 4.2e12, 16e12, 42e12], [160, 210, 260, 310, 360]), ForLibrary(new(32e9, 59e9),
            new(36e9, 68e9, 320e9), new(99e9, 200e9, 2.3e12), new(230e9, 580e9, 6.9e12), new(2e12, 2.2e12, 27e12), new(9.8e12, 5.9e12, 69e12)))
            { Opening = (Price: 200e9, Stars: 27, Seconds: 900) },
    ];
}
