namespace Game;

/// <summary>What the rest of the game has to know of the farm.</summary>
public sealed class FarmFacts() : BuildingFacts(BuildUnitId.Farm, nameof(Icons.Farm))
{
    private const float Tending = 30, HarvestsOfOne = 2.7f;

    /// <summary>Fields that are reaped in a minute.</summary>
    public static float Harvests
    {
        get
        {
            float ripe = PerMinute(BuildUnitId.FarmCropMaturityTime, G.dc.gsd.sceneBase.ReapTime + Tending) * Effect(BuildUnitId.FarmFarmlandNumber);
            return MathF.Min(ripe, HarvestsOfOne * MathF.Min(Effect(BuildUnitId.FarmFarmersNumber), Effect(BuildUnitId.FarmTransportersNumber)));
        }
    }

    public override int[] Gates => [BuildUnitId.FarmFarmlandNumber, BuildUnitId.FarmFarmlandIncome];
    public override Vector3? Damage => new(8, 0, -2.2f);

    /// <summary>Nothing grows in the frost.</summary>
    public override bool IsIn(Theme world) => !world.IsFreezing;

    protected override Currency Minute => Pay(BuildUnitId.FarmFarmlandIncome) * Harvests * Ratios.FarmRatio;
}
