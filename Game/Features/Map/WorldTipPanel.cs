namespace Game;

/// <summary>Offers the way into a world that has just opened.</summary>
public sealed class WorldTipPanel : PanelBase
{
    private readonly Widget view;

    public WorldTipPanel() => Children =
    [
        new Card(Texts.NewWorld, Close)
        {
            Children =
            [
                view = new Widget { Place = Wide(360) },
                new Text(() => Texts.WorldName(World.id), Styles.Heading) { Place = Centre(0, 0, 540) },
                new Text(() => Texts.Of(World.contentText), Styles.Plain) { Place = Centre(0, 0, 540, 60), Wraps = true, Align = Align.Centre },
                new Widget
                {
                    Layout = Row(gap: 24),
                    Children = [new LabelButton(Texts.Later, Close), new GreenButton(Texts.Travel, () => GameManager.Instance.SwitchScene(World.id))],
                },
            ],
        },
    ];

    /// <summary>Where the way leads.</summary>
    public WorldConfig World { get; set; } = G.dc.gd.worldConfigs[0];

    public override void ShowPanel()
    {
        view.Node.Clear();
        view.Node.Add(new IslandView(World.id, size: 5.6f) { Place = Fill() });
        base.ShowPanel();
    }
}
