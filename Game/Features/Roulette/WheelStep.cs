namespace Game;

/// <summary>What so many turns of the wheel bring, once.</summary>
public sealed class WheelStep(RouletteAccumulateReward row)
{
    private readonly Saved<int> state = new($"Normal_RouletteAccumulateReward{row.Id}", (int)MissionState.HasAccepedButNoFinish);

    public int Need => row.Number;
    public ResourcesData[] Rewards => row.RewardDatas;
    public bool IsTaken => state.Value == (int)MissionState.HasGotRewards;

    internal void Take() => state.Value = (int)MissionState.HasGotRewards;
}
