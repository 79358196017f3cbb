using Engine;

namespace Net;

/// <summary>How long the client waits for what, and how often it tries. Tests have less time.</summary>
public sealed record Limits
{
    /// <summary>What all of it is measured by.</summary>
    public TimeProvider Clock { get; init; } = new Sleepless();

    public int Attempts { get; init; } = 5;

    /// <summary>The pause after the first failed attempt. Each further one is twice as long.</summary>
    public TimeSpan Retry { get; init; } = TimeSpan.FromSeconds(2);

    /// <summary>A line that has held for this long was a good one. After each that breaks sooner the next pause grows, up to half of this.</summary>
    public TimeSpan Steady { get; init; } = TimeSpan.FromMinutes(1);

    public TimeSpan Connect { get; init; } = TimeSpan.FromSeconds(8);
    public TimeSpan Answer { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>From one heartbeat to the next, and how often a client that rests looks whether it is to go on.</summary>
    public TimeSpan Heartbeat { get; init; } = TimeSpan.FromSeconds(10);
    public TimeSpan Rest { get; init; } = TimeSpan.FromSeconds(1);

    /// <summary>How often the socket itself asks whether the other side is still there, and how long it waits for the answer.</summary>
    public TimeSpan Ping { get; init; } = TimeSpan.FromSeconds(10);
    public TimeSpan Pong { get; init; } = TimeSpan.FromSeconds(15);

    /// <summary>Counts the time in which the machine sleeps, too.</summary>
    private sealed class Sleepless : TimeProvider
    {
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;
        public override long GetTimestamp() => (long)(Uptime.Seconds * TimeSpan.TicksPerSecond);
    }
}
