namespace Game;

/// <summary>A reward of the fair on its string. The next one swings in the wind.</summary>
public sealed class HungMilestone : Widget
{
    private const float SwingSeconds = 2.4f, Degrees = 4;

    private readonly FairMilestone milestone;
    private readonly Widget board;

    public HungMilestone(FairMilestone milestone)
    {
        this.milestone = milestone;
        Place = Fill();
        Children =
        [
            board = new Widget
            {
                Place = new(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -8), new(140, 164)), // it swings about its peg
                Children =
                [
                    new Image(Skins.String) { Place = Top(6, 7, 26) },
                    new RewardTile(milestone.Reward, milestone.State, milestone.Take) { Place = Top(26, 104, 104) },
                    new Text(() => $"{milestone.Need:k}", Styles.Badge) { Place = Foot(4, 28), Align = Align.Centre },
                    new Image(Skins.PassLevel)
                    {
                        Place = TopLeft(8, 20, 36, 36),
                        ShownIf = () => milestone.State() != RewardState.Taken,
                        Children = [new Text($"{milestone.Number}", Styles.Badge) { Place = Fill(2, 0, 2, 3), Align = Align.Centre }],
                    },
                ],
            },
            new Image(Skins.Peg) { Place = Top(4, 20, 20), IsGhost = true },
        ];
    }

    protected override void OnUpdate() =>
        board.Angle = milestone.IsNext() ? Degrees * MathF.Sin((float)(Stage.Clock.Real.Now / SwingSeconds % 1) * MathF.Tau) : 0;
}
