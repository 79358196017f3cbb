namespace Game;

/// <summary>One director of an event: how much more his building makes thanks to him, and what he can learn next.</summary>
public sealed class EventDirectorUpgardePanel : FreshPanel
{
    private DirectorSheet? sheet;

    /// <summary>Whom it is about.</summary>
    public EventDirector? Director { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    protected override Widget? Lay() => sheet = Director is null ? null : Lay(Director);

    protected override void OnCreate() => Hear<EventDirectorRaised>(news =>
    {
        if (Active && news.Director == Director?.Id) sheet?.Celebrate(news.Level);
    });

    private DirectorSheet Lay(EventDirector director) => new(director.View,
        [
            new Image(Skins.Row)
            {
                Place = Wide(116),
                Children =
                [
                    new GoodsTile(director.Goods, side: 80) { Place = Left(14) },
                    new Text(Texts.HisHouseMakes, Styles.Small) { Place = Fill(108, 14, 10, 66), Align = Align.Left, Wraps = true },
                    new Gain(director.Lesson) { Place = Fill(108, 56, 10, 24) },
                ],
            },
            new Image(Skins.Row)
            {
                Place = Wide(86),
                ShownIf = () => NextPlace(director) > 0,
                Children =
                [
                    new Image(Icons.FairNun) { Place = Left(24, 60, 60) },
                    new Text(() => Texts.OneMorePlaceAt(NextPlace(director)), Styles.Plain) { Place = Fill(108, 4, 10, 6), Align = Align.Left, Wraps = true },
                ],
            },
            new ProgressBar(() => (float)director.CurLevel / director.MaxLevel, () => Texts.LevelOf(director.CurLevel, director.MaxLevel)) { Place = Wide(36) },
            new Text(() => SayWhy(director), Styles.Plain) { Place = Wide(72), Wraps = true, Align = Align.Centre },
        ],
        [new LevelButton(director.Lesson, Texts.Teach) { Place = Centre(0, 0, 300, 92) }],
        Close);

    private static Phrase SayWhy(EventDirector director)
    {
        if (director.CanUpgarde || director.CurLevel == director.MaxLevel) return director.Des;
        return Texts.StillLearns(G.dc.GetItems(nameof(ResourcesType.ActivityDirectorExp)), director.UpgradeCost.GetResourcesCurrency());
    }

    private static int NextPlace(EventDirector director) => EventUpgradeMgr.Instance.BuildingDic[director.BuildId].NextPlaceLevel;
}
