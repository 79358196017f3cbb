using static Tables.Upgrades.Rooms;

namespace Tables.Upgrades;

/// <summary>The snowy world, short and cosy. It opens after an hour and has no farm, and so no beer.</summary>
public sealed class World1Upgrades() : UpgradeTable(world: 1, firstStar: 13, coins: [8, 15, 25, 40])
{
    private static readonly Growth House = new(Stars: [13, 14, 15, 17], Steps: [110, 1.6e3, 140e3, 6e6, 400e6], Minutes: [0, 12, 24, 36, 48]);

    public override BuildingPlan[] Buildings =>
    [
        new(BuildUnitId.Reception, House, ForReception(new(20, 5), nuns: [4, 7, 10, 13, 17], desks: [2, 3, 4, 5, 5], writing: 36)),
        new(BuildUnitId.Churches, House, ForChurch(new(8, 6), pews: [1, 2, 3, 4, 4])),
        new(BuildUnitId.Canteen, House, ForCanteen(new(12, 9))),
        new(BuildUnitId.Dormitory, House, ForDormitory(beds: [2, 3, 4, 5, 6])),
        new(BuildUnitId.GiftReception, Growth.None, []),
        new(BuildUnitId.VIPDormitory, House,
            ForVipDormitory(new(40, 5), pairs: [4, 6, 9, 11, 13], new(35, 4), new(1.3e3, 330, 12e3), new(13e3, 6.1e3, 160e3), new(600e3, 230e3, 4.8e6))),
        new(BuildUnitId.LiveHouse, new([14, 16, 18, 19], [2e3, 55e3, 5e6, 120e6, 3e9], [7, 21, 37, 49, 57]),
            [.. ForLiveHouse(new(41, 38), new(84, 180, 4.9e3), new(600, 2.7e3, 76e3), new(30e3, 320e3, 6.6e6)), Saxophone])
            { Opening = (Price: 1.2e3, Stars: 13, Seconds: 60) },
        new(BuildUnitId.MedicalRoom, new([17, 18, 19, 19], [60e3, 5e6, 100e6, 2.5e9, 41e9], [22, 37, 49, 58, 107]), ForMedicalRoom(new(8e3, 9e3)))
            { Opening = (Price: 25e3, Stars: 14, Seconds: 180) },
        new(BuildUnitId.Library, new([18, 19, 19, 19], [15e6, 280e6, 5e9, 41e9, 130e9], [45, 57, 69, 107, 157]), ForLibrary(new(4.8e6, 3.2e6),
            new(6.7e6, 4.5e6, 56e6), new(19e6, 22e6, 400e6), new(110e6, 140e6, 2.5e9), new(3e9, 3.4e9, 64e9), new(15e9, 12e9, 220e9)))
            { Opening = (Price: 5e6, Stars: 15, Seconds: 360) },
    ];
}
