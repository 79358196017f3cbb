using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using Game;
using Net;
using Server.Proto;

namespace Tests;

[Collection("Alone")]
public sealed class ConnectionTests
{
    private static readonly byte[] Damaged = [0x0a, 0, 0, 0, 0, 0, 0, 0, 0x92, 0xd2, 0, 0, 0, 0x2a, 0x80], Empty = [5, 0, 0, 0, 0, 0, 0, 0, 0xc0];

    [Fact]
    public void After_the_login_the_client_shows_a_sign_of_life_and_then_asks_for_the_events()
    {
        using var talk = new Talk();
        talk.Await(() => talk.Count<EventSceneRequest>() > 0 && talk.Count<HearBeat>() > 3);

        Assert.Equal([(typeof(LoginRequest), 200), (typeof(HearBeat), 201), (typeof(EventSceneRequest), 202)],
            talk.Heard.Take(3).Select(message => (message.GetType(), message.UniId)));
        Assert.True(talk.Client.isLoginServer);
    }

    [Theory]
    [InlineData("the line breaks", true)]
    [InlineData("the server has to go", true)]
    [InlineData("the cable is cut", true)]
    [InlineData("the server says goodbye", false)]
    public void A_line_that_ends_is_replaced_unless_the_server_wants_to_be_left_alone(string end, bool isReplaced)
    {
        using var talk = new Talk(limits: end == "the cable is cut" ? new() { Ping = TimeSpan.FromSeconds(1), Pong = TimeSpan.FromSeconds(2) } : new());
        talk.Await(() => talk.Client.isLoginServer);

        if (end == "the line breaks") talk.Server.Cut();
        if (end == "the server has to go") talk.Server.Close(WebSocketCloseStatus.EndpointUnavailable);
        if (end == "the server says goodbye") talk.Server.Close(WebSocketCloseStatus.NormalClosure);
        if (end == "the cable is cut")
        {
            talk.Server.IsFrozen = true;
            talk.Client.TryUpdateRankScore(1, "1"); // over this it falls asleep
        }
        talk.Await(() => !talk.Client.isLoginServer);
        talk.Server.IsFrozen = false;

        if (!isReplaced)
        {
            talk.Stage.Play(seconds: 59);
            Assert.Equal(1, talk.Count<LoginRequest>());
            talk.Stage.Play(seconds: 2); // the client tries again every minute
        }
        talk.Await(() => talk.Client.isLoginServer);
        Assert.Equal(2, talk.Count<LoginRequest>());
        Assert.Distinct(talk.Heard.Select(message => message.UniId)); // the numbers go on from line to line
    }

    [Fact]
    public void A_server_that_cuts_every_line_is_called_less_and_less_often_until_one_has_held()
    {
        var time = new HandTime();
        using var talk = new Talk(limits: new() { Clock = time, Connect = TimeSpan.FromHours(1) });
        foreach (var (holds, pause) in ((int, int)[])[(0, 2), (0, 4), (0, 6), (61, 2)])
        {
            talk.Await(() => talk.Client.isLoginServer);
            time.Pass(holds);
            talk.Server.Cut();
            talk.Await(() => !talk.Client.isLoginServer);
            time.Pass(pause - 1);
            long begun = Stopwatch.GetTimestamp();
            talk.Await(() => Stopwatch.GetElapsedTime(begun).TotalSeconds > 0.2); // enough for a call that nothing holds back
            Assert.False(talk.Client.IsConnected);
            time.Pass(1);
        }
        talk.Await(() => talk.Client.isLoginServer);
    }

    [Fact]
    public void After_five_attempts_it_rests_and_the_player_who_comes_back_finds_the_server()
    {
        using var talk = new Talk(prepare: server => server.Stop());
        talk.Await(() => talk.Stage.Log.Lines.Any(line => line.Contains("Attempt 5 of 5")));
        Assert.False(talk.Client.TryChangUserInfo("Clara", 2));
        Assert.False(talk.Client.TryUpdateRankScore(77001, "5"));

        talk.Server.Start();
        talk.Stage.Device.Focus(false);
        talk.Await(() =>
        {
            talk.Stage.Device.Focus(!talk.Stage.Device.HasFocus);
            return talk.Client.isLoginServer;
        });
    }

    [Fact]
    public void A_late_answer_counts_and_a_refusal_is_no_login()
    {
        using var talk = new Talk(prepare: server => server.IsSilent = true);
        talk.Await(() => talk.Stage.Log.Lines.Any(line => line.Contains("No answer to 200 LoginRequest")));

        talk.Server.Send(Frame.Serialize(new LoginResponse { Code = 7, UniId = 200 }));
        foreach (string id in (string[])["", new('9', 1000)]) talk.Server.Send(Frame.Serialize(new LoginResponse { UserInfo = new() { GuestId = id } }));
        talk.Await(() => talk.Stage.Log.Lines.Count(line => line.Contains("The login has failed")) == 2);
        Assert.False(talk.Client.isLoginServer);
        Assert.Equal("", talk.Stage.Saves.Get("brix_client_guest", ""));

        talk.Server.Send(Frame.Serialize(new LoginResponse { UserInfo = new() { GuestId = "G1001", CustomId = new('W', 1_000_000), CustomIcon = 2 } }));
        talk.Await(() => talk.Client.isLoginServer);
        Assert.Equal(("G1001", "G1001", new('W', UserInfoManager.LongestName), 2),
            (talk.Stage.Saves.Get("brix_client_guest", ""), UserInfoManager.Instance.UserID,
            UserInfoManager.Instance.UserName, UserInfoManager.Instance.UserIconId));
        Assert.Single(talk.Heard.OfType<LoginRequest>());
    }

    [Fact]
    public void What_is_damaged_empty_or_absurd_costs_only_itself()
    {
        using var talk = new Talk();
        talk.Await(() => talk.Client.isLoginServer);
        var before = ServerTime.Instance.NowUtc;

        foreach (var frame in (byte[][])[Damaged, Empty, [1, 2, 3]]) talk.Server.Send(frame);
        foreach (var message in (Message[])
            [
                new EventSceneResponse(), new EventSceneResponse { Data = [null!] }, new EventSceneDataPush(), new RankingResponse(),
                new ChangeUserInfoResponse(),
                new HearBeat(), new HearBeat { ServerTimeTick = -1 }, new HearBeat { ServerTimeTick = long.MaxValue },
                new EventSceneDataPush { DataStatus = 1, Data = Describe(5) }, new EventSceneDataPush { DataStatus = -2, Data = Describe(6) },
                new EventSceneResponse { Data = [new() { ID = 2, StartTime = -1 }, Describe(3)] },
                new EventSceneDataPush { Data = Describe(4) },
            ]) talk.Server.Send(Frame.Serialize(message));
        talk.Await(() => talk.Notes.Events.Count > 1);

        Assert.Equal(["77001 3 1001 2025-03-01 12:00 60 1440 120 720", "77001 4 1001 2025-03-01 12:00 60 1440 120 720"], talk.Notes.Events);
        Assert.Equal(Environment.CurrentManagedThreadId, talk.Notes.Thread);
        Assert.InRange(ServerTime.Instance.NowUtc, before, before.AddMinutes(1));
        Assert.Equal(1, talk.Count<LoginRequest>());
        Assert.Empty(talk.Stage.Faults);
        int beats = talk.Count<HearBeat>();
        talk.Await(() => talk.Count<HearBeat>() > beats);
    }

    [Fact]
    public void The_time_of_an_answer_does_not_grow_old_while_the_game_loads()
    {
        var (time, told) = (new HandTime(), DateTime.UtcNow.AddDays(2));
        using var talk = new Talk(limits: new() { Clock = time }, prepare: server => server.IsSilent = true);
        talk.Await(() => talk.Count<LoginRequest>() > 0);
        talk.Server.Send(Frame.Serialize(new HearBeat { ServerTimeTick = told.Ticks }));
        talk.Server.Send(Damaged); // of this the client tells without a frame
        Assert.True(SpinWait.SpinUntil(() => talk.Stage.Log.Lines.Any(line => line.Contains("A message is dropped")), TimeSpan.FromMinutes(1)));
        time.Pass(3600);
        talk.Stage.Frame(1 / 60f);
        Assert.Equal(told.AddHours(1), ServerTime.Instance.NowUtc, TimeSpan.FromMinutes(1));
    }

    [Fact]
    public void Of_thousands_of_events_in_one_answer_a_few_are_taken_in()
    {
        using var talk = new Talk();
        talk.Await(() => talk.Client.isLoginServer);
        talk.Server.Send(Frame.Serialize(new EventSceneResponse { Data = [.. Enumerable.Range(1, 5000).Select(Describe)] }));
        talk.Await(() => !talk.Notes.Events.IsEmpty);
        Assert.InRange(talk.Notes.Events.Count, 1, 50);
    }

    [Fact]
    public void An_answer_that_was_long_on_its_way_does_not_set_the_clock_back()
    {
        using var talk = new Talk(prepare: server => server.Ahead = TimeSpan.FromDays(2));
        talk.Await(() => talk.Count<HearBeat>() > 1 && ServerTime.Instance.NowUtc > DateTime.UtcNow.AddDays(1));
        talk.Stage.Device.Focus(false); // no further beats
        long asked = DateTime.UtcNow.AddSeconds(-20).Ticks;
        talk.Server.Send(Frame.Serialize(new HearBeat { ClientTimeTick = asked, ServerTimeTick = asked + TimeSpan.FromDays(2).Ticks }));
        talk.Server.Send(Frame.Serialize(new EventSceneDataPush { Data = Describe(4) }));
        talk.Await(() => !talk.Notes.Events.IsEmpty);
        Assert.Equal(DateTime.UtcNow.AddDays(2), ServerTime.Instance.NowUtc, TimeSpan.FromSeconds(5));
    }

    [Fact]
    public async Task A_message_may_come_in_pieces_several_leave_in_order_and_goodbye_is_the_last_word()
    {
        var (near, far) = await Join();
        var channel = new WebSocketChannel(near, new());
        var read = new BlockingCollection<Message>();
        var ending = channel.StartAsync(read.Add);

        var frame = Frame.Serialize(new PromptResponse { Content = string.Concat(Enumerable.Range(0, 3000)) });
        await far.SendAsync(Array.Empty<byte>(), WebSocketMessageType.Binary, endOfMessage: false, default);
        await far.SendAsync(frame[..5000], WebSocketMessageType.Binary, endOfMessage: false, default);
        await far.SendAsync(frame[5000..], WebSocketMessageType.Binary, endOfMessage: true, default);
        Assert.EndsWith("2999", Assert.IsType<PromptResponse>(read.Take()).Content);

        for (int id = 1; id <= 3; id++) channel.Write(new EventSceneRequest { UniId = id });
        channel.Close();
        channel.Write(new EventSceneRequest { UniId = 4 });
        Assert.True(channel.IsClose());
        var buffer = new byte[100];
        for (int id = 1; id <= 3; id++)
        {
            var part = await far.ReceiveAsync(buffer, default);
            Assert.Equal((WebSocketMessageType.Binary, true, id),
                (part.MessageType, part.EndOfMessage, Frame.Deserialize(buffer.AsMemory(0, part.Count))!.UniId));
        }
        Assert.Equal(WebSocketMessageType.Close, (await far.ReceiveAsync(buffer, default)).MessageType);
        Assert.Equal((WebSocketCloseStatus.NormalClosure, "socketclose"), (far.CloseStatus, far.CloseStatusDescription));
        await far.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, default);
        await ending;
        Assert.Empty(read);
    }

    [Fact]
    public async Task Who_asks_without_end_is_heard_only_as_far_as_he_listens()
    {
        const int Questions = 400;
        var (near, far) = await Join();
        var channel = new WebSocketChannel(near, new());
        var answer = new PromptResponse { Content = Convert.ToHexString(System.Security.Cryptography.RandomNumberGenerator.GetBytes(50_000)) };
        int heard = 0;
        _ = channel.StartAsync(_ =>
        {
            heard++;
            channel.Write(answer);
        });
        for (int i = 0; i < Questions; i++)
            await far.SendAsync(Frame.Serialize(new EventSceneRequest()), WebSocketMessageType.Binary, endOfMessage: true, default);
        Assert.False(SpinWait.SpinUntil(() => heard == Questions, TimeSpan.FromSeconds(1)));

        var buffer = new byte[200_000];
        for (int read = 0; read < Questions;) read += (await far.ReceiveAsync(buffer, default)).EndOfMessage ? 1 : 0;
        Assert.Equal(Questions, heard);
    }

    [Theory]
    [InlineData(-300, 10, -345, 10)]
    [InlineData(300, 10, 345, 10)]
    [InlineData(20, 600, 20, 637)]
    [InlineData(345, -637, 345, -637)]
    [InlineData(0, 0, -345, 0)]
    public void The_ball_of_the_developers_rolls_to_the_nearest_edge(float x, float y, float restX, float restY) =>
        Assert.Equal(new(restX, restY), FloatingBall.FindEdge(new(x, y), new(345, 637)));

    private static async Task<(WebSocket Near, WebSocket Far)> Join()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var near = new TcpClient();
        await near.ConnectAsync((IPEndPoint)listener.LocalEndpoint);
        var far = await listener.AcceptTcpClientAsync();
        return (WebSocket.CreateFromStream(near.GetStream(), new()), WebSocket.CreateFromStream(far.GetStream(), new() { IsServer = true }));
    }

    private static EventData Describe(int id) => new()
    {
        ID = id, EventCode = 77001, ArgID = 1001, StartTime = new DateTime(2025, 3, 1, 12, 0, 0).Ticks, Duration = 4294968736, ComingSoon = 60, RewardEnd = 120,
        LimitEnter = 720,
    };
}
