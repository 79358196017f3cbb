namespace Game;

// What the park earns.
public sealed partial class GameManager
{
    public Currency ParkIncome()
    {
        var vips = Pay(BuildUnitId.ParkVIPIncome) * Effect(BuildUnitId.ParkVIPSeatNumber);
        var civilians = Pay(BuildUnitId.ParkCivilianIncome) * Effect(BuildUnitId.ParkCivilianSeatNumber);
        return Estimate(BuildingType.Park, vips + civilians, PerMinute(BuildUnitId.ParkTime), StarRelationData.ParkRatio);
    }
}
