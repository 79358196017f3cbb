namespace Game;

/// <summary>The timed reward for the tasks of an event. There is none to wait for.</summary>
public sealed class ActMissionRewardManager : SingleInstance<ActMissionRewardManager>
{
    /// <summary>Percent that tasks pay more while it runs.</summary>
    public int Bonus => 0;
}
