using System.Collections;
using System.Reflection;

namespace Game;

/// <summary>A world as the rules see it.</summary>
public sealed class BuiltScene(Node scene)
{
    private const BindingFlags Anywhere = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public IReadOnlyList<BuildSceneBase> Buildings { get; } = [.. scene.FindAll<BuildSceneBase>()];

    public IEnumerable<T> All<T>() where T : class => scene.FindAll<T>();
    public BuildSceneBase? Building(int id) => Buildings.FirstOrDefault(building => building.unitId == id);
    public BuildUnit? Unit(int id) => Building(BuildUnitId.GetBuildId(id))?.GetUnit(id);

    /// <summary>What the building, or something that stands in it, keeps in a field or list of that name.</summary>
    public static IReadOnlyList<T> Named<T>(BuildSceneBase building, string name) where T : class =>
        [.. building.Node.FindAll<Component>().SelectMany(part => Read(part, name)).SelectMany(Unfold<T>).Distinct()];

    private static IEnumerable<object?> Read(Component part, string name)
    {
        for (var type = part.GetType(); type != typeof(Component) && type is not null; type = type.BaseType)
        {
            if (type.GetField(name, Anywhere) is { } field) yield return field.GetValue(part);
            else if (type.GetProperty(name, Anywhere) is { } property) yield return property.GetValue(part);
        }
    }

    private static IEnumerable<T> Unfold<T>(object? value) => value switch
    {
        T one => [one],
        Component part when typeof(T) == typeof(Node) => [(T)(object)part.Node],
        IEnumerable many => many.Cast<object?>().SelectMany(Unfold<T>),
        _ => [],
    };
}
