namespace Game;

/// <summary>
/// One number names every building and every unit in it. A unit's number holds its type and its building:
/// 110201 is the first unit of type 1102, what the church (11) earns. Those of the fair stand beside its houses, in HarvestFair.
/// </summary>
public static partial class BuildUnitId
{
    /// <summary>The smallest id of a building, and the first number that is too large for one.</summary>
    public const int minIdTag = 10, maxBuildingIDTag = 1000;

    public const int
        Reception = 10, Churches = 11, Canteen = 12, LiveHouse = 13, Dormitory = 14, MedicalRoom = 15, VIPDormitory = 16, Library = 17,
        Park = 18, Farm = 19, BrewingHouse = 20, Arsenal = 21, GiftReception = 50;

    private const int FirstUnitType = 100, FirstUnit = 10_000, FirstNoEventBuilding = 999, UnitsInList = 10;

    public static UnitType GetUnitType(int id) => (UnitType)(id / 100);
    public static int GetBuildingId(int unitId) => unitId / 10_000;

    /// <summary>The unit of that type with that number, counted from 1.</summary>
    public static int GetUnitId(UnitType unitType, int number) => (int)unitType * 100 + number;

    /// <summary>The ids that the first ten units of a type have or would have; a unit stands for itself.</summary>
    public static List<int> GetUnitList(int id) => IsUnitType(id) ? [.. Enumerable.Range(id * 100 + 1, UnitsInList)] : [id];

    /// <summary>The unit that makes the goods of an event building, or has its beds.</summary>
    public static int GetMainUnit(int building) => building * 10_000 + 101;

    /// <summary>The unit that makes work in an event building quicker.</summary>
    public static int GetTimeUnit(int building) => building * 10_000 + 201;

    /// <summary>The building that an id of either kind belongs to, in any world.</summary>
    public static int GetBuildId(int id) => id < FirstNoEventBuilding ? id : id / 10_000;

    /// <summary>What an id of a home world names; event buildings have numbers that are no buildings there.</summary>
    public static UnitOrBuildType GetIdType(int id) => id < FirstUnitType ? UnitOrBuildType.Build : UnitOrBuildType.Unit;

    public static UnitOrBuildType GetIdEventType(int id) => id < FirstNoEventBuilding ? UnitOrBuildType.Build : UnitOrBuildType.Unit;

    public static BuildingType GetBuildingType(int id) => id < minIdTag ? BuildingType.None : (BuildingType)id;

    internal static bool IsUnitType(int id) => id is >= FirstUnitType and < FirstUnit;
}
