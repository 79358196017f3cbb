namespace Game;

/// <summary>Offers the way into the next world.</summary>
public sealed class WorldTipPanel : PanelBase
{
    private readonly WorldConfig worldConfig = NextWorld();

    public WorldTipPanel() => Children =
    [
        new Card(Texts.NewWorld, Close)
        {
            Children =
            [
                new IslandView(worldConfig.id, size: 5.6f) { Place = Wide(360) },
                new Text(() => Texts.WorldName(worldConfig.id), Styles.Heading) { Place = Centre(0, 0, 540) },
                new Text(() => Texts.Of(worldConfig.contentText), Styles.Plain) { Place = Centre(0, 0, 540, 60), Wraps = true, Align = Align.Centre },
                new Widget
                {
                    Layout = Row(gap: 24),
                    Children = [new LabelButton(Texts.Later, Close), new GreenButton(Texts.Travel, () => GameManager.Instance.SwitchScene(worldConfig.id))],
                },
            ],
        },
    ];

    // The worlds are listed in order, so the row after this one has the next.
    private static WorldConfig NextWorld()
    {
        var worlds = G.dc.gd.worldConfigs;
        return worlds[Math.Clamp(GameManager.Instance.WorldId, 0, worlds.Length - 1)];
    }
}
