namespace Game;

/// <summary>A building whose visitors go on to the canteen, and wait until that has room for them.</summary>
public interface IBeforeCanteen
{
    /// <summary>There is room for those at the head of its line.</summary>
    void CanteenIsOK();
}

// Groups stay at the building before this one until there is room for them.
public sealed partial class Canteen
{
    private readonly List<(Character Head, BuildingType Building)> waiting = [];

    /// <summary>Who has been sent here and is still on the way: of a family, the first.</summary>
    public List<Character> GoList { get; } = [];

    /// <summary>Somebody stands at the head of another building's line and wants to come.</summary>
    public void FullIntoWaitList(Character character, BuildingType buildingType)
    {
        if (!waiting.Contains((character, buildingType))) waiting.Add((character, buildingType));
    }

    /// <summary>Lets in as many as there is room for. Nobody overtakes the first who finds none.</summary>
    private void LetWaitingIn()
    {
        if (waiting.Count == 0) return;
        GoList.RemoveAll(static first => !first.Exists()); // whoever vanishes on his way needs no place
        int taken = CivilianQueues.GetSeatUseNumber() + GoList.Sum(first => first.CList.Count + 1);
        var welcome = waiting.TakeWhile(entry => CivilianQueues.maxCount > (taken += Size(entry))).ToArray();
        waiting.RemoveRange(0, welcome.Length); // first, since they are here before the other building has answered
        foreach (var (_, building) in welcome) TellThereIsRoom(building);

        static int Size((Character Head, BuildingType Building) entry) => entry.Building == BuildingType.MedicalRoom ? 1 : entry.Head.CList.Count;
    }

    private static void TellThereIsRoom(BuildingType building) => (BuildManager.Instance.GetBuild((int)building) as IBeforeCanteen)?.CanteenIsOK();
}
