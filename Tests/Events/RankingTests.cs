using Engine;
using Game;
using Server.Proto;

namespace Tests;

/// <summary>Who is ahead at the fair.</summary>
[Collection("Alone")]
public sealed class RankingTests
{
    private const int Code = 77001;

    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;

    [Fact]
    public void What_the_player_earns_moves_him_up_at_once_and_he_always_sees_himself_once()
    {
        var stage = new Stage();
        Ranking.UpdateLeaderboard(0, Ranking.Me with { rank = 30 },
            [.. Enumerable.Range(1, 29).Select(i => new PlayerRankMsg(i, $"Player {i}", 1, i, new(1000 - i)))]);
        var page = stage.Screen.Node.Add(new RankingPage { Place = Place.Centre(0, 0, 658, 876) });
        foreach (var (earned, place) in (ReadOnlySpan<(int, int)>)[(0, 30), (980, 20), (15, 5), (100, 1)])
        {
            Earn(earned);
            Look();
            for (float portion = 1; portion >= 0; portion -= 0.05f)
            {
                page.Node.Find<Scroll>()!.Portion = new(0, portion);
                Look();
                var me = Assert.Single(page.Node.FindAll<Text>().Where(text => text.IsSeen && text.Words == UserInfoManager.Instance.UserName)
                    .Select(text => text.Nearest(widget => widget is RankRow or Podium)!), row => row is Podium || stage.Screen.Hit(row.ScreenPoint) == row);
                if (me is RankRow) Assert.True(page.FromScreen(me.ScreenPoint).Y >= RankRow.Height / 2 - 1, "The lower edge cuts him off.");
            }
            Assert.Contains(page.Node.FindAll<RankMedal>(), medal => medal.IsSeen && medal.Node.FindAll<Text>().Any(text => text.Words == $"{place}"));
        }
        Assert.Equal(30, Ranking.GetCurrentRank()); // until the server says something else
        Assert.Empty(stage.Faults);

        // What is out of sight in one picture may bring something else into the next.
        void Look()
        {
            for (int picture = 0; picture < 3; picture++)
            {
                stage.Play(seconds: 0.1f);
                stage.Screen.Arrange();
            }
        }
    }

    [Fact]
    public void The_ranking_is_asked_for_when_there_is_a_server_and_again_when_the_line_has_been_cut()
    {
        using var talk = new Talk(prepare: server => server.IsSilent = true);
        TakePart(talk.Stage);
        Ranking.StartFetchLeaderboard();
        Assert.False(Ranking.isFetching); // players who have earned nothing are not ranked
        Earn(500);
        Ranking.StartFetchLeaderboard();
        Assert.True(Ranking.isFetching);

        talk.Server.IsSilent = false;
        talk.Server.Cut();
        talk.Await(() => !Ranking.isFetching);
        Assert.Equal((42, 43), (Ranking.Others.Count, Ranking.GetCurrentRank()));
        Assert.Equal(42, UserInfoManager.Instance.Others.Count);
        Assert.Single(talk.Heard.OfType<UploadScore>());

        talk.Server.IsSilent = true;
        Ranking.StartFetchLeaderboard();
        Ranking.StartFetchLeaderboard();
        talk.Await(() => talk.Count<UploadScore>() == 2);
        talk.Server.IsSilent = false;
        talk.Server.Cut();
        talk.Await(() => !Ranking.isFetching);
        Assert.Equal(3, talk.Count<UploadScore>());
    }

    [Fact]
    public void An_answer_about_another_event_or_another_player_changes_nothing()
    {
        using var talk = new Talk();
        TakePart(talk.Stage);
        talk.Await(() => talk.Client.isLoginServer);
        string me = UserInfoManager.Instance.UserID;
        foreach (var (code, id, rank) in (ReadOnlySpan<(long, string, int)>)[(Code + 1, me, 3), (Code, "somebody", 4), (Code, me, 0), (Code, me, 5)])
        {
            var row = new RankingData { GuestId = id, Rank = rank, Score = "1" };
            var answer = new RankingResponse
            {
                EventSceneCode = code,
                UniId = int.MaxValue,
                UserRank = row,
                GroupRanks = [row, null!, new() { Score = "-1e5" }],
            };
            talk.Server.Send(Net.Frame.Serialize(answer));
        }
        talk.Await(() => Ranking.IsHasRankData());
        Assert.Equal((5, 1), (Ranking.GetCurrentRank(), Ranking.Others.Count));
        Earn(500);
        Ranking.StartFetchLeaderboard();
        talk.Await(() => Ranking.GetCurrentRank() == 43); // though a number has come that nobody had asked with
        Assert.Empty(talk.Stage.Faults);
    }

    [Theory]
    [InlineData(1, 300), InlineData(7, 100), InlineData(10, 100), InlineData(11, 60), InlineData(500, 20)]
    public void Every_place_brings_something(int rank, int diamonds)
    {
        _ = new Stage();
        Assert.Equal(diamonds, Ranking.GetRankRewards(rank)?.rewards[0].value);
    }

    private static void TakePart(Stage stage)
    {
        stage.Saves.Set("current_event_scene_code", $"{Code}");
        Ranking.Init();
    }

    private static void Earn(int money) => G.dc.AddItem(EventMilestoneManager.ScoreItem(Worlds.Harvest), new(money));
}
