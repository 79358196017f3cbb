namespace Game;

/// <summary>What to do next, over the desk. A press leads there, or takes the reward.</summary>
public sealed class NextTask : Button
{
    private const float HopSeconds = 1.4f;

    private readonly Func<FairTask?> task;
    private readonly Tile reward;

    public NextTask(Func<FairTask?> task) : base(Skins.TaskRow)
    {
        this.task = task;
        ShownIf = () => task() is not null;
        Look = () => IsDone ? Skins.DoneTaskRow : Skins.TaskRow;
        Clicked = () => task()?.Press();
        Children =
        [
            new Image(null) { Place = Left(20, 56, 56), Look = () => task()?.Icon, IsGhost = true },
            new Text(() => task() is { } next ? next.Name() : "", Styles.Heading) { Place = Fill(92, 6, 104, 44), Align = Align.Left, Wraps = true },
            new ProgressBar(() => task()?.Share() ?? 0, () => task() is { } next ? next.Progress() : "")
            {
                Place = Fill(92, 52, 104, 17),
                ShownIf = () => !IsDone,
            },
            new Text(Texts.TakeReward, Styles.OnGold) { Place = Fill(92, 46, 104, 12), Align = Align.Left, ShownIf = () => IsDone },
            reward = new Tile(() => task() is { } next ? Icons.Of(next.Reward.eType) : null, SayReward, Styles.Amount)
            {
                Place = Right(14, 72, 72),
                Look = () => IsDone ? Skins.ChosenTile : Skins.Tile,
                IsGhost = true,
            },
        ];
    }

    private bool IsDone => task() is { IsDone: true };

    protected override void OnUpdate()
    {
        float beat = (float)(Stage.Clock.Real.Now / HopSeconds % 1);
        reward.Node.Scale = IsDone ? 1 + 0.1f * MathF.Max(0, MathF.Sin(beat * MathF.Tau)) : 1;
    }

    private Phrase SayReward() => task() is { } next ? Texts.Amount(next.Reward.eType, next.Reward.GetCurrency()) : "";
}
