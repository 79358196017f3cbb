namespace Game;

/// <summary>A goat in a balloon. It rises with the player's points from the fields of the fair, past clouds with rewards, up to the moon.</summary>
public sealed class ProgressPage : Card
{
    private const float Storey = 156, Ground = 190, Space = 210, Window = 790, RopeAt = 262, UnitsASecond = 300, TourSeconds = 5;

    private readonly EventProgressReward track;
    private readonly Scroll view;
    private readonly Widget balloon;
    private readonly Widget[] clouds;
    private readonly float height;
    private float risen;

    public ProgressPage(EventProgressReward track, Action close) : base(Texts.GoatGoesUp, close)
    {
        this.track = track;
        height = Ground + track.Stops.Count * Storey + Space;
        risen = track.Height;
        clouds = [.. track.Stops.Select(Stop)];
        var goat = new Toy(default)
        {
            Shape = new(Chapters.Balloon),
            Seconds = 6,
            Way = share => (new(0, 0.05f * MathF.Sin(share * MathF.Tau), 0), new(0, 0, 3 * MathF.Sin(share * MathF.Tau))),
        };
        balloon = new Showcase(goat.Build(), height: 0.86f, size: 1.3f) { Place = BottomLeft(-6, 0, 250, 330) };
        balloon.Node.Add(new Image(Skins.Counter)
        {
            Place = Bottom(2, 124, 44),
            Children =
            [
                new Image(Icons.Balloon) { Place = Left(-14, 54, 54) },
                new Text(() => $"{track.ProgressValue}", Styles.Counter) { Place = Fill(40, 0, 12, 2), Align = Align.Centre },
            ],
        });
        Place = Centre(0, -30, 714);
        Children =
        [
            view = new Scroll(Column())
            {
                Place = Wide(Window),
                Children =
                [
                    new Widget
                    {
                        Place = Wide(height),
                        Children =
                        [
                            .. Skins.Heavens.Select((sky, i) => new Image(sky) { Place = Foot((2 - i) * height / 3, height / 3 + 1) }),
                            .. Enumerable.Range(0, 16).Select(Star),
                            new Image(Icons.FullMoon) { Place = TopRight(90, 16, 150, 150) },
                            new Image(Skins.Hill) { Place = BottomLeft(-140, -230, 560, 360) },
                            new Image(Skins.Hill) { Place = BottomLeft(270, -250, 620, 350) },
                            new Image(MergeItems.Pumpkin[4].Icon) { Place = BottomLeft(470, 66, 96, 96) },
                            new Image(MergeItems.Beer[1].Icon) { Place = BottomLeft(570, 54, 84, 84) },
                            new Image(Skins.Rope) { Place = BottomLeft(RopeAt - 7, 60, 14, height - Space - 60) },
                            new Image(Skins.Progress)
                            {
                                Place = BottomLeft(RopeAt - 9, Ground, 18, height - Space - Ground),
                                Filling = Filling.FromBottom,
                                Share = () => risen / track.Stops.Count,
                            },
                            .. Enumerable.Range(0, 2 * track.Stops.Count).SelectMany(Wisp),
                            .. clouds,
                            balloon,
                        ],
                    },
                ],
            },
            new Widget
            {
                Place = Wide(72),
                Layout = Shares(gap: 14),
                Children = [Source(track.Worth.Task, Texts.ForEachTask), Source(track.Worth.Diamond, Texts.ForEachDiamond)],
            },
        ];
        Follow();
    }

    /// <summary>Goes down from the moon to the balloon, unless the player moves the picture himself.</summary>
    public void ShowWholeWay()
    {
        var last = view.Shift = Vector2.Zero;
        this.Tween(TourSeconds, share =>
        {
            if (view.Shift == last) last = view.Shift = Here * share;
        }, delay: 1);
    }

    protected override void OnUpdate()
    {
        if (risen == track.Height) return;
        int passed = (int)risen;
        risen = MathF.Min(track.Height, risen + Delta * UnitsASecond / Storey);
        if ((int)risen > passed) clouds[passed].Sparkle(reach: 190, count: 14);
        Follow();
    }

    private static float Above(float stops) => Ground + stops * Storey;

    /// <summary>The part of the way where the balloon is.</summary>
    private Vector2 Here => new(0, Math.Clamp(height - Above(risen) - Window * 0.56f, 0, MathF.Max(height - Window, 0)));

    /// <summary>Puts the balloon where it is by now, and the picture there too.</summary>
    public void Follow()
    {
        balloon.Offset = balloon.Offset with { Y = Above(risen) - 110 };
        view.Shift = Here;
    }

    private Widget Stop(ProgressStop stop, int index)
    {
        return new Widget
        {
            Place = BottomLeft(RopeAt - 48, Above(index + 1) - 60, 430, 120),
            Children =
            [
                new Image(Skins.Cloud) { Place = BottomLeft(150, 40, 96, 96) },
                new Image(Skins.Cloud) { Place = BottomLeft(214, 44, 110, 104) },
                new Image(Skins.Cloud) { Place = BottomLeft(300, 34, 84, 90) },
                new Image(Skins.Cloud) { Place = BottomLeft(112, -2, 312, 104) },
                new Image(Skins.PassLevel)
                {
                    Place = Left(0, 96, 56),
                    Look = () => track.ProgressValue >= stop.Need ? Skins.PassLevel : Skins.PassLevelAhead,
                    Children = [new Text(() => $"{stop.Need}", Styles.Button) { Place = Fill(6, 0, 6, 4), Align = Align.Centre }],
                },
                new Widget
                {
                    Place = BottomLeft(112, 10, 312, 98),
                    Children =
                    [
                        new Widget
                        {
                            Place = Centre(),
                            Layout = Row(gap: 18),
                            Children = [.. stop.Rewards.Select(reward =>
                                new RewardTile(reward, () => track.StateOf(stop), () => track.Reward(stop)))],
                        },
                    ],
                },
            ],
        };
    }

    private Image Star(int index)
    {
        float side = 14 + 5 * (index % 3);
        return new(Icons.Sparkle) { Place = BottomLeft(20 + index * 211 % 620, height - 40 - index * 97 % 480, side, side) };
    }

    /// <summary>A little cloud that carries nothing.</summary>
    private static Image[] Wisp(int index)
    {
        float x = 8 + index * 83 % 110, y = Ground + 90 + index * Storey / 2;
        return
        [
            new(Skins.Cloud) { Place = BottomLeft(x + 22, y + 10, 50, 44), Opacity = 0.6f },
            new(Skins.Cloud) { Place = BottomLeft(x, y, 104, 34), Opacity = 0.6f },
        ];
    }

    private static Image Source(int points, Func<Phrase> words) => new(Skins.Row)
    {
        Place = Wide(70),
        Children =
        [
            new Image(Icons.Balloon) { Place = Left(10, 46, 46) },
            new Text(() => $"+{points}", Styles.Heading) { Place = Left(56, 54, 40), Align = Align.Centre },
            new Text(words, Styles.Plain) { Place = Fill(116, 4, 10, 6), Align = Align.Left, Wraps = true },
        ],
    };
}
