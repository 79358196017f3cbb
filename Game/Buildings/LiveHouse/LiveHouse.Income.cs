namespace Game;

// What the live house earns.
public sealed partial class GameManager
{
    private const int SofaSeats = 3;

    public Currency LiveHouseIncome(float visitors)
    {
        var (pay, groups) = Rooms(UnitType.LiveHouseSeatingNumber, 4);
        return Estimate(BuildingType.LiveHouse, pay, PerMinute(BuildUnitId.LiveHouseShowTime, G.dc.gsd.sceneBase.LiveHouseShowCD),
            MathF.Min(visitors, SofaSeats * groups), StarRelationData.LiveHouseRatio);
    }
}
