namespace Game;

// What the canteen earns.
public sealed partial class GameManager
{
    private const float ToTheTable = 9, BeersPerFamily = 2.2f;

    /// <summary>Patients who have been healed come to eat as well.</summary>
    public Currency CanteenIncome(float visitors)
    {
        float meal = G.dc.gsd.sceneBase.CanteenTakeTime
            + UpgradeManager.Instance.GetUnitTime(DirectorEffectType.CanteenEatTakeTime, BuildUnitId.Canteen, G.dc.gsd.sceneBase.CanteenEatTime);
        float families = MathF.Min(visitors + Cures() / FamilySize, 60 / (meal + ToTheTable) * Effect(BuildUnitId.CanteenSeatingNumber));
        return Estimate(BuildingType.Canteen, Pay(BuildUnitId.CanteenCookIncome) * (FamilySize * families)
            + Pay(BuildUnitId.CanteenWineIncome) * MathF.Min(BeersPerFamily * visitors, Beers()), StarRelationData.CanteenRatio);
    }
}
