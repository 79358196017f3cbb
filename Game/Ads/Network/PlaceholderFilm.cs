namespace Game;

/// <summary>
/// Plays the part of an advertisement and says so. For every second a sheep jumps. The world stands still behind it, and nothing there can be touched.
/// </summary>
internal sealed class PlaceholderFilm : Widget
{
    private const float Width = 620, Jump = 110, Meadow = 60;

    private readonly float seconds, canLeaveAfter;
    private readonly Image sheep;
    private float passed, worldSpeed;

    /// <param name="canLeaveAfter">Seconds until it can be closed.</param>
    public PlaceholderFilm(float seconds, float canLeaveAfter, bool isRewarded)
    {
        (this.seconds, this.canLeaveAfter) = (seconds, canLeaveAfter);
        Over = new Wait(this);
        Place = Fill(-4);
        Node.Survives = true;
        Children =
        [
            new Image(Skins.Curtain) { Place = Fill() },
            new Widget
            {
                Place = Centre(0, 0, Width),
                Layout = Column(gap: 26),
                Children =
                [
                    new Text(Texts.FilmTitle, Styles.Title) { Place = Wide(), Align = Align.Centre, Wraps = true },
                    new Image(Skins.FilmFrame)
                    {
                        Place = Wide(430),
                        Children =
                        [
                            new Widget
                            {
                                Place = Fill(24),
                                Clips = true,
                                Children =
                                [
                                    new Image(Skins.FilmSky) { Place = Fill() },
                                    new Image(Skins.FilmMeadow) { Place = Foot(-90, 210, margin: -80) },
                                    new Text(() => $"{MathF.Ceiling(Left)}", Styles.FilmSeconds) { Place = TopRight(34, 6) },
                                    new Image(Icons.Hurdle) { Place = Bottom(Meadow - 10, 120, 120) },
                                    sheep = new Image(Icons.Sheep) { Place = Bottom(Meadow, 150, 150) },
                                ],
                            },
                        ],
                    },
                    new ProgressBar(() => passed / seconds, () => isRewarded ? Texts.FilmReward(Left) : Texts.FilmGoesOn(Left)) { Place = Wide(40) },
                    new Text(Texts.FilmIsPlaceholder, Styles.OnCurtain) { Place = Wide(), Align = Align.Centre, Wraps = true },
                    new Text(Texts.FilmLeftEarly, Styles.OnCurtain) { Place = Wide(), Align = Align.Centre, Wraps = true, Active = isRewarded },
                ],
            },
            new Button(Skins.Close)
            {
                Place = TopRight(28, 28, 64, 64),
                Clicked = Over.Complete,
                ShownIf = () => passed >= canLeaveAfter,
                Children = [new Image(Icons.Cross) { Place = Centre(0, 2, 44, 44), IsGhost = true }],
            },
        ];
    }

    /// <summary>Completes when the film has ended or has been closed.</summary>
    public Wait Over { get; }

    /// <summary>Nobody has closed it before its end.</summary>
    public bool IsWatched => passed >= seconds;

    private float Left => MathF.Max(seconds - passed, 0);

    protected override void OnEnable() => (worldSpeed, Stage.Clock.Speed) = (Stage.Clock.Speed, 0);
    protected override void OnDisable() => Stage.Clock.Speed = worldSpeed;

    protected override void OnUpdate()
    {
        passed += Delta;
        float way = passed % 1 * 2 - 1; // from left to right in a second
        sheep.Offset = new(way * Width / 2, Meadow + Jump * (1 - way * way));
        sheep.Angle = -25 * way;
        sheep.Picture = Left > 1 ? Icons.Sheep : Icons.BlackSheep; // there is one in every family
        if (IsWatched) Over.Complete();
    }

    // Above loading screens too. The back key has been read by then and did nothing, because the world stands still.
    protected override void OnLateUpdate()
    {
        Node.ToFront();
        if (Stage.Input.Pressed(Key.Escape) && passed >= canLeaveAfter) Over.Complete();
    }
}
