namespace Game;

/// <summary>
/// The track of an event. Tasks and diamonds lead up it, and every stop brings something. Some of it makes draws of the slot machine cheaper for a while.
/// </summary>
public sealed partial class EventProgressReward : SingleInstanceOfUIManager<EventProgressReward>
{
    /// <summary>What the log calls its rewards.</summary>
    public const string Channel = "EventProgressReward";

    private static readonly Saved<int> points = new("EPR_ProgressValue", 0), reported = new("EPR_NextProgressIndex", 0);

    private EventProgressRewardData table = new();
    private int untold; // what the player has gained and not been shown

    public IReadOnlyList<ProgressStop> Stops { get; private set; } = [];
    public int ProgressValue => points.Value;

    /// <summary>What a task and a diamond are worth.</summary>
    public (int Task, int Diamond) Worth => (table.completedMissionAddValue, table.costDiamondAddValue);

    /// <summary>How many stops lie behind the player, with the part of the way to the next.</summary>
    public float Height
    {
        get
        {
            int before = 0;
            for (int i = 0; i < Stops.Count; i++)
            {
                if (ProgressValue < Stops[i].Need) return i + (ProgressValue - before) / (float)(Stops[i].Need - before);
                before = Stops[i].Need;
            }
            return Stops.Count;
        }
    }

    public override void Init()
    {
        table = ReadTable(GameManager.Instance.WorldId);
        Stops = MakeStops(table);
        Report();
        BeginDiscount();
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.EventProgressReward, () => Stops.Count(stop => StateOf(stop) == RewardState.Ready));
        Hear<MissionRewarded>(_ => Gain(table.completedMissionAddValue));
        Hear<ResourceSpent>(price =>
        {
            if (price.Type == ResourcesType.Diamond) Gain(price.Amount.GetValueInt() * table.costDiamondAddValue);
        });
    }

    public void AddProgress(int more)
    {
        points.Value = Math.Min(points.Value + more, Stops[^1].Need);
        Report();
    }

    public RewardState StateOf(ProgressStop stop) =>
        stop.IsTaken ? RewardState.Taken : ProgressValue >= stop.Need ? RewardState.Ready : RewardState.Ahead;

    /// <summary>Takes what a stop brings. Nothing happens before it is reached, and the second time.</summary>
    public void Reward(ProgressStop stop)
    {
        if (StateOf(stop) != RewardState.Ready) return;
        stop.Take();
        foreach (var reward in stop.Rewards)
        {
            if (reward.eType == ResourcesType.ThemedGachaCoinBuff) AddDiscount(reward.GetCurrency().GetValueInt());
            else Rewards.Give(reward, Channel);
        }
    }

    /// <summary>The event of a world is over: what its player has reached and not taken.</summary>
    public static ResData[] Owed(int world) => [.. WaitingIn(world).SelectMany(stop => stop.Rewards)];

    /// <summary>What is <see cref="Owed"/> counts as taken from now on.</summary>
    public static ResData[] TakeAll(int world)
    {
        var rewards = Owed(world);
        foreach (var stop in WaitingIn(world)) stop.Take();
        return rewards;
    }

    private static IEnumerable<ProgressStop> WaitingIn(int world) =>
        MakeStops(ReadTable(world)).Where(stop => !stop.IsTaken && points.Value >= stop.Need);

    private static EventProgressRewardData ReadTable(int world) => DataManager.ReadObject<EventProgressRewardData>($"ActivityData/{world}/EventProgressData");
    private static ProgressStop[] MakeStops(EventProgressRewardData table) => [.. table.rewardDatas.Select((row, i) => new ProgressStop(i, row))];

    private void Gain(int more)
    {
        more = Math.Min(more, Stops[^1].Need - ProgressValue);
        if (more <= 0) return;
        AddProgress(more);
        untold += more;
        if (untold == more) UIManager.Mention(ShowGain);
    }

    private Wait ShowGain()
    {
        var gain = new Currency(untold);
        untold = 0;
        return UIEffect.Instance.ShowActiveMoneyText(ResourcesType.AromaValue, gain);
    }

    private void Report()
    {
        int reached = (int)Height;
        if (reached == reported.Value) return;
        reported.Value = reached;
        Tell(new TrackStopReached(reached));
    }
}
