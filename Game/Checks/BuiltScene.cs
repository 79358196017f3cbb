namespace Game;

/// <summary>A world as the rules see it.</summary>
public sealed class BuiltScene(Node scene)
{
    public IReadOnlyList<BuildSceneBase> Buildings { get; } = [.. scene.FindAll<BuildSceneBase>()];

    public IEnumerable<T> All<T>() where T : class => scene.FindAll<T>();
    public BuildSceneBase? Building(int id) => Buildings.FirstOrDefault(building => building.unitId == id);
    public BuildUnit? Unit(int id) => Building(BuildUnitId.GetBuildId(id))?.GetUnit(id);
}
