namespace Game;

/// <summary>
/// What deliveries bring: a road of rewards, on which the mouse stands where one has come to. After the last of them one is given again and again.
/// </summary>
public sealed class MergeRewardsPage : Widget
{
    private const int Columns = 4;
    private const float Step = 153, Storey = 126, Tile = 92, Path = 18, TileAt = 56, Mouse = 74;

    private readonly MergeEvent game;

    public MergeRewardsPage(MergeEvent game, Action openStall, Action close)
    {
        this.game = game;
        int rows = (game.Road.Length + Columns - 1) / Columns;
        Place = Fill();
        Children =
        [
            new Card(Texts.MergeRewards, close)
            {
                Place = Centre(0, -45, 690),
                SecondsLeft = () => game.SecondsLeft,
                Children =
                [
                    new Image(game.Season.Board)
                    {
                        OwnSize = new(Columns * Step + 20, rows * Storey + 30),
                        Children = [.. Enumerable.Range(1, game.Road.Length - 1).Select(Way), .. game.Road.Select(Stop), new Traveller(this)],
                    },
                    Again(),
                    new Widget
                    {
                        Place = Wide(76),
                        Layout = Shares(gap: 14),
                        Children =
                        [
                            new Widget
                            {
                                Place = Wide(76),
                                Children =
                                [
                                    new Image(game.Season.Last.Icon) { Place = Left(0, 72, 72), IsGhost = true },
                                    new Text(() => $"{game.Season.Served()}: {game.Delivered}", Styles.Heading)
                                    {
                                        Place = Fill(82, 0, 0, 2),
                                        Align = Align.Left,
                                        Wraps = true,
                                    },
                                ],
                            },
                            new GreenButton(game.Season.ToStall, openStall, game.Season.First.Icon) { Place = Wide(76) },
                        ],
                    },
                ],
            },
        ];
    }

    // The road turns round at the end of every row.
    private static Vector2 Spot(int index)
    {
        int row = index / Columns, column = row % 2 == 0 ? index % Columns : Columns - 1 - index % Columns;
        return new(10 + (column + 0.5f) * Step, 12 + TileAt + row * Storey);
    }

    /// <summary>How much of the way from the reward before it has been gone.</summary>
    private float Gone(int index)
    {
        float before = index == 0 ? 0 : game.Road[index - 1].Need;
        return Math.Clamp((game.Delivered - before) / (game.Road[index].Need - before), 0, 1);
    }

    private Image Way(int index)
    {
        var (from, to) = (Spot(index - 1), Spot(index));
        var low = Vector2.Min(from, to) - new Vector2(Path / 2);
        var size = Vector2.Abs(to - from) + new Vector2(Path);
        return new(Skins.RoadAhead)
        {
            Place = TopLeft(low.X, low.Y, size.X, size.Y),
            Children =
            [
                new Image(Skins.Road)
                {
                    Place = Fill(),
                    Share = () => Gone(index),
                    Filling = to.X > from.X ? Filling.FromLeft : to.X < from.X ? Filling.FromRight : Filling.FromTop,
                },
            ],
        };
    }

    private Widget Stop(MergeReward reward, int index)
    {
        var at = Spot(index);
        return new Widget
        {
            Place = TopLeft(at.X - Tile / 2, at.Y - Tile / 2, Tile, Tile + 28),
            Children =
            [
                TileOf(reward, Icons.Of(reward.Parts[0].ResourcesType), Top(0, Tile, Tile)),
                new Image(Skins.Counter)
                {
                    Place = Bottom(-8, 92, 34),
                    Children =
                    [
                        new Image(game.Season.Last.Icon) { Place = Left(-8, 42, 42), IsGhost = true },
                        new Text(() => $"{reward.Need}", Styles.Badge) { Place = Fill(34, 0, 8, 1), Align = Align.Centre },
                    ],
                },
            ],
        };
    }

    private RewardTile TileOf(MergeReward reward, Picture picture, Place place) =>
        new(picture, () => Texts.Amount(reward.Parts[0].ResourcesType, reward.Parts[0].GetResourcesCurrency()), () => game.StateOf(reward),
            () => MergeOffers.Give(reward.Parts[0], most: 2, times => game.Claim(reward, times)))
        {
            Place = place,
        };

    private Image Again() => new(Skins.Inside(Rarity.Epic))
    {
        Place = Wide(124),
        Children =
        [
            TileOf(game.Again, Chest.Portraits[(int)ChestKind.Resource], Left(18, 100, 100)),
            new Text(Texts.ThenChests, Styles.Plain) { Place = Fill(138, 12, 78, 50), Align = Align.Left, Wraps = true },
            new Button(Icons.Info) { Place = TopRight(18, 18, 48, 48), Clicked = () => MergeWindow.Open(close => new SupplyChestCard(close)) },
            new Image(Skins.Groove)
            {
                Place = Fill(138, 80, 24, 18),
                Children =
                [
                    new Image(Skins.Progress) { Place = Fill(), Share = () => MathF.Min((float)game.ReachedAgain / game.EachAgain, 1) },
                    new Text(SayAgain, Styles.Badge) { Place = Fill(0, -6, 0, -6), Align = Align.Centre },
                ],
            },
        ],
    };

    private Phrase SayAgain() =>
        game.Delivered < game.Road[^1].Need ? Texts.ChestsBeginAt(game.Road[^1].Need) : $"{game.ReachedAgain} / {game.EachAgain}";

    /// <summary>The mouse, on its way to the next reward. It keeps beside what can be taken.</summary>
    private sealed class Traveller : Image
    {
        private readonly MergeRewardsPage page;

        public Traveller(MergeRewardsPage page) : base(page.game.Season.Carrier)
        {
            this.page = page;
            IsGhost = true;
        }

        protected override void OnRead()
        {
            var rewards = page.game.Road;
            int next = Math.Clamp(rewards.Count(reward => reward.Need <= page.game.Delivered), 1, rewards.Length - 1);
            var (from, to) = (Spot(next - 1), Spot(next));
            var at = Vector2.Lerp(from, to, 0.3f + 0.4f * page.Gone(next));
            if (from.X == to.X) at.X += from.X > Step * Columns / 2 ? Mouse * 0.7f : -Mouse * 0.7f;
            Place = TopLeft(at.X - Mouse / 2, at.Y - Mouse + 18, Mouse, Mouse);
        }
    }
}
