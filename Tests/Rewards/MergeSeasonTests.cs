using Game;

namespace Tests;

/// <summary>Merge events by their rules alone.</summary>
public sealed class MergeSeasonTests
{
    private const string Name = "Christmas";

    private readonly House house;
    private DateTime now = new(2026, 12, 1, 8, 0, 0, DateTimeKind.Utc);
    private MergeEvent game;

    public MergeSeasonTests()
    {
        house = new House(wall: () => now);
        house.Stage.Clock.Zone = TimeZoneInfo.Utc;
        game = Come();
    }

    [Theory]
    [InlineData("1:0", "1:0", "", "1:1")]
    [InlineData("1:4", "1:4", "", "1:5")]
    [InlineData("1:1", "1:0", "1:1", "1:0")]
    [InlineData("2:0", "1:0", "2:0", "1:0")]
    [InlineData("1:5", "1:5", "1:5", "1:5")]
    [InlineData("1:0", "", "1:0", "")]
    [InlineData("99:0", "1:17", "", "")]
    public void Two_of_a_kind_become_the_next_and_all_else_stays_where_it_is(string from, string to, string fromAfter, string toAfter)
    {
        Lay(0, from);
        Lay(1, to);
        game = Come();
        game.Join(game.Squares[0], game.Squares[0]);
        game.Join(game.Squares[0], game.Squares[1]);
        game = Come();
        Assert.Equal((fromAfter, toAfter), (At(0), At(1)));
    }

    [Fact]
    public void Surprises_find_room_on_a_full_board_and_come_as_often_as_the_table_says()
    {
        const int Joins = 20_000;
        for (int i = 0; i < game.Squares.Length; i++) Lay(i, "1:0");
        game = Come();
        var full = game.Squares.Select(square => square.Piece!).ToArray();
        int grand = 0, coins = 0;
        for (int i = 0; i < Joins; i++)
        {
            for (int square = 0; square < full.Length; square++) game.Squares[square].Lay(full[square]);
            game.Join(game.Squares[0], game.Squares[5]);
            if (At(0) == "2:0") grand++;
            if (At(0) == "5:0") coins++;
        }
        Assert.Equal(0.12f, (float)grand / Joins, tolerance: 0.01f);
        Assert.Equal(0.02f, (float)coins / Joins, tolerance: 0.005f);
    }

    [Fact]
    public void Supplies_come_one_by_one_or_all_at_once_after_a_pause_and_only_gifts_go_beyond_the_limit()
    {
        Pass(seconds: 240);
        Assert.Equal(2, game.Supplies);
        now = now.AddMinutes(20);
        Pass(seconds: 1);
        Assert.Equal(12, game.Supplies);
        now = now.AddDays(1);
        game = Come();
        Pass(seconds: 300);
        Assert.Equal((50, true), (game.Supplies, game.IsFull));

        House.Give(ResourcesType.Diamond, 25);
        Assert.False(game.BuyMore());
        game.Add();
        Assert.True(game.BuyMore());
        Assert.Equal((69, 15), (game.Supplies, G.dc.GetItemInt(G.DIAMOND)));

        foreach (var pack in game.Packs) pack.Product.Deliver();
        game = Come();
        Assert.Equal((75, 60), (game.Limit, game.SecondsToNext));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Films_bring_supplies_three_times_a_day_with_a_pause_between()
    {
        ShopManager.Instance.noAdsItem.BuyComplete();
        Pass(seconds: 1);
        for (int i = 0; i < 3; i++)
        {
            Assert.NotNull(game.WatchForMore());
            Pass(seconds: 1);
            Assert.Null(game.WatchForMore());
            now = now.AddMinutes(10); // at the fair
            Pass(seconds: 1);
        }
        Assert.Null(game.WatchForMore());
        game.BeginDay();
        Assert.NotNull(game.WatchForMore());
        Assert.Equal(40 + 15, game.Supplies); // half an hour has brought some, too
    }

    [Fact]
    public void Rewards_are_given_once_and_the_last_one_for_every_eight_more()
    {
        game.GMAddLevel(209 + 8 + 5);
        Assert.Equal(25, game.Waiting);
        foreach (var reward in game.Road.Concat(game.Road)) game.Claim(reward);
        int diamonds = G.dc.GetItemInt(G.DIAMOND);
        game.Claim(game.Again);
        game.Claim(game.Again);
        game = Come();
        Assert.Equal((0, 214, 5), (game.Waiting, game.Delivered, game.ReachedAgain));
        Assert.InRange(diamonds, 55, 200);
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void What_is_finished_pays_once_and_what_has_a_time_leaves_with_it()
    {
        string[] things = ["1:5", "2:6", "5:0", "6:0", "1:4"];
        for (int i = 0; i < things.Length; i++) Lay(i, things[i]);
        house.Stage.Saves.Set($"CompositeTime{Name}3", 100f);
        game = Come();
        foreach (var square in game.Squares.Concat(game.Squares).Where(square => square.Piece?.Chain.IsAds != true)) game.Take(square);
        Assert.Equal((1, 15, 2), (game.Delivered, G.dc.GetItemInt(G.DIAMOND), G.dc.GetItemInt(G.COIN)));
        Assert.Equal(("", "6:0", "1:4"), (At(0), At(3), At(4)));
        Pass(seconds: 1);
        now = now.AddSeconds(98);
        Pass(seconds: 1);
        Assert.Equal("6:0", At(3));
        Pass(seconds: 1);
        Assert.Equal("", At(3));
    }

    [Theory]
    [InlineData(6)]
    [InlineData(1)]
    public void However_often_somebody_comes_every_visit_of_a_season_brings_something(int visits)
    {
        var empty = new List<int>();
        game.BeginLesson();
        for (int visit = 0; visit < 29 * visits; visit++)
        {
            int finished = 0;
            for (int minute = 0; minute < 10; minute++)
            {
                while (Take() || Join() || game.Add()) { }
                Assert.Equal(0, game.Supplies); // or the board is jammed
                Assert.True(finished > 0 || visit > 0); // what a newcomer finds there is enough for a first gift
                Pass(seconds: 60);
            }
            foreach (var reward in game.Road.Append(game.Again).Where(reward => game.StateOf(reward) == RewardState.Ready))
            {
                game.Claim(reward);
                finished++;
            }
            if (finished == 0) empty.Add(visit);
            now = now.AddHours(visits == 1 ? 24 : visit % visits == 0 ? 10 : 2.5);
            game = Come();

            bool Take()
            {
                if (Array.Find(game.Squares, square => square.Piece is { CanBeTaken: true, Chain.IsAds: false }) is not { } square) return false;
                game.Take(square);
                finished++;
                return true;
            }
        }
        Assert.Empty(empty);
        Assert.Empty(house.Stage.Faults);

        bool Join() => game.Squares.Any(from => game.Squares.Any(to => game.Join(from, to)));
    }

    [Theory]
    [InlineData("2026-11-30 23:59", false)]
    [InlineData("2026-12-01 00:00", true)]
    [InlineData("2031-12-30 23:59", true)]
    [InlineData("2031-12-31 00:00", false)]
    public void It_is_on_in_December_of_every_year(string time, bool isOn)
    {
        now = DateTime.SpecifyKind(DateTime.Parse(time), DateTimeKind.Utc);
        Assert.Equal(isOn, game.IsOn);
    }

    private MergeEvent Come() => new(Name, MergeSeason.Christmas);
    private void Lay(int square, string content) => house.Stage.Saves.Set($"Composite{Name}{square}", content);
    private string At(int square) => game.Squares[square].Piece is { } piece ? $"{piece.Chain.Id}:{piece.Level}" : "";

    private void Pass(int seconds)
    {
        for (int i = 0; i < seconds; i++)
        {
            now = now.AddSeconds(1);
            game.Pass();
        }
    }
}
