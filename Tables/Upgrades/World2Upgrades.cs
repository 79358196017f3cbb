using static Tables.Upgrades.Rooms;

namespace Tables.Upgrades;

/// <summary>The bright world, in which every player begins.</summary>
public sealed class World2Upgrades() : UpgradeTable(world: 2, firstStar: 1, coins: [10, 20, 40, 80])
{
    private static readonly Growth House = new(Stars: [4, 7, 10, 12], Steps: [90, 2.8e3, 99e3, 2.2e6, 300e6], Minutes: [0, 12, 24, 36, 48]);

    public override double PayPrices => 1.64; // there is more to buy than elsewhere

    // Those that are open from the start come first: what opens the others asks for their levels.
    public override BuildingPlan[] Buildings =>
    [
        new(BuildUnitId.Reception, House, ForReception(new(20, 5), nuns: [5, 8, 11, 14, 18], desks: [2, 3, 4, 5, 5], writing: 36)),
        // Somebody who takes every gift has bought all else while the other houses still wait for star level 10.
        new(BuildUnitId.Churches, House with { Stars = [4, 7, 9, 12] }, ForChurch(new(8, 6), pews: [1, 2, 3, 4, 4])),
        new(BuildUnitId.Canteen, House, [.. ForCanteen(new(12, 9)), .. ForBeerInCanteen(new(690, 790))]),
        new(BuildUnitId.Dormitory, House, ForDormitory(beds: [3, 4, 5, 6, 6])),
        new(BuildUnitId.GiftReception, Growth.None, []),
        new(BuildUnitId.Farm, new([7, 10, 12, 14], [630, 43e3, 2.1e6, 21e6, 1.5e9], [4, 20, 35, 48, 60]), ForFarm(new(210, 49)))
            { Opening = (Price: 600, Stars: 2, Seconds: 20) },
        new(BuildUnitId.VIPDormitory, new([7, 10, 12, 14], [4.8e3, 65e3, 2.1e6, 150e6, 3e9], [10, 22, 35, 48, 60]),
            ForVipDormitory(new(830, 130), pairs: [4, 6, 9, 11, 13], new(680, 100), new(7.1e3, 4.8e3, 83e3), new(160e3, 210e3, 2.7e6), new(2.7e6, 2.4e6, 28e6)))
            { Opening = (Price: 3.5e3, Stars: 3, Seconds: 60) },
        new(BuildUnitId.BrewingHouse, new([10, 12, 14, 15], [29e3, 2.1e6, 60e6, 2e9, 30e9], [18, 35, 48, 60, 69]), ForBrewingHouse(new(7.6e3, 2.6e3),
            new(12e3, 8e3, 86e3), new(130e3, 200e3, 2.7e6), new(1.1e6, 2.4e6, 28e6), new(9e6, 20e6, 230e6), new(30e6, 76e6, 880e6)))
            { Opening = (Price: 7e3, Stars: 5, Seconds: 120) },
        new(BuildUnitId.LiveHouse, new([10, 12, 14, 15], [90e3, 60e6, 1e9, 10e9, 100e9], [23, 42, 54, 66, 78]),
            [.. ForLiveHouse(new(1.8e3, 13e3), new(3.6e3, 30e3, 170e3), new(31e3, 690e3, 8.1e6), new(280e3, 7.9e6, 91e6), new(2.1e6, 52e6, 610e6),
                new(18e6, 280e6, 3.2e9)), .. ForBeerInLiveHouse(new(2.2e3, 11e3))])
            { Opening = (Price: 60e3, Stars: 6, Seconds: 180) },
        new(BuildUnitId.MedicalRoom, new([12, 14, 16, 18], [60e3, 300e6, 10e9, 80e9, 300e9], [27, 50, 66, 81, 96]), ForMedicalRoom(new(40e3, 150e3)))
            { Opening = (Price: 200e3, Stars: 7, Seconds: 240) },
        new(BuildUnitId.Park, new([14, 18, 18, 18], [350e3, 900e6, 13e9, 300e9, 1.4e12], [32, 60, 96, 146, 196]), ForPark(new(17e3, 1e6)))
            { Opening = (Price: 900e3, Stars: 8, Seconds: 240) },
        new(BuildUnitId.Arsenal, new([15, 18, 18, 18], [8e6, 4e9, 300e9, 1.4e12, 6.9e12], [37, 72, 146, 196, 246]),
            ForArsenal((new(1.2e6, 8e6), new(460e6, 2.5e9, 29e9)), (new(1.5e6, 10e6, 35e6), new(600e6, 3.3e9, 38e9)),
                (new(710e6, 3.2e9, 25e9), new(5.7e9, 47e9, 550e9)), (new(5.7e9, 49e9, 380e9), new(18e9, 170e9, 1.9e12))))
            { Opening = (Price: 5e6, Stars: 9, Seconds: 360) },
        new(BuildUnitId.Library, new([16, 18, 18, 18], [30e6, 10e9, 950e9, 4.2e12, 30e12], [45, 80, 180, 230, 330]), ForLibrary(new(3e6, 9e6),
            new(3.4e6, 11e6, 35e6), new(1.2e9, 4e9, 12e9), new(67e9, 220e9, 1.5e12), new(290e9, 900e9, 6.8e12), new(6e12, 4.3e12, 49e12)))
            { Opening = (Price: 20e6, Stars: 11, Seconds: 360) },
    ];
}
