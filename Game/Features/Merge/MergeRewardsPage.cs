namespace Game;

/// <summary>
/// What deliveries bring: a road of rewards, on which the mouse stands where one has come to. After the last of them one is given again and again.
/// </summary>
public sealed class MergeRewardsPage : Widget
{
    private const int Columns = 4;
    private const float Step = 153, Storey = 132, Tile = 96, Path = 18, TileAt = 58, Mouse = 84;

    private readonly MergeEvent game;

    public MergeRewardsPage(MergeEvent game, Func<Phrase> toBoard, Action openBoard, MergeRefrain again, Action close)
    {
        this.game = game;
        int rows = (game.Rewards.Length + Columns - 1) / Columns;
        Place = Fill();
        Children =
        [
            new Card(game.Title, close)
            {
                Place = Centre(0, -30, 690),
                SecondsLeft = game.SecondsLeft,
                Children =
                [
                    new Image(game.Season.Board)
                    {
                        OwnSize = new(Columns * Step + 20, rows * Storey + 30),
                        Children = [.. Enumerable.Range(1, game.Rewards.Length - 1).Select(Way), .. game.Rewards.Select(Stop), new Traveller(this)],
                    },
                    Again(again),
                    new GreenButton(toBoard, openBoard, game.Season.First.Icon) { OwnSize = new(330, 84) },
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
        return Math.Clamp((game.Delivered() - before) / (game.Rewards[index].Need - before), 0, 1);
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

    private Widget Stop(Milestone reward, int index)
    {
        var at = Spot(index);
        return new Widget
        {
            Place = TopLeft(at.X - Tile / 2, at.Y - Tile / 2, Tile, Tile + 28),
            Children =
            [
                new RewardTile(reward.Reward, () => StateOf(reward), reward.Take) { Place = Top(0, Tile, Tile) },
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

    private RewardState StateOf(Milestone reward) =>
        reward.IsTaken() ? RewardState.Taken : game.Delivered() >= reward.Need ? RewardState.Ready : RewardState.Ahead;

    private static Image Again(MergeRefrain again) => new(Skins.Inside(Rarity.Epic))
    {
        Place = Wide(136),
        Children =
        [
            new RewardTile(again.Reward, () => again.IsReady ? RewardState.Ready : RewardState.Ahead, again.Take) { Place = Left(18, 100, 100) },
            new Text(again.Words, Styles.Plain) { Place = Fill(138, 14, 22, 56), Align = Align.Left, Wraps = true },
            new Image(Skins.Groove)
            {
                Place = Fill(138, 88, 24, 20),
                Children =
                [
                    new Image(Skins.Progress) { Place = Fill(), Share = () => again.Reached() / (float)again.Every },
                    new Text(() => $"{again.Reached()} / {again.Every}", Styles.Badge) { Place = Fill(0, -6, 0, -6), Align = Align.Centre },
                ],
            },
        ],
    };

    /// <summary>The mouse, on its way to the next reward.</summary>
    private sealed class Traveller(MergeRewardsPage page) : Image(page.game.Season.Carrier)
    {
        protected override void OnRead()
        {
            int next = Math.Max(1, Array.FindIndex(page.game.Rewards, reward => reward.Need > page.game.Delivered()));
            var at = Vector2.Lerp(Spot(next - 1), Spot(next), page.Gone(next));
            Place = TopLeft(at.X - Mouse / 2, at.Y - Mouse + 18, Mouse, Mouse);
        }
    }
}

/// <summary>A reward that is given for every so many, as often as one likes.</summary>
public sealed record MergeRefrain(ResData Reward, int Every, Func<int> Reached, Func<Phrase> Words, Action Take)
{
    public bool IsReady => Reached() >= Every;
}
