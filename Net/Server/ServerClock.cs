using Engine;

namespace Net;

/// <summary>
/// The time on the server. From its start on it goes on with the seconds that really pass, also while the machine sleeps, so nobody gains anything by setting
/// the machine's clock.
/// </summary>
internal sealed class ServerClock
{
    private readonly DateTime start = DateTime.UtcNow;
    private readonly double begun = Uptime.Seconds;

    /// <summary>How far it has been put forward, to see what comes later.</summary>
    public TimeSpan Ahead { get; set; }

    public DateTime Now => start.AddSeconds(Uptime.Seconds - begun) + Ahead;
}
