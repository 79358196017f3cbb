namespace Game;

/// <summary>Something that tasks can count has happened. The thing is <see cref="MissionManager.Anything"/> where it does not matter.</summary>
public sealed record DeedDone(MissionConditionType Type, Currency Amount, int Thing);

/// <summary>The player has come further with a task he works on.</summary>
public sealed record MissionAdvanced(Mission Mission);

/// <summary>The player has taken the reward of a task. The next one is already there.</summary>
public sealed record MissionRewarded(Mission Mission);

/// <summary>The player has taken the reward of a milestone.</summary>
public sealed record MilestoneRewarded(Mission Milestone, int Multiple);
