namespace Game;

/// <summary>A card with something worth knowing, and every few seconds with something else. Without anything to say it is not there.</summary>
public sealed class LoadingTip : Image
{
    private readonly LoadingConfig? config;
    private string tip = "";

    public LoadingTip(LoadingConfig? config) : base(Skins.Card)
    {
        this.config = config;
        OwnSize = new(640, 96);
        ShownIf = () => tip.Length > 0;
        Children = [new Text(() => tip, Styles.Plain) { Place = Centre(0, 2, 590, 76), Wraps = true, Align = Align.Centre }];
    }

    protected override void OnEnable()
    {
        if (config is { LoadingTips.Length: > 0 }) Run(ChangeTips(config));
    }

    private async Routine ChangeTips(LoadingConfig config)
    {
        while (true)
        {
            tip = Texts.Of(config.LoadingTips[Stage.Random.Next(config.LoadingTips.Length)]);
            await Seconds(config.RefreshTime);
        }
    }
}
