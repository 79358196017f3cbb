namespace Game;

/// <summary>A world on the map: what it looks like, and the way there or what is still missing.</summary>
public sealed class WorldItem : Image
{
    private readonly WorldConfig worldConfig;
    private readonly bool isNew;

    public WorldItem(WorldConfig config) : base(Skins.Row)
    {
        (worldConfig, isNew) = (config, !Worlds.HasBeenIn(config.id));
        OwnSize = new(634, 232);
        Children =
        [
            config.star >= 1 ? new IslandView(config.id, size: 5.6f) { Place = Left(14, 250, 204) } : new Tile(Icons.Unknown) { Place = Left(14, 250, 204) },
            new Text(() => Texts.Of(config.titleText), Styles.Heading) { Place = TopLeft(284, 20, 334, 40), Align = Align.Left },
            new Text(() => Texts.Of(config.contentText), Styles.Plain) { Place = TopLeft(284, 62, 334, 70), Wraps = true, Align = Align.TopLeft },
            new GreenButton(Texts.Travel, () => GameManager.Instance.SwitchScene(config.id))
            {
                Place = BottomRight(16, 16),
                ShownIf = () => IsOpen && !IsHere,
                Children = [new Badge(CountReasons)],
            },
            new ColourButton(Skins.Grey, Styles.Button, Icons.Star, () => $"{config.star}", SayWhatIsMissing)
            {
                Place = BottomRight(16, 16),
                ShownIf = () => IsThere && !IsOpen && !IsHere,
            },
            new Button(Skins.Grey)
            {
                Place = BottomRight(16, 16, 96, 76),
                ShownIf = () => !IsThere && !IsHere && config.star >= 0,
                Clicked = SayWhatIsMissing,
                Meaning = Texts.ComeBackLater,
                Children = [new Image(Icons.ShutPadlock) { Place = Centre(0, 3, 48, 48), IsGhost = true }],
            },
            new Widget
            {
                Place = BottomRight(16, 16, 230, 76),
                ShownIf = () => IsHere,
                Children =
                [
                    new Image(Icons.Check) { Place = Left(14, 40, 40) },
                    new Text(Texts.YouAreHere, Styles.Effect) { Place = Fill(62, 0, 0, 0), Align = Align.Left },
                ],
            },
        ];
    }

    private bool IsHere => worldConfig.id == GameManager.Instance.WorldId;

    // One that asks for no stars is only a promise.
    private bool IsThere => worldConfig.star >= 1 && Scenes.Exists(worldConfig.id);
    private bool IsOpen => IsThere && StarLevelManager.Instance.GetStarLevel() >= worldConfig.star;

    // It has never been seen, or it has waited too long.
    private int CountReasons() => isNew ? 1 : worldConfig.id == Worlds.Snow ? RedDotMgr.Instance.Waiting(RedDotTag.MapPanelRedDotWorld1) : 0;

    private void SayWhatIsMissing() => ToastManager.Show(IsThere ? Texts.NeedStarLevel(worldConfig.star) : Texts.ComeBackLater());
}
