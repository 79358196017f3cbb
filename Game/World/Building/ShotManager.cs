namespace Game;

/// <summary>Knows where the camera has to stand to show a unit.</summary>
public sealed class ShotManager : SingleInstance<ShotManager>
{
    private readonly Dictionary<int, BuildingTag> buildingTags = [];

    /// <summary>The first tag of that unit.</summary>
    public BuildingTag? GetTag(int id)
    {
        if (buildingTags.Count == 0)
            foreach (var tag in Stage.Root.FindAll<BuildingTag>()) buildingTags.TryAdd(tag.UnitId, tag);
        return buildingTags.GetValueOrDefault(id);
    }

    /// <summary>A unit without a tag of its own is shown with its building. False when that has none either.</summary>
    public bool GetNowLevelPos(int id, CameraPosType type, out Vector3 pos, out float size)
    {
        (pos, size) = (new(47.5f, 0, -66.7f), 20);
        if ((GetTag(id) ?? GetTag(BuildUnitId.GetBuildId(id))) is { } tag)
        {
            (pos, size) = tag.GetCameraPos(type);
            return true;
        }
        Stage.Report(new InvalidOperationException($"No camera tag for unit {id}."));
        return false;
    }
}
