namespace Game;

/// <summary>What something cost before. It is struck through and makes way for what it costs now.</summary>
public sealed class PriceDisplayAnimator : Widget
{
    private const float LookSeconds = 0.6f, StrikeSeconds = 0.3f, GoSeconds = 0.5f, Small = 0.7f, Faded = 0.75f, Way = 28;

    private readonly Text before, now;
    private readonly Image line;

    /// <param name="now">Where the price of today stands, below this.</param>
    public PriceDisplayAnimator(Func<Phrase> before, Text now)
    {
        this.now = now;
        Children =
        [
            this.before = new Text(before, now.Style) { Place = Centre(), Children = [line = new Image(Skins.Strike) { Place = Wide(5, margin: -5) }] },
        ];
    }

    protected override void OnEnable() => Run(Play());

    private async Routine Play()
    {
        (before.Offset, before.Node.Scale, before.Opacity, line.Filled, now.Opacity) = (new(0, -Way), 1, 1, 0, 0);
        await Seconds(LookSeconds);
        await line.FillTo(1, StrikeSeconds);
        await Seconds(LookSeconds);
        _ = before.SlideTo(Vector2.Zero, GoSeconds);
        _ = before.ScaleTo(Small, GoSeconds);
        _ = before.FadeTo(Faded, GoSeconds);
        await now.FadeTo(1, GoSeconds);
    }
}
