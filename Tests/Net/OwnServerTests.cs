using System.Collections.Concurrent;
using System.Net;
using System.Net.WebSockets;
using Engine;
using Game;
using Net;
using Server.Proto;

namespace Tests;

/// <summary>The server that the program starts for itself.</summary>
[Collection("Alone")]
public sealed class OwnServerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("server").FullName;

    private string Book => Path.Combine(folder, "server.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void It_knows_a_player_and_his_new_name_again_after_both_have_been_closed()
    {
        var saves = new Saves();
        string id;
        using (var first = new Talk(Book, saves: saves))
        {
            first.Await(() => first.Client.isLoginServer);
            id = UserInfoManager.Instance.UserID;
            Assert.True(first.Client.TryChangUserInfo("Clara", 7));
            first.Await(() => UserInfoManager.Instance.UserName == "Clara");
            Assert.True(first.Client.TryChangUserInfo(" ", 7));
            first.Await(() => first.Stage.Screen.Node.FindAll<Text>().Any(text => text.Words == Texts.NameRefused().ToString()));
        }
        saves.Delete("brix_user_name");

        using var second = new Talk(Book, saves: saves);
        second.Await(() => second.Client.isLoginServer);
        Assert.Equal((id, "Clara", 7), (UserInfoManager.Instance.UserID, UserInfoManager.Instance.UserName, UserInfoManager.Instance.UserIconId));
        Assert.False(second.Heard.OfType<LoginRequest>().Single().IsNewLogin);
    }

    [Theory]
    [InlineData("{}", "Clara")]
    [InlineData("""{"Accounts":{"12345678":{"Id":"12345678","Name":"Ada","Icon":2}}}""", "Clara")] // he has got another name on another machine
    [InlineData("""{"Accounts":{"12345678":{"Id":"12345678","Name":"Clara","Icon":4}}}""", "")] // his save has lost it
    public void A_player_keeps_his_name_and_his_face_whatever_it_remembers_of_him(string remembered, string name)
    {
        File.WriteAllText(Book, remembered);
        using var saves = new Saves(Path.Combine(folder, "saves.db"));
        saves.Set("brix_client_guest", "12345678");
        if (name.Length > 0) saves.Set("brix_user_name", name);
        saves.Set("brix_user_head", 4);
        var run = new Run(saves);
        run.Stage.Root.Add(new OwnServer());
        Assert.True(SpinWait.SpinUntil(() =>
        {
            run.Frame();
            return ClientManager.Instance.isLoginServer;
        }, TimeSpan.FromSeconds(30)));
        Assert.Equal(("Clara", 4), (UserInfoManager.Instance.UserName, UserInfoManager.Instance.UserIconId));
        run.Stage.Device.Quit();
    }

    [Fact]
    public void Fairs_begin_an_hour_after_the_player_is_ready_and_come_back_every_week_with_numbers_of_their_own()
    {
        using (var wrong = new Talk(Book, prepare: server =>
            {
                server.Ahead = TimeSpan.FromDays(30); // a clock that has been put right since
                server.OpenFairs();
            })) wrong.Await(() => !wrong.Notes.Events.IsEmpty);
        using var talk = new Talk(Book, prepare: server =>
        {
            server.OpenFairs();
            server.OpenFairs();
        });
        talk.Await(() => !talk.Notes.Events.IsEmpty);
        var start = DateTime.Parse(string.Join(' ', talk.Notes.Events.Single().Split(' ')[3..5]));
        Assert.Equal(DateTime.UtcNow.AddHours(1), start, TimeSpan.FromMinutes(2));

        talk.Server.Ahead = TimeSpan.FromDays(2); // it is on, and the next one is known
        talk.Client.EventSceneData();
        talk.Await(() => talk.Notes.Events.Count == 3);
        talk.Server.Ahead = TimeSpan.FromDays(5); // its rewards have been given
        talk.Client.EventSceneData();
        talk.Await(() => talk.Notes.Events.Count == 4);
        var events = talk.Notes.Events.ToArray();
        Assert.Equal((events[0], events[2]), (events[1], events[3]));
        Assert.EndsWith($"{start.AddDays(7):yyyy-MM-dd HH:mm} 4320 4320 1440 4320", events[2]);
        Assert.NotEqual(events[0].Split(' ')[..2], events[2].Split(' ')[..2]);
    }

    [Fact]
    public void The_player_stands_where_his_score_puts_him_among_rivals_who_are_the_same_every_time()
    {
        using var talk = new Talk(Book);
        talk.Await(() => talk.Client.isLoginServer);
        talk.Server.OpenFairs();
        talk.Await(() => !talk.Notes.Events.IsEmpty);
        long fair = long.Parse(talk.Notes.Events.First().Split(' ')[0]);
        talk.Server.Ahead = TimeSpan.FromDays(4);

        // What players earn in a whole fair who come often, now and then, and hardly ever.
        Assert.InRange(Rank("45000000000000"), 1, 3);
        Assert.InRange(Rank("1900000000000.5"), 8, 16);
        var first = talk.Notes.Ranking!.Value.Group;
        Assert.InRange(Rank("17000000000"), 20, 35);
        var (player, group) = talk.Notes.Ranking!.Value;

        Assert.Same(player, group[player.rank - 1]);
        Assert.Equal(Enumerable.Range(1, group.Count), group.Select(row => row.rank));
        Assert.Equal(group.Select(row => row.score).OrderDescending(), group.Select(row => row.score));
        Assert.Equal(GetRivals(first), GetRivals(group));

        int Rank(string score)
        {
            var last = talk.Notes.Ranking;
            Assert.True(talk.Client.TryUpdateRankScore(fair, score));
            talk.Await(() => talk.Notes.Ranking != last);
            return talk.Notes.Ranking!.Value.Player.rank;
        }

        static IEnumerable<(string, int, Currency)> GetRivals(List<PlayerRankMsg> group) =>
            group.Where(row => row.id != 999).Select(row => (row.name, row.icon, row.score));
    }

    [Fact]
    public void Only_plain_numbers_are_sent_as_scores()
    {
        using var talk = new Talk();
        talk.Await(() => talk.Client.isLoginServer);
        Assert.All(["1234", "12.5", "0"], score => Assert.True(talk.Client.TryUpdateRankScore(77001, score)));
        Assert.All(["", ".5", "5.", "1.2.3", "-5", "1e5", "1,5"], score => Assert.False(talk.Client.TryUpdateRankScore(77001, score)));
    }

    [Fact]
    public void Strangers_cannot_fill_it_and_who_is_known_still_gets_in()
    {
        using var talk = new Talk(Book);
        talk.Await(() => talk.Client.isLoginServer);
        string me = UserInfoManager.Instance.UserID;
        foreach (var silent in Enumerable.Range(0, 20).Select(static _ => new ClientWebSocket()))
        {
            _ = silent.ConnectAsync(talk.Address, default);
            talk.Await(() => silent.State == WebSocketState.Open);
        }
        var answers = new ConcurrentQueue<Message>();
        var stranger = new ClientWebSocket();
        _ = stranger.ConnectAsync(talk.Address, default);
        talk.Await(() => stranger.State == WebSocketState.Open);
        var channel = new WebSocketChannel(stranger, new());
        _ = channel.StartAsync(answers.Enqueue);
        foreach (string id in Enumerable.Range(0, 80).Select(i => $"S{i}").Append(new('x', 100_000)).Append(me))
            channel.Write(new LoginRequest { GuestId = id });
        channel.Write(new ChangeUserInfoRequest { NewName = new('x', 100_000) });
        channel.Write(new UploadScore { EventSceneCode = long.MaxValue, Score = new('9', 1_000_000) });
        channel.Write(new UploadScore { EventSceneCode = 77001, Score = new('9', 1_000_000) });
        talk.Await(() => answers.OfType<RankingResponse>().Any());

        Assert.Equal(49, answers.OfType<LoginResponse>().Take(81).Count(answer => answer.Code == 0));
        Assert.Equal(me, answers.OfType<LoginResponse>().Last().UserInfo?.GuestId);
        Assert.Equal(1, answers.OfType<ChangeUserInfoResponse>().Single().Code);
        Assert.Equal("0", answers.OfType<RankingResponse>().Single().UserRank!.Score);
        Assert.InRange(new FileInfo(Book).Length, 1, 20_000);
        Assert.True(talk.Client.isLoginServer);
        channel.Close();
    }

    [Fact]
    public void A_call_that_it_could_not_take_is_not_the_last()
    {
        using var talk = new Talk(prepare: server => server.IsCrowded = true);
        talk.Await(() => talk.Client.isLoginServer);
        Assert.False(talk.Server.IsCrowded);
    }

    [Fact]
    public async Task Web_pages_are_sent_away()
    {
        using var server = new LocalServer(new());
        using var browser = new HttpClient();
        var request = new HttpRequestMessage(HttpMethod.Get, $"http://{server.Start().Authority}/ws");
        request.Headers.Add("Origin", "http://game.example");
        request.Headers.Add("Sec-WebSocket-Key", "dGhlIHNhbXBsZSBub25jZQ==");
        Assert.Equal(HttpStatusCode.Forbidden, (await browser.SendAsync(request)).StatusCode);
    }
}
