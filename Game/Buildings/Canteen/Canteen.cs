namespace Game;

/// <summary>Families eat here after their prayers.</summary>
public sealed partial class Canteen : BuildSceneBase
{
    public Canteen() : base(BuildUnitId.Canteen) => Children = [CivilianQueues];

    /// <summary>Who waits for a table.</summary>
    public CQueue CivilianQueues { get; } = new(places: 10);

    /// <summary>Who has been sent here and is still on the way: of a family, the first.</summary>
    public List<Character> GoList { get; } = [];

    /// <summary>Groups that wait at another building until there is room for them here, each by the head of that building's line.</summary>
    private readonly List<(Character Head, BuildingType Building)> WaitList = [];

    public void FullIntoWaitList(Character character, BuildingType buildingType)
    {
        if (!WaitList.Contains((character, buildingType))) WaitList.Add((character, buildingType));
    }
}
