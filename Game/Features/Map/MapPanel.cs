namespace Game;

/// <summary>The map of the worlds, which comes down over the one the player is in.</summary>
public sealed class MapPanel : PanelBase
{
    private static readonly Vector2 Above = new(0, 1000);

    public MapPanel()
    {
        PlayerPrefsDictionary.SetInt(G.WORLD_SKIP_UNLOCK + GameManager.Instance.WorldId, 2);
        Children =
        [
            new Card(Texts.Worlds, Close)
            {
                Place = Centre(0, -20, 690),
                Children = [.. G.dc.gd.worldConfigs.Select(world => new WorldItem(world))],
            },
        ];
    }

    public override void ShowPanel()
    {
        Active = true;
        (Opacity, Offset) = (0, Above);
        this.FadeTo(1, 0.22f);
        this.SlideTo(Vector2.Zero, 0.22f, Ease.OutCircle);
    }

    public override void HidePanel()
    {
        this.FadeTo(0, 0.12f);
        this.SlideTo(Above, 0.12f).Then(() => Active = false);
    }
}
