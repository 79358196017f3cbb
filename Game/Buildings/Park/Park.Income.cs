namespace Game;

// What the park earns.
public sealed partial class GameManager
{
    private const float BetweenRounds = 27;
    private const int GuestsInGroup = 2;

    public Currency ParkIncome()
    {
        float rounds = PerMinute(BuildUnitId.ParkTime, BetweenRounds);
        float players = MathF.Min(FamilySize * Income_CivilianNumber(), rounds * Effect(BuildUnitId.ParkCivilianSeatNumber))
            + MathF.Min(GuestsInGroup * Income_VIPNumber(), rounds * Effect(BuildUnitId.ParkVIPSeatNumber));
        return Estimate(BuildingType.Park, Pay(BuildUnitId.ParkCivilianIncome) * players, StarRelationData.ParkRatio);
    }
}
