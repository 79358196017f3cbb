using System.Collections.Concurrent;
using System.Diagnostics;
using Engine;
using Game;
using Net;

namespace Tests;

/// <summary>A game and a server on this machine that speak to each other. Both have real sockets and little patience.</summary>
internal sealed class Talk : IDisposable
{
    private static readonly TimeSpan Longest = TimeSpan.FromSeconds(20); // on a machine that is busy

    public Talk(string? file = null, Limits? limits = null, Saves? saves = null, Action<MoodyServer>? prepare = null)
    {
        Server = new MoodyServer(file);
        Address = Server.Start();
        prepare?.Invoke(Server);
        Stage = new Stage(new Clock { Wall = () => DateTime.UtcNow }, saves);
        Client = Stage.Root.Add(new ClientManager
        {
            serverType = ServerType.Dev,
            Address = Task.FromResult(Address),
            Limits = limits ?? new()
            {
                Retry = TimeSpan.FromMilliseconds(10), Answer = TimeSpan.FromMilliseconds(200), Heartbeat = TimeSpan.FromMilliseconds(50),
                Rest = TimeSpan.FromMilliseconds(20),
            },
            Calendar = Notes,
            Leaderboard = Notes,
        });
    }

    public MoodyServer Server { get; }
    public Uri Address { get; }
    public Stage Stage { get; }
    public ClientManager Client { get; }

    /// <summary>What the server has heard.</summary>
    public ConcurrentQueue<Message> Heard => Server.Heard;

    /// <summary>What the game has been told.</summary>
    public Notebook Notes { get; } = new();

    public void Dispose()
    {
        Stage.Device.Quit();
        Server.Dispose();
    }

    /// <summary>Lets frames pass until something has come to be.</summary>
    public void Await(Func<bool> condition)
    {
        for (long begun = Stopwatch.GetTimestamp(); !condition(); Thread.Sleep(1))
        {
            Assert.True(Stopwatch.GetElapsedTime(begun) < Longest, $"It never comes to that:\n{string.Join('\n', Stage.Log.Lines)}");
            Stage.Frame(1 / 60f);
        }
    }

    public int Count<T>() => Heard.OfType<T>().Count();

    public sealed class Notebook : IEventCalendar, ILeaderboard
    {
        public ConcurrentQueue<string> Events { get; } = new();
        public (PlayerRankMsg Player, List<PlayerRankMsg> Group)? Ranking { get; private set; }
        public int Thread { get; private set; }

        public void SetEventSceneData(long code, int id, int worldId, DateTime startTime, int comingSoon, int duration, int rewardEnd, int limitEnter)
        {
            Events.Enqueue($"{code} {id} {worldId} {startTime.ToUniversalTime():yyyy-MM-dd HH:mm} {comingSoon} {duration} {rewardEnd} {limitEnter}");
            Thread = Environment.CurrentManagedThreadId;
        }

        public void UpdateLeaderboard(long eventSceneCode, PlayerRankMsg player, List<PlayerRankMsg> group) => Ranking = (player, group);
    }
}
