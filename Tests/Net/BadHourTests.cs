using System.Diagnostics;
using System.Net.WebSockets;
using Game;
using Net;
using Server.Proto;

namespace Tests;

/// <summary>The sockets are real, and so is everything that the client does. Only its time passes as quickly as it can.</summary>
[Collection("Alone")]
public sealed class BadHourTests
{
    private const int Code = 77001, Hour = 3600, Longest = 61; // a minute, and the step in which it ends
    private const float Step = 0.25f;

    private static readonly TimeSpan LongestFrame = TimeSpan.FromMilliseconds(8);

    private readonly HandTime time = new();
    private readonly Random luck = new(5);
    private readonly List<TimeSpan> frames = [];
    private int place = int.MaxValue;

    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;

    [Fact]
    public void An_hour_with_a_bad_server_costs_no_frame_shows_no_wrong_place_and_leaves_nobody_alone_for_more_than_a_minute()
    {
        using var talk = new Talk(limits: new() { Clock = time, Connect = TimeSpan.FromHours(1) }); // a second here is too short for a socket
        talk.Stage.Saves.Set("current_event_scene_code", $"{Code}");
        Ranking.Init();
        G.dc.AddItem(EventMilestoneManager.ScoreItem(Worlds.Harvest), new(200_000_000));
        Recover(talk);
        for (int spell = 0; time.GetTimestamp() < Hour * TimeSpan.TicksPerSecond; spell++)
        {
            Suffer(talk, spell % 8);
            Recover(talk);
            Pass(talk, luck.Next(20));
        }

        Assert.InRange(place, 1, 3);
        Assert.InRange(frames.Count(frame => frame > LongestFrame), 0, frames.Count / 50);
        Assert.Empty(talk.Stage.Faults);
    }

    private void Suffer(Talk talk, int trouble)
    {
        var server = talk.Server;
        int scores = talk.Count<UploadScore>(), events = talk.Notes.Events.Count;
        bool hasNoLine = trouble is 1 or 4 or 5 or 7;
        if (hasNoLine) Ask();
        switch (trouble)
        {
            case 0: server.IsSilent = true; break;
            case 1: server.Cut(); break;
            case 2: server.Delay = () => Task.Delay(TimeSpan.FromSeconds(30), time); break;
            case 3: server.Times = 3; break;
            case 4: server.Stop(); break;
            case 5: server.Close(WebSocketCloseStatus.NormalClosure); break;
            case 6: SendRubbish(server); break;
            case 7: // nobody answers when the game wants to log in again
                server.IsSilent = true;
                server.Cut();
                break;
        }
        if (hasNoLine) Await(talk, () => !talk.Client.isLoginServer);
        else
        {
            Ask();
            Await(talk, () => talk.Count<UploadScore>() > scores && (trouble != 6 || talk.Notes.Events.Count > events));
        }
        Pass(talk, 10 + luck.Next(60));
        Ask();
        if (trouble == 4) server.Start();
        (server.IsSilent, server.Delay, server.Times) = (false, null, 1);
        Await(talk, () => !time.HasAlarmBeyond(TimeSpan.FromMinutes(30))); // a call that has just failed is over
    }

    private void SendRubbish(MoodyServer server)
    {
        var row = new RankingData { GuestId = UserInfoManager.Instance.UserID, Rank = 777, Score = "1" };
        var stranger = new RankingData { GuestId = "somebody", Rank = 777, Score = "1" };
        Message[] lies =
        [
            new RankingResponse { EventSceneCode = Code + 1, UserRank = row, GroupRanks = [row] },
            new RankingResponse { EventSceneCode = Code, UserRank = stranger, GroupRanks = [stranger] },
            new RankingResponse { EventSceneCode = Code, UniId = 1, UserRank = row, GroupRanks = [row] },
            new LoginResponse { UserInfo = new() }, new HearBeat { ServerTimeTick = -5 }, new EventSceneResponse { Data = [null!, new()] },
        ];
        foreach (var lie in lies)
        {
            var frame = Frame.Serialize(lie);
            server.Send(frame);
            server.Send(frame[..luck.Next(frame.Length)]);
            luck.NextBytes(frame);
            server.Send(frame);
        }
        server.Push(new() { StartTime = DateTime.UtcNow.Ticks }); // who has heard this has heard all of it
    }

    /// <summary>The server is well again. Within a minute the game has to find out, and to get the answer that it waits for.</summary>
    private void Recover(Talk talk)
    {
        for (int seconds = 0; !IsWell() && seconds < Longest; seconds++)
        {
            Pass(talk, 1);
            Wait(talk, IsWell, milliseconds: 3);
        }
        Assert.True(Wait(talk, IsWell, milliseconds: 30_000), "Nobody has called the server for a minute.");

        bool IsWell() => talk.Client.isLoginServer && !Ranking.isFetching;
    }

    private static void Await(Talk talk, Func<bool> condition) => Assert.True(Wait(talk, condition, milliseconds: 30_000), "It never comes to that.");

    /// <summary>Sockets need time of their own, in which none passes here.</summary>
    private static bool Wait(Talk talk, Func<bool> condition, int milliseconds)
    {
        for (long begun = Stopwatch.GetTimestamp(); !condition(); talk.Stage.Frame(0))
        {
            if (Stopwatch.GetElapsedTime(begun).TotalMilliseconds > milliseconds) return false;
            Thread.Sleep(1);
        }
        return true;
    }

    private static void Ask()
    {
        var earned = EventMilestoneManager.Instance.Way.Earned();
        G.dc.AddItem(EventMilestoneManager.ScoreItem(Worlds.Harvest), earned * 0.15f);
        Ranking.StartFetchLeaderboard();
    }

    private void Pass(Talk talk, float seconds)
    {
        for (float passed = 0; passed < seconds; passed += Step)
        {
            time.Pass(Step);
            long begun = Stopwatch.GetTimestamp();
            talk.Stage.Frame(Step);
            frames.Add(Stopwatch.GetElapsedTime(begun));
            if (!talk.Client.isLoginServer && passed % 1 == 0) Thread.Sleep(1);
            if (!Ranking.IsHasRankData()) continue;
            Assert.InRange(Ranking.GetCurrentRank(), 1, place); // who earns more never falls back, since all others have finished
            place = Ranking.GetCurrentRank();
        }
    }
}
