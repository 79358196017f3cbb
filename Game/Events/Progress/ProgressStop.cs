namespace Game;

/// <summary>A stop of the track, and what it brings, once.</summary>
public sealed class ProgressStop(int index, EventProgressRewardResData row)
{
    private readonly Saved<bool> isTaken = new($"EPR_RewardClaim_{index}", false);

    public int Need => row.value;
    public ResData[] Rewards { get; } = [.. row.resData.Select(reward => new ResData(reward))];
    public bool IsTaken => isTaken.Value;

    internal void Take() => isTaken.Value = true;
}
