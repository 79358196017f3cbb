namespace Tables.Missions;

/// <summary>A task as the lists have it.</summary>
internal sealed record TaskPlan(MissionConditionType Type, int Target, ResData Reward)
{
    /// <summary>When a careful player comes to it.</summary>
    public double Minute { get; init; }

    /// <summary>What the player has done is saved under it: it stays the same however the lists change.</summary>
    public int Id { get; init; }

    /// <summary>The task that has to be done before.</summary>
    public int After { get; init; }

    /// <summary>The building or unit it is about.</summary>
    public int About { get; init; }

    public string Text { get; init; } = "";
    public string Icon { get; init; } = "";

    public Mission MakeRow(int priority) => new()
    {
        id = Id,
        priority = priority,
        PreconditionId = After,
        desc = Text,
        conditionType = Type,
        conditionValue = $"{Target}",
        dataId = About > 0 ? $"{About}" : "",
        Reward = Reward,
        icon = Icon,
    };
}
