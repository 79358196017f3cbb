namespace Game;

/// <summary>The autumn's mugs for the guests.</summary>
public sealed class OktoberfestPanel() : MergePanel(CompositePairingMgr.Instance.OktoberfestData);

/// <summary>Gifts for everybody.</summary>
public sealed class ChristmasPanel() : MergePanel(CompositePairingMgr.Instance.ChristmasData);

/// <summary>A merge event of the year: its stall, and the way of its rewards. It opens where something waits.</summary>
public abstract class MergePanel : PanelBase
{
    private const float HoleSeconds = 0.8f, HoleWidth = 8, ArriveSeconds = 0.3f, WonderSeconds = 1.4f;

    private readonly MergeEvent game;
    private readonly MergePage stall;
    private readonly MergeRewardsPage way;
    private readonly Saved<bool> knowsRules;

    protected MergePanel(MergeEvent game)
    {
        (this.game, knowsRules) = (game, new($"{game.Name}Guidance", false));
        Children = [stall = new MergePage(game, () => ShowWay(true), Close), way = new MergeRewardsPage(game, () => ShowWay(false), Close)];
    }

    public override void ShowPanel()
    {
        ShowWay(knowsRules.Value && game.Waiting > 0);
        base.ShowPanel();
        if (Array.Exists(game.Squares, square => square.Piece?.Chain.IsAds == true)) Tell(new AdOffered(MergeEvent.PieceFilm));
    }

    protected override void OnEnable()
    {
        if (!knowsRules.Value) Run(WelcomeNewcomer());
    }

    protected override void OnDisable() => AdsManager.Instance.HideBannerVideo();

    // Below the way there is no room for a banner.
    private void ShowWay(bool isShown)
    {
        (way.Active, stall.Active) = (isShown, !isShown);
        if (isShown || ShopManager.Instance.IsNoAds()) AdsManager.Instance.HideBannerVideo();
        else AdsManager.Instance.ShowBannerVideo();
    }

    private async Routine WelcomeNewcomer()
    {
        await NoviceGuidance.Instance.TeachHere(knowsRules, LeadThroughFirstMerge);
        await RealSeconds(WonderSeconds);
        MergeWindow.Open(close => new MergeRules(game.Season, close));
    }

    private async Routine LeadThroughFirstMerge()
    {
        game.BeginLesson();
        try
        {
            await RealSeconds(ArriveSeconds);
            await Until(() => UIManager.Front == this); // what has come over it by now could not be closed any more
            ShowWay(false); // a second click may have left the stall meanwhile
            await Show(Texts.AddOne, stall.AddButton, stall.AddButton, GuideType.Circle, () => game.Squares[1].Piece is not null);
            await Show(Texts.JoinTwo, stall.Board.FirstTwo, stall.Board.FirstMove, GuideType.Rect, () => !game.IsLesson);
        }
        finally
        {
            game.BreakLesson();
        }
    }

    // Everything is dark but one place, and the finger shows what to do there.
    private async Routine Show(Func<Phrase> words, Widget place, Widget pointed, GuideType shape, Func<bool> isDone)
    {
        var mask = GuideMaskController.Instance;
        var hint = mask.Node.Add(new Image(Skins.SpeechBubble)
        {
            Place = Centre(0, -60, 560, 130),
            IsGhost = true,
            Children = [new Text(words, Styles.Speech) { Place = Fill(28, 14, 28, 18), Align = Align.Centre, Wraps = true }],
        });
        mask.Guide(place, shape, HoleWidth, HoleSeconds);
        mask.Point(pointed);
        try
        {
            await Until(isDone);
        }
        finally
        {
            hint.Destroy();
            mask.EndGuide();
        }
    }
}
