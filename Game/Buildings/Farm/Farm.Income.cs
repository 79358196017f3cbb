namespace Game;

// What the farm earns.
public sealed partial class GameManager
{
    private const float Tending = 30, HarvestsOfOne = 2.7f;

    public Currency FarmIncome() => Estimate(BuildingType.Farm, Pay(BuildUnitId.FarmFarmlandIncome) * Harvests(), StarRelationData.FarmRatio);

    private static float Harvests()
    {
        float ripe = PerMinute(BuildUnitId.FarmCropMaturityTime, G.dc.gsd.sceneBase.ReapTime + Tending) * Effect(BuildUnitId.FarmFarmlandNumber);
        return MathF.Min(ripe, HarvestsOfOne * MathF.Min(Effect(BuildUnitId.FarmFarmersNumber), Effect(BuildUnitId.FarmTransportersNumber)));
    }
}
