namespace Game;

/// <summary>Covers the way from one world into another. Events begin with a tip.</summary>
public sealed class SwitchWorldLoading : LoadingBase
{
    private const float FirstShare = 0.9f, FirstSeconds = 0.5f, LastSeconds = 0.05f, LeavesAfter = 1;

    private readonly Image imgProgress;

    public SwitchWorldLoading(int worldId) => Children =
    [
        new IslandView(worldId) { Place = Fill(-4) },
        new Text(Texts.TravellingTo, Styles.Title) { Place = Top(130) },
        new Text(() => Texts.WorldName(worldId), Styles.Logo with { Colour = NameColour(worldId) }) { Place = Top(180, 690) },
        new Image(Skins.BarGroove)
        {
            Place = Bottom(190, 480, 34),
            Children = [imgProgress = new Image(Skins.BarFill) { Place = Fill(6), Filled = 0 }],
        },
        new Text(() => Texts.Percent($"{MathF.Round(imgProgress.Filled * 100)}"), Styles.Button) { Place = Bottom(240) },
        new LoadingTip(G.dc.gd.GetEventSceneLoading(worldId)) { Place = Bottom(64) },
    ];

    public override void StartLoading() => imgProgress.FillTo(FirstShare, FirstSeconds);
    public override void SetLoadingProgress(float progress) => imgProgress.Filled = progress;
    public override float GetCurProgress() => imgProgress.Filled;

    public override void EndLoading()
    {
        LoadingManager.isLoadingFinish = true;
        imgProgress.FillTo(1, LastSeconds);
        Delay(LeavesAfter, Destroy);
    }

    private static Colour NameColour(int worldId) => worldId switch
    {
        Worlds.Bright => 0xE7B71C,
        Worlds.Ember => 0xE31A36,
        _ => Colour.White,
    };
}
