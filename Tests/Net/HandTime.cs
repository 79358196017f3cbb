namespace Tests;

/// <summary>Time that passes when a test says so.</summary>
internal sealed class HandTime : TimeProvider
{
    private readonly Lock writing = new();
    private readonly List<Alarm> alarms = [];
    private long now;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => Interlocked.Read(ref now);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var alarm = new Alarm(this, () => callback(state));
        alarm.Change(dueTime, period);
        lock (writing) alarms.Add(alarm);
        return alarm;
    }

    /// <summary>Whether somebody waits for a moment that is farther off than this.</summary>
    public bool HasAlarmBeyond(TimeSpan span)
    {
        lock (writing) return alarms.Exists(alarm => alarm.Due != long.MaxValue && alarm.Due > GetTimestamp() + span.Ticks);
    }

    public void Pass(double seconds)
    {
        Interlocked.Add(ref now, TimeSpan.FromSeconds(seconds).Ticks);
        Alarm[] due;
        lock (writing) due = [.. alarms.Where(alarm => alarm.Due <= now)];
        foreach (var alarm in due) alarm.Ring();
    }

    /// <summary>Nobody here needs one that rings again and again.</summary>
    private sealed class Alarm(HandTime time, Action ring) : ITimer
    {
        public long Due { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            Due = dueTime == Timeout.InfiniteTimeSpan ? long.MaxValue : time.GetTimestamp() + dueTime.Ticks;
            return true;
        }

        public void Ring()
        {
            Due = long.MaxValue;
            ring();
        }

        public void Dispose()
        {
            lock (time.writing) time.alarms.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
