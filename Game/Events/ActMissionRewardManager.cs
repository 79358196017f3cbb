namespace Game;

/// <summary>The timed reward for the tasks of an event.</summary>
public sealed class ActMissionRewardManager : SingleInstance<ActMissionRewardManager>;
