namespace Game;

/// <summary>A reward on a track, and how much it takes to get there.</summary>
public sealed record Milestone(float Need, ResData Reward, Func<bool> IsTaken, Action Take)
{
    /// <summary>What it takes, where that is more than a plain number.</summary>
    public Func<Phrase>? Label { get; init; }
}

/// <summary>Rewards over a bar that grows towards them. They stand at even distances, whatever they need.</summary>
public sealed class RewardTrack : Widget
{
    private const float Side = 92;

    private readonly Milestone[] milestones;
    private readonly Func<float> reached;

    /// <param name="points">What is counted, shown at the beginning with how much there is.</param>
    /// <param name="reached">How much there is.</param>
    public RewardTrack(Picture points, Func<float> reached, params Milestone[] milestones)
    {
        (this.reached, this.milestones) = (reached, milestones);
        Place = Wide(150);
        Children =
        [
            new ProgressBar(() => Share) { Place = new(Vector2.Zero, Vector2.UnitX, new(0.5f, 0), new(-Side / 4, 26), new(-Side / 2 - 12, 24)) },
            new Image(points)
            {
                Place = BottomLeft(-2, 2, 78, 78),
                Children = [new Text(() => Write(reached()), Styles.Amount) { Place = Bottom(-8, 90), Align = Align.Centre }],
            },
            new Widget { Place = Fill(6, 0, Side / 2 + 6, 0), Children = [.. milestones.Select(Mark)] },
        ];
    }

    /// <summary>How its numbers are written, where they become long.</summary>
    public Func<float, Phrase> Write { private get; init; } = static amount => $"{amount:0}";

    /// <summary>How much of the bar is full.</summary>
    public float Share
    {
        get
        {
            float now = reached(), before = 0;
            for (int i = 0; i < milestones.Length; i++)
            {
                if (now < milestones[i].Need) return (i + MathF.Max(now - before, 0) / (milestones[i].Need - before)) / milestones.Length;
                before = milestones[i].Need;
            }
            return 1;
        }
    }

    private Widget Mark(Milestone milestone, int index)
    {
        var at = new Vector2((index + 1f) / milestones.Length, 0);
        return new Widget
        {
            Place = new(at, at, new(0.5f, 0), Vector2.Zero, new(Side, 150)),
            Children =
            [
                new RewardTile(milestone.Reward, () => State(milestone), milestone.Take) { Place = Top(0, Side, Side) },
                new Text(milestone.Label ?? (() => Write(milestone.Need)), Styles.Badge) { Place = Bottom(2, Side) },
            ],
        };
    }

    private RewardState State(Milestone milestone) =>
        milestone.IsTaken() ? RewardState.Taken : reached() >= milestone.Need ? RewardState.Ready : RewardState.Ahead;
}
