namespace Game;

/// <summary>The way to the next reward of the fair, in the corner where the stars are at home. It hops when there is something to take.</summary>
public sealed class MilestoneBadge : Button
{
    private readonly MilestoneWay way;
    private readonly Image reward;

    public MilestoneBadge(MilestoneWay way, Action clicked) : base(Skins.StarPlate)
    {
        this.way = way;
        OwnSize = new(104, 104);
        Clicked = clicked;
        Children =
        [
            reward = new Image(null) { Place = Centre(0, 8, 66, 66), Look = () => Icons.Of(way.Reward().eType), IsGhost = true },
            new Text(() => Texts.Amount(way.Reward().eType, way.Reward().GetCurrency()), Styles.Badge) { Place = Foot(16, 26), Align = Align.Centre },
            new Image(Skins.StarGroove)
            {
                Place = Bottom(-6, 92, 20),
                Children =
                [
                    new Image(Skins.StarFill) { Place = Fill(), Share = way.Share },
                    new Text(way.Say, Styles.Badge) { Place = Bottom(-24, 112), Align = Align.Centre },
                ],
            },
            new Image(Skins.PassLevel)
            {
                Place = TopLeft(-8, -6, 38, 38),
                IsGhost = true,
                Children = [new Text(() => $"{way.Number()}", Styles.Badge) { Place = Fill(2, 0, 2, 3), Align = Align.Centre }],
            },
            new Badge(way.Waiting) { Place = TopRight(-6, -4, 32, 32) },
        ];
    }

    protected override void OnUpdate() => reward.HopWhile(way.Waiting() > 0);
}
