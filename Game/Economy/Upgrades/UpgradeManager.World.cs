namespace Game;

// How levels reach the buildings that stand in the world.
public sealed partial class UpgradeManager
{
    private const int UnitsPerFrame = 5;

    /// <summary>Whether the buildings show all saved levels by now.</summary>
    public bool IsInitUnit { get; private set; }

    /// <summary>Applies all levels to the world, a little in every frame.</summary>
    public void InitUnit() => Run(ApplyLevels());

    /// <summary>Applies the units of a building that has just opened, once it stands.</summary>
    public void ShowUnitsSoon(BuildingStagingData building) => Delay(0.02f, () =>
    {
        foreach (var unit in building.UnitList) InitUnitEvolve(unit);
        foreach (var unit in building.UnitList) InitUnitUpGrade(unit);
    });

    private async Routine ApplyLevels()
    {
        foreach (var building in BuildingDic.Values)
        {
            Apply(building);
            await NextFrame();
        }
        foreach (var units in UnitDic.Values.Chunk(UnitsPerFrame))
        {
            foreach (var unit in units) InitUnitEvolve(unit);
            await NextFrame();
        }
        foreach (var units in UnitDic.Values.Chunk(UnitsPerFrame))
        {
            foreach (var unit in units) InitUnitUpGrade(unit);
            await NextFrame();
        }
        LoadingManager.isLoadSceneFinish = true;
        IsInitUnit = true;
        BuildManager.Instance.InitCompleted();
    }

    private static void Apply(BuildingStagingData building)
    {
        var (buildings, id) = (BuildManager.Instance, building.BuildingId);
        if (!building.IsUnlock)
        {
            buildings.BuildLockStatus(id);
            return;
        }
        buildings.UnlockBuild(id);
        buildings.BuildUpGrade(id, building.curLevel);
    }

    private static void InitUnitEvolve(UnitStagingData unit)
    {
        if (unit.curlevel > 0) BuildManager.Instance.UnitEvolve(unit.UnitId, unit.EvolveModeIndex + 1);
    }

    private static void InitUnitUpGrade(UnitStagingData unit) => BuildManager.Instance.UnitUpGrade(unit.UnitId, unit.curlevel);
}
