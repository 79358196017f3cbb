namespace Game;

/// <summary>
/// Counts all the money that was ever earned in an event, which spending never lowers, and gives what it brings. At home it only shows and gives.
/// </summary>
public sealed class EventMilestoneManager : SingleInstance<EventMilestoneManager>
{
    private const string Channel = "ActivityMilestone";

    private static readonly Saved<int> lastReached = new("event_milestone_last_completed", 0);

    private readonly Step[] steps;
    private readonly string score = ScoreItem(World);

    public EventMilestoneManager()
    {
        steps = [.. DataManager.ReadObject<MilestoneConfig>($"ActivityData/{World}/milestoneConfig").milestones.Select(row => new Step(row, World))];
        Milestones = [.. steps.Select(step => new FairMilestone(step.Id, step.Need, step.Reward, () => step.State,
            () => Take(step)) { IsNext = () => step == Next })];
        Way = new(() => Score, () => Next.Need, () => Tip.Reward, () => steps.Count(static step => step.State == RewardState.Ready)) { Number = () => Tip.Id };
    }

    public FairMilestone[] Milestones { get; }

    /// <summary>The way to the next one.</summary>
    public MilestoneWay Way { get; }

    private static int World => GameManager.Kind.IsEvent ? GameManager.Instance.WorldId : Worlds.Harvest;

    private Currency Score => G.dc.GetItems(score);

    /// <summary>The first that is still to be reached, or the last one.</summary>
    private Step Next => Array.Find(steps, static step => !step.IsReached) ?? steps[^1];

    /// <summary>What the player is shown first: what he can take, then what comes next.</summary>
    private Step Tip => Array.FindLast(steps, static step => step.State == RewardState.Ready) ?? Next;

    /// <summary>Under this name the wallet keeps the score of a world.</summary>
    public static string ScoreItem(int world) => $"event_scene_add_money_{world}";

    /// <summary>Whether anything was ever earned there.</summary>
    public static bool IsHasScore(int world) => Stage.Current.Saves.Get(ScoreKey(world), false);

    /// <summary>How many the player has reached, taken or not.</summary>
    public int GetCompletedMilestoneCount() => steps.Count(static step => step.IsReached);

    /// <summary>Notes all that can be taken as taken, and says what it was.</summary>
    public IEnumerable<ResData> TakeAll()
    {
        foreach (var step in steps.Where(static step => step.State == RewardState.Ready))
        {
            step.IsTaken = true;
            yield return step.Reward;
        }
    }

    public override void Init()
    {
        if (GameManager.Kind.IsEvent) Hear<ResourceGained>(Count);
    }

    private void Count(ResourceGained gain)
    {
        if (gain.Type != ResourcesType.Money || gain.Channel == nameof(GameManager.FirstInitGame)) return;
        Stage.Saves.Set(ScoreKey(World), true);
        G.dc.AddItem(score, gain.Amount);
        foreach (var step in steps.Where(step => !step.IsReached && Score >= step.Need))
        {
            step.IsReached = true;
            Tell(new EventMilestoneReached(step.Id));
        }
        int reached = GetCompletedMilestoneCount();
        if (reached == lastReached.Value) return;
        lastReached.Value = reached;
        UIManager.Mention(Texts.NewMilestone());
    }

    private static void Take(Step step)
    {
        if (step.State != RewardState.Ready) return;
        step.IsTaken = true;
        Rewards.Give(step.Reward, Channel, GameManager.Kind.IsEvent ? RewardEffect.Icons : RewardEffect.Text);
    }

    private static string ScoreKey(int world) => $"milestone_has_score_{world}";

    /// <summary>One of them as it is saved.</summary>
    private sealed class Step(MilestoneReward row, int world)
    {
        private readonly Saved<bool> reached = new($"event_milestone_complete_{world}_{row.id}", false),
        taken = new($"event_milestone_reward_{world}_{row.id}", false);

        public int Id => row.id;
        public Currency Need => row.condition.GetCurrency();
        public ResData Reward => row.reward;
        public bool IsReached { get => reached.Value || taken.Value; set => reached.Value = value; }
        public bool IsTaken { set => taken.Value = value; }
        public RewardState State => taken.Value ? RewardState.Taken : reached.Value ? RewardState.Ready : RewardState.Ahead;
    }
}

/// <summary>The player has earned enough in an event for one more reward.</summary>
public sealed record EventMilestoneReached(int Milestone);
