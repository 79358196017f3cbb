namespace Game;

/// <summary>What comes when the wheel is turned, and how likely it is. What it has not given for long comes more easily.</summary>
public sealed class FortuneWheel(RouletteData row)
{
    public int[] Stakes => row.Magnification;
    public WheelPane[] Panes { get; } = [.. row.Rewards.Select((pane, i) => new WheelPane(pane, i + 1))];

    /// <summary>From 0 to 1, for the next turn.</summary>
    public float ChanceOf(WheelPane pane) => (float)pane.Weight / Panes.Sum(other => other.Weight);

    public WheelPane Draw(Random random) => random.Draw(Panes, pane => pane.Weight);

    public WheelPane Turn(Random random)
    {
        var winner = Draw(random);
        foreach (var pane in Panes) pane.Note(pane == winner);
        return winner;
    }
}

/// <summary>A pane of the wheel. It remembers for how long it has not come.</summary>
public sealed class WheelPane(RouletteRewardData row, int id)
{
    private readonly Saved<int> missed = new($"RouletteBanRound{id}", 0), gained = new($"RouletteMissAddWeight{id}", 0);

    /// <summary>The place on the wheel, from 1.</summary>
    public int Id => id;

    public ResourcesData Reward { get; } = new(row.RewardType, row.RewardValue);

    /// <summary>How it is saved until the wheel has come to rest.</summary>
    public string Words => $"{row.RewardType},{row.RewardValue}";

    /// <summary>How many turns it still sits out.</summary>
    public int SitsOut => Math.Max(row.BanRound - missed.Value, 0);

    public int Weight => SitsOut > 0 ? 0 : Math.Max(row.RewardWeight + gained.Value, 0);

    internal void Note(bool hasCome) => (missed.Value, gained.Value) = hasCome ? (0, 0) : (missed.Value + 1, gained.Value + row.MissAddWeight);
}
