namespace Game;

/// <summary>
/// The buildings of a world, by their own ids and those of their units. Levels, unlocks and service times reach the scene through it.
/// While <see cref="init"/> is false the saved levels are being applied: then nothing celebrates.
/// </summary>
public sealed partial class BuildManager : SingleInstance<BuildManager>
{
    private readonly Dictionary<int, BuildSceneBase> buildsDict = [];

    /// <summary>The saved levels have been applied.</summary>
    public bool init { get; private set; }

    /// <summary>Told once, when <see cref="init"/> becomes true.</summary>
    public Signal initCompletedAction { get; } = new();

    public void AddBuild(BuildSceneBase building) => Register(building.unitId, building);
    public void AddUnit(BuildSceneBase building, BuildUnit unit) => Register(unit.unitId, building);

    /// <summary>The building with that id, or the one that owns the unit with that id.</summary>
    public BuildSceneBase? GetBuild(int id) => buildsDict.GetValueOrDefault(id);

    public bool IsUnlock(int id) => GetBuild(id) is { unlock: true };

    public void UnlockBuild(int id) => GetBuild(id)?.Unlock(id);
    public void BuildLockStatus(int id) => GetBuild(id)?.LockStatus();
    public void BuildUpGrade(int id, int level) => GetBuild(id)?.BuildUpGrade(level);
    public void UnitEvolve(int id, int value) => GetBuild(id)?.UnitEvolve(id, value);

    /// <summary>Applies the level of a unit. Units of a locked building wait for it, but for those that have no object in the scene.</summary>
    public void UnitUpGrade(int id, int level)
    {
        if (GetBuild(id) is { } owner)
        {
            if (owner.unlock) owner.UnitUpGrade(id, level);
        }
        else GetBuild(BuildUnitId.GetBuildingId(id))?.UnitUpGrade(id, level);
    }

    // A building hears it once for each of its ids, and does not mind.
    public void UpdateAllBuildingTime() => Each(building => building.UpdateBuildingTime());
    public void BuildAllInit() => Each(building => building.Init());

    public void InitCompleted()
    {
        if (init) return;
        init = true;
        initCompletedAction.Send();
    }

    private void Register(int id, BuildSceneBase building)
    {
        if (id != 0) buildsDict.TryAdd(id, building);
    }

    private void Each(Action<BuildSceneBase> action)
    {
        foreach (var building in buildsDict.Values) action(building);
    }
}
