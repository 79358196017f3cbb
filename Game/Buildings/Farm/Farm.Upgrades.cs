namespace Game;

// What the player buys here: fields, people, a better harvest, better soil, room for wheat and a scarecrow.
public sealed partial class Farm
{
    /// <summary>Seconds that work on a field takes, and that wheat grows.</summary>
    public float SeedTime { get; private set; } = 10;

    /// <inheritdoc cref="SeedTime"/>
    public float WaterTime { get; private set; } = 5;

    /// <inheritdoc cref="SeedTime"/>
    public float MatureTime { get; private set; } = 15;

    /// <inheritdoc cref="SeedTime"/>
    public float ReapTime { get; private set; } = 20;

    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        if (id == BuildUnitId.FarmWarehouse) Enlarge(GetUnit(id)!);
    }

    public override void UpdateBuildingTime()
    {
        float time = UpgradeManager.Instance.GetUnitTime(BuildUnitId.FarmCropMaturityTime, false, false);
        var table = G.dc.gsd.sceneBase;
        if (TogetherAll) SeedTime = WaterTime = MatureTime = MathF.Ceiling(time / 3 * 1000) / 1000;
        else if (IsSeedAndWaterTogether) (SeedTime, WaterTime, MatureTime) = (table.SeedTime * time, table.WaterTime * time, table.MatureTime);
        else MatureTime = time;
        ReapTime = table.ReapTime;
    }

    private void OpenField(Node place)
    {
        var field = place.Find<FarmlandSeat>()!;
        farmlandSeats.Add(field);
        field.Open();
        LevelUpFx(place);
    }

    private static FarmerState Hire(CharacterType type, Node home) => FarmerState.Hire(type, home, G.dc.gsd.sceneBase.FarmerTransporterMaxCapacity);

    private void Enlarge(BuildUnit stock)
    {
        if (warehouse.MaxCapacity > 0) warehouse.UpdateMaxCapacity(stock.InService);
        else warehouse.InitWarehouse(Wheat, stock.InService, stock.Places);
    }
}
