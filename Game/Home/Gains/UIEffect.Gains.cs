namespace Game;

// How gains are shown.
public sealed partial class UIEffect
{
    private const float delayTime = 0.15f, LineHeight = 96;

    private readonly HashSet<ResourcesType> delayTags = [];
    private readonly HashSet<int> lines = []; // those in which an amount stands

    /// <summary>An amount that stands in the middle of the screen for a moment, or below those that still stand there.</summary>
    public Wait ShowActiveMoneyText(ResourcesType type, Currency currency) => Run(Stand(new Widget
    {
        Layout = Row(gap: 14),
        Children = [new Image(Icons.Of(type)) { OwnSize = new(96, 96) }, new Text(() => $"+{currency:k}", Styles.Gain)],
    }));

    /// <summary>A flash where something is counted, to be felt too, and at most so often that each can be seen.</summary>
    public void Flash(ResourcesType type)
    {
        if (!delayTags.Add(type)) return;
        Delay(delayTime, () => delayTags.Remove(type));
        if (FindTarget(type.ToString()) is { } counter) Run(Spread(Icons.Rays, ToCanvas(counter.ScreenPoint), side: 120, seconds: 0.4f));
        Haptics.Instance.Selection();
    }

    private async Routine Stand(Widget gain)
    {
        int line = 0;
        while (!lines.Add(line)) line++;
        gain.Offset = new(0, -line * LineHeight);
        sky.Node.Add(gain);
        try
        {
            gain.Node.Scale = 0;
            await gain.ScaleTo(1, 0.5f, Ease.OutBack);
            await Seconds(1.2f);
            await gain.SlideTo(gain.Offset + new Vector2(0, 250), 0.2f);
            await gain.ScaleTo(0, 0.2f);
        }
        finally
        {
            lines.Remove(line);
            gain.Destroy();
        }
    }
}
