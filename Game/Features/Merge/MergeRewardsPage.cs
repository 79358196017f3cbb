namespace Game;

/// <summary>
/// What deliveries bring: a road of rewards, on which the mouse stands where one has come to. After the last of them one is given again and again.
/// </summary>
public sealed class MergeRewardsPage : Widget
{
    private const int Columns = 4;
    private const float Step = 153, Storey = 132, Tile = 96, Path = 18, TileAt = 58, Mouse = 84;

    private readonly MergeEvent game;

    public MergeRewardsPage(MergeEvent game, Action openStall, Action close)
    {
        this.game = game;
        int rows = (game.Rewards.Length + Columns - 1) / Columns;
        Place = Fill();
        Children =
        [
            new Card(game.Season.Title, close)
            {
                Place = Centre(0, -30, 690),
                SecondsLeft = () => game.SecondsLeft,
                Children =
                [
                    new Image(game.Season.Board)
                    {
                        OwnSize = new(Columns * Step + 20, rows * Storey + 30),
                        Children = [.. Enumerable.Range(1, game.Rewards.Length - 1).Select(Way), .. game.Rewards.Select(Stop), new Traveller(this)],
                    },
                    Again(),
                    new GreenButton(game.Season.ToStall, openStall, game.Season.First.Icon) { OwnSize = new(330, 84) },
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
        float before = index == 0 ? 0 : game.Rewards[index - 1].Need;
        return Math.Clamp((game.Delivered - before) / (game.Rewards[index].Need - before), 0, 1);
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
                TileOf(reward, Top(0, Tile, Tile)),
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

    private RewardTile TileOf(MergeReward reward, Place place) =>
        new(new ResData(reward.Parts[0]), () => game.StateOf(reward), () => MergeOffers.Give(reward.Parts[0], most: 2, times => game.Claim(reward, times)))
        {
            Place = place,
        };

    private Image Again() => new(Skins.Inside(Rarity.Epic))
    {
        Place = Wide(136),
        Children =
        [
            TileOf(game.Again, Left(18, 100, 100)),
            new Text(Texts.ThenChests, Styles.Plain) { Place = Fill(138, 14, 78, 56), Align = Align.Left, Wraps = true },
            new Button(Icons.Info) { Place = TopRight(18, 18, 48, 48), Clicked = () => MergeWindow.Open(close => new SupplyChestCard(close)) },
            new Image(Skins.Groove)
            {
                Place = Fill(138, 88, 24, 20),
                Children =
                [
                    new Image(Skins.Progress) { Place = Fill(), Share = () => MathF.Min((float)game.ReachedAgain / game.EachAgain, 1) },
                    new Text(SayAgain, Styles.Badge) { Place = Fill(0, -6, 0, -6), Align = Align.Centre },
                ],
            },
        ],
    };

    private Phrase SayAgain() =>
        game.Delivered < game.Rewards[^1].Need ? Texts.ChestsBeginAt(game.Rewards[^1].Need) : $"{game.ReachedAgain} / {game.EachAgain}";

    /// <summary>The mouse, on its way to the next reward.</summary>
    private sealed class Traveller(MergeRewardsPage page) : Image(page.game.Season.Carrier)
    {
        protected override void OnRead()
        {
            int next = Math.Max(1, Array.FindIndex(page.game.Rewards, reward => reward.Need > page.game.Delivered));
            var at = Vector2.Lerp(Spot(next - 1), Spot(next), page.Gone(next));
            Place = TopLeft(at.X - Mouse / 2, at.Y - Mouse + 18, Mouse, Mouse);
        }
    }
}
