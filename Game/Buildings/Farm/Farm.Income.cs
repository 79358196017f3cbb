namespace Game;

// What the farm earns.
public sealed partial class GameManager
{
    public Currency FarmIncome() =>
        Estimate(BuildingType.Farm, Pay(BuildUnitId.FarmFarmlandIncome), PerMinute(BuildUnitId.FarmCropMaturityTime, G.dc.gsd.sceneBase.ReapTime),
            MathF.Min(Effect(BuildUnitId.FarmFarmersNumber), Effect(BuildUnitId.FarmTransportersNumber)), StarRelationData.FarmRatio);
}
