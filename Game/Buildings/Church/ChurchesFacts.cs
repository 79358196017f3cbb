namespace Game;

/// <summary>What the rest of the game has to know of the church.</summary>
public sealed class ChurchesFacts() : BuildingFacts(BuildUnitId.Churches, nameof(Icons.Churches))
{
    private const float ToThePew = 10.5f;

    public override int[] Gates => [BuildUnitId.ChurchesSeatingNumber, BuildUnitId.ChurchesIncome];
    public override Vector3? Damage => new(-5.5f, 0, -4.8f);
    public override (CharacterType, int)[] Tours => [(CharacterType.Civilian, 2), (CharacterType.VIP, 2)];

    public override int Crowd => G.dc.gd.baseData.OfflineChurchesWeight;

    protected override Currency Minute
    {
        get
        {
            float families = MathF.Min(ReceptionFacts.Families, PerMinute(BuildUnitId.ChurchesTime, ToThePew) * Effect(BuildUnitId.ChurchesSeatingNumber));
            return Pay(BuildUnitId.ChurchesIncome) * (FamilySize * families) * Ratios.ChurchesRatio;
        }
    }
}
