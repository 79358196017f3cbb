using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>The places of a world where something can be repaired.</summary>
public sealed class RepairTable
{
    public RepairPointData[] repairPoints = [];

    private readonly Dictionary<BuildingType, Queue<RepairPointData>> typeRepairPointDic = [];

    [JsonIgnore] public Dictionary<int, RepairPointData> idRepairPointDic { get; } = [];

    public void Init()
    {
        foreach (var point in repairPoints)
        {
            idRepairPointDic[point.id] = point;
            var building = (BuildingType)point.buildingId;
            if (!typeRepairPointDic.TryGetValue(building, out var points)) typeRepairPointDic[building] = points = [];
            points.Enqueue(point);
        }
    }

    /// <summary>Gives the points of a building in turn.</summary>
    public bool TryGetRepairPointMsg(BuildingType buildingType, [NotNullWhen(true)] out RepairPointData? repairPoint)
    {
        repairPoint = null;
        if (!typeRepairPointDic.TryGetValue(buildingType, out var points)) return false;
        repairPoint = points.Dequeue();
        points.Enqueue(repairPoint);
        return true;
    }
}

public sealed class RepairPointData
{
    [RowKey] public int id;
    public int buildingId;
    public string name = "", des = "";
    public int[] repairEventsId = [];
}

/// <summary>What can break in a world, what mending it costs and what that brings.</summary>
public sealed class RepairEventTable
{
    public RepairEvent[] repairEvents = [];

    private readonly Dictionary<int, RepairEvent> idRepairEventsDic = [];

    public void Init()
    {
        foreach (var row in repairEvents) idRepairEventsDic[row.id] = row;
    }

    public bool TryGetRepairEvent(int id, [NotNullWhen(true)] out RepairEvent? repairEvent) => idRepairEventsDic.TryGetValue(id, out repairEvent);
}

/// <summary>What repairs cost in a world for those who pay in another currency.</summary>
[Table("GameData/BTest/game_scene_*_GtoB")]
public sealed class RepairVariant
{
    public RepairEventTable repairEventTable = new();
}

public sealed class RepairEvent
{
    [RowKey] public int id;
    public int limitValue;
    [JsonPropertyName("limitType")] public RepairLimitType m_limitType;

    /// <summary>What is wrong, in words.</summary>
    [LanguageKey] public string des = "";

    public ResourcesUsed repairUsed = new();
    public ResourcesReward[] repairRewards = [];
}

/// <summary>What has to be reached before it breaks.</summary>
public enum RepairLimitType
{
    None,
    Star,
    UpgradeValue,
    Mission,
}
