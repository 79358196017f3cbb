namespace Game;

// What deliveries bring.
public sealed partial class MergeEvent
{
    private readonly Saved<int> delivered = new($"{name}Level", 0), timesDelivered = new($"{name}GetBeer", 0), timesRepeated = new($"{name}milestoneNumber", 0);

    /// <summary>How much has been delivered. The last reward takes some of it away.</summary>
    public int Delivered => delivered.Value;

    /// <summary>Every reward of the way, given once.</summary>
    public MergeReward[] Road => field ??= [.. table.ProgressRewardDatas.Where(row => !row.IsRepeat).Select(row => new MergeReward(name, row))];

    /// <summary>What comes after them, again and again.</summary>
    public MergeReward Again => field ??= new(name, table.ProgressRewardDatas.First(row => row.IsRepeat));

    /// <summary>How many deliveries one of those costs, and how many there are for it.</summary>
    public int EachAgain => Again.Need - Road[^1].Need;

    /// <inheritdoc cref="EachAgain"/>
    public int ReachedAgain => Math.Max(Delivered - Road[^1].Need, 0);

    /// <summary>How many rewards can be taken.</summary>
    public int Waiting => Road.Append(Again).Count(reward => StateOf(reward) == RewardState.Ready);

    private RedDotTag Dot { get; } = Enum.Parse<RedDotTag>(name);

    public RewardState StateOf(MergeReward reward) =>
        reward.IsTaken ? RewardState.Taken : Delivered >= reward.Need ? RewardState.Ready : RewardState.Ahead;

    /// <summary>Gives the player what he has reached, <paramref name="times"/> over.</summary>
    public void Claim(MergeReward reward, int times = 1)
    {
        if (StateOf(reward) != RewardState.Ready) return;
        if (reward == Again) delivered.Value -= EachAgain;
        else reward.Take();
        foreach (var part in reward.Parts) Rewards.Give(part, name, times);
        Stage.Current.News.Tell(new MergeRewarded(name, reward.Id, reward == Again ? ++timesRepeated.Value : 0));
    }

    /// <summary>A developer delivers so many at once.</summary>
    public void GMAddLevel(int number) => delivered.Value += number;

    /// <summary>From now on its button says how many rewards wait.</summary>
    internal void ShowDot() => RedDotMgr.Instance.AddRedDotCallBack(Dot, () => Waiting);

    private void Deliver()
    {
        delivered.Value++;
        Stage.Current.News.Tell(new MergeDelivered(name, ++timesDelivered.Value, Day));
    }
}

/// <summary>What so many deliveries bring.</summary>
public sealed class MergeReward(string season, CP_ProgressRewardData row)
{
    private const int Claimed = 2;

    private readonly Saved<int> state = new($"CP_ProReward{season}{row.Id}", 0);

    public int Id => row.Id;
    public int Need => row.level;
    public ResourcesData[] Parts => row.RewardDatas;
    public bool IsTaken => state.Value == Claimed;

    internal void Take() => state.Value = Claimed;
}
