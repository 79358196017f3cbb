namespace Game;

/// <summary>What has to be reached before a pack comes, beside stars. Tables write "Building:100101:5" for a unit, "Director:3:2" for a
/// director and, in events, "Milestone:5" for how many milestones.</summary>
public sealed record PackCondition(string Kind, int Id, int Level)
{
    /// <summary>Nothing where it cannot be understood.</summary>
    public static PackCondition? Read(string text) => text.Split(':') switch
    {
        [("Building" or "Director") and var kind, var id, var level] when int.TryParse(id, out int who) && int.TryParse(level, out int least) =>
            new(kind, who, least),
        ["Milestone" and var kind, var count] when int.TryParse(count, out int least) => new(kind, 0, least),
        _ => null,
    };

    public bool Holds() => Reached() >= Level;

    private int Reached() => Kind switch
    {
        "Building" => GameManager.Economy.GetLevel(Id),
        "Director" => GameManager.Economy.GetDirectorLevel(Id),
        _ => EventMilestoneManager.Instance.GetCompletedMilestoneCount(),
    };
}
