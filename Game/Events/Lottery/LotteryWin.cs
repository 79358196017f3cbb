namespace Game;

/// <summary>The moment of winning: the golden egg breaks, and out comes the prize. It goes by itself.</summary>
public sealed class LotteryWin : Widget
{
    private const float RiseSeconds = 0.45f, ShownSeconds = 2.4f;

    private readonly Widget prize;
    private readonly Image glory, lid, thing;

    public LotteryWin(ResData reward)
    {
        Place = Fill();
        IsGhost = true;
        Children =
        [
            new Image(Skins.Backdrop) { Place = Fill(-4) },
            glory = new Image(Icons.Glory) { Place = Centre(0, 60, 900, 900) },
            prize = new Widget
            {
                Place = Centre(0, 40, 420, 560),
                Children =
                [
                    lid = new Image(Icons.EggTop) { Place = Centre(0, 60, 220, 220) },
                    thing = new BrixImage(reward) { Place = Centre(0, 30, 210, 210) },
                    new Image(Icons.EggFoot) { Place = Centre(0, -90, 250, 250) },
                    new Text(() => $"+{Texts.Amount(reward.eType, reward.GetCurrency())}", Styles.BigTitle) { Place = Bottom(-16, 420), Align = Align.Centre },
                ],
            },
        ];
    }

    protected override void OnEnable()
    {
        prize.Node.Scale = 0;
        prize.ScaleTo(1, RiseSeconds, Ease.OutBack);
        glory.TurnTo(40, 6, Ease.Out);
        lid.SlideTo(new(-150, 200), RiseSeconds, Ease.OutBack, RiseSeconds);
        lid.TurnTo(38, RiseSeconds, Ease.Out, RiseSeconds);
        thing.SlideTo(new(0, 92), RiseSeconds, Ease.OutBack, RiseSeconds);
        this.FadeTo(0, 0.2f, delay: ShownSeconds).Then(Destroy);
    }
}
