namespace Game;

/// <summary>What the rest of the game has to know of the canteen.</summary>
public sealed class CanteenFacts() : BuildingFacts(BuildUnitId.Canteen, nameof(Icons.Canteen))
{
    private const float ToTheTable = 9, BeersPerFamily = 2.2f;

    public override int[] Gates => [BuildUnitId.CanteenCookIncome, BuildUnitId.CanteenSeatingNumber];
    public override Vector3? Damage => new(-8, 0, -5.5f);

    public override (CharacterType, int)[] Tours => [(CharacterType.Civilian, 3), (CharacterType.VIP, 3), (CharacterType.patient, 3)];

    public override int Crowd => G.dc.gd.baseData.OfflineCanteenWeight;

    protected override Currency Minute
    {
        get
        {
            float visitors = ReceptionFacts.Families, meal = G.dc.gsd.sceneBase.CanteenTakeTime
                + UpgradeManager.Instance.GetUnitTime(DirectorEffectType.CanteenEatTakeTime, BuildUnitId.Canteen, G.dc.gsd.sceneBase.CanteenEatTime);
            float families = MathF.Min(visitors + MedicalRoomFacts.Cures / FamilySize, 60 / (meal + ToTheTable) * Effect(BuildUnitId.CanteenSeatingNumber));
            return (Pay(BuildUnitId.CanteenCookIncome) * (FamilySize * families)
                + Pay(BuildUnitId.CanteenWineIncome) * MathF.Min(BeersPerFamily * visitors, BrewingHouseFacts.Beers)) * Ratios.CanteenRatio;
        }
    }
}
