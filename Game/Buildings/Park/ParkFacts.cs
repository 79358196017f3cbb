namespace Game;

/// <summary>What the rest of the game has to know of the park.</summary>
public sealed class ParkFacts() : BuildingFacts(BuildUnitId.Park, nameof(Icons.Park))
{
    private const float BetweenRounds = 27;
    private const int GuestsInGroup = 2;

    public override int[] Gates => [BuildUnitId.ParkCivilianSeatNumber, BuildUnitId.ParkCivilianIncome];
    public override Site Site => new(new(30, 0, 28), 14, 9, Furniture.SwanBoat, () => new Park()) { Yards = [new(-11, 9, -7, -4.7f)] };
    public override Vector3? Damage => new(-5.4f, 0, -3.8f);
    public override (CharacterType, int)[] Tours => [(CharacterType.Civilian, 4), (CharacterType.VIP, 5)];

    public override int Crowd => G.dc.gd.baseData.OfflineParkWeight;

    /// <summary>Nobody plays in the frost.</summary>
    public override bool IsIn(Theme world) => !world.IsFreezing;

    protected override Currency Minute
    {
        get
        {
            float rounds = PerMinute(BuildUnitId.ParkTime, BetweenRounds);
            float players = MathF.Min(FamilySize * ReceptionFacts.Families, rounds * Effect(BuildUnitId.ParkCivilianSeatNumber))
                + MathF.Min(GuestsInGroup * VIPDormitoryFacts.Groups, rounds * Effect(BuildUnitId.ParkVIPSeatNumber));
            return Pay(BuildUnitId.ParkCivilianIncome) * players * Ratios.ParkRatio;
        }
    }
}
