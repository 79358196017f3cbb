namespace Game;

/// <summary>Celebrates a new star level and hands over what it brings. A level reached meanwhile adds to it.</summary>
public sealed class StarRewardPlane : PanelBase
{
    private const string Placement = "Ads_Star_Reward";

    private const int MostNovelties = 4;
    private const float BurstSeconds = 0.25f, FirstReward = 0.5f, FirstNovelty = 0.9f, NextSeconds = 0.12f;

    private readonly Widget rewards, novelties;
    private readonly Image star, glory;

    public StarRewardPlane() => Children =
    [
        new Image(Skins.Card)
        {
            Place = Centre(0, 0, 600),
            Layout = Column(gap: 22, padding: new(30, 130, 30, 34)),
            Children =
            [
                new Widget
                {
                    Floats = true,
                    Place = Top(-250, 490, 490),
                    Children = [glory = new Image(Icons.Glory) { Place = Centre(0, 0, 490, 490), IsGhost = true }],
                },
                star = new Image(Icons.Star)
                {
                    Floats = true,
                    Place = Top(-120, 230, 230),
                    Children = [new Text(() => $"{StarLevelManager.Instance.GetStarLevel()}", Styles.BigStar) { Place = Centre(0, -6) }],
                },
                new Text(() => Texts.StarLevelReached(StarLevelManager.Instance.GetStarLevel()), Styles.BigHeading) { Place = Centre(0, 0, 520) },
                rewards = new Widget { Place = Centre(), Layout = Row(gap: 18) },
                new Text(Texts.NowPossible, Styles.Small)
                {
                    Place = Centre(0, 0, 520),
                    Align = Align.Centre,
                    ShownIf = () => novelties!.Node.Children.Count > 0,
                },
                novelties = new Widget { Place = Centre(), Layout = Row(gap: 6) },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 18),
                    Children =
                    [
                        new GreenButton(Texts.Collect, () => GetReward(1)) { ShownIf = () => !ShopManager.Instance.IsNoAds() },
                        new AdButton(Texts.CollectDouble, () => AdsManager.PlayAd(Placement).Then(() => GetReward(2)))
                        {
                            Placement = Placement,
                            ShownIf = () => AdsManager.HasReward,
                        },
                    ],
                },
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;
    public override bool HasReason => StarLevelManager.Instance.HasReward;

    public override void ShowPanel()
    {
        base.ShowPanel();
        UpdatePlane();
        star.Node.Scale = glory.Node.Scale = 0.2f;
        glory.ScaleTo(1, 0.5f, Ease.OutBack, delay: 0.2f);
        glory.TurnTo(60, 3, Ease.Out);
        star.ScaleTo(1, 0.7f, Ease.OutElastic, delay: 0.1f);
        Delay(BurstSeconds, () => UIEffect.Instance.ShowStarburst(star.ScreenPoint));
        Appear(rewards, FirstReward);
        Appear(novelties, FirstNovelty);
    }

    /// <summary>Shows everything that has not been claimed yet.</summary>
    public void UpdatePlane()
    {
        rewards.Node.Clear();
        foreach (var reward in StarLevelManager.Instance.GetRewards()) rewards.Node.Add(new Tile(reward) { OwnSize = new(140, 140) });
        novelties.Node.Clear();
        foreach (var novelty in StarLevelManager.Instance.GetNovelties().Take(MostNovelties)) novelties.Node.Add(Show(novelty));
    }

    /// <summary>However it is closed, the rewards are taken, and players without ads always take double.</summary>
    public override void HidePanel()
    {
        StarLevelManager.Instance.Claim(ShopManager.Instance.IsNoAds() ? 2 : 1);
        base.HidePanel();
    }

    // Some names need two lines.
    private static Widget Show(StarNovelty novelty) => new()
    {
        OwnSize = new(128, 152),
        Children =
        [
            new Tile(novelty.Icon, () => novelty.Level is { } level ? Texts.Level(level) : "") { Place = Top(0, 104, 98) },
            new Text(novelty.Name, Styles.CardName) { Place = Foot(0, 48), Align = Align.Top, Wraps = true },
        ],
    };

    private static void Appear(Widget tiles, float delay)
    {
        foreach (var (i, tile) in tiles.Node.Children.Index())
        {
            tile.Scale = 0;
            tile.Find<Widget>()!.ScaleTo(1, 0.35f, Ease.OutBack, delay + i * NextSeconds);
        }
    }

    private static void GetReward(int multiple)
    {
        StarLevelManager.Instance.Claim(multiple);
        UIManager.Close<StarRewardPlane>();
    }
}
