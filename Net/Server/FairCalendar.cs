namespace Net;

/// <summary>When there is a fair. The first one is announced when the player is far enough for it; from then on they come again and again.</summary>
internal sealed class FairCalendar(Book book, ServerClock clock, FairPace pace)
{
    private const int World = 1001;

    // A fair is numbered by the minute in which it starts, so no number ever comes twice, not even if the book is lost. Smaller ones are the game's own.
    private const int FirstNumber = 10000;
    private static readonly DateTime Epoch = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Begins the calendar and returns the first fair, or null if it has begun already. A first fair that is farther off than it would be now was planned by
    /// another clock or at another pace, and is planned anew.
    /// </summary>
    public EventData? Open()
    {
        if (book.FirstFair <= clock.Now + pace.ComingSoon) return null;
        var start = clock.Now + pace.ComingSoon;
        book.FirstFair = start;
        return Describe(start);
    }

    /// <summary>The fair that is on or has rewards to give, and the next one.</summary>
    public EventData[] Read()
    {
        if (book.FirstFair is not { } first) return [];
        var now = clock.Now;
        long passed = (long)Math.Floor((now - first) / pace.Every);
        return
        [
            .. from number in (long[])[passed, passed + 1]
            let start = first + pace.Every * number
            where number >= 0 && start + pace.Duration + pace.RewardEnd > now
            select Describe(start),
        ];
    }

    /// <summary>How much of a fair is over, from 0 to 1.</summary>
    public double GetProgress(long code) => Math.Clamp((clock.Now - Epoch.AddMinutes(code - FirstNumber)) / pace.Duration, 0, 1);

    private EventData Describe(DateTime start)
    {
        int number = FirstNumber + (int)(start - Epoch).TotalMinutes;
        return new()
        {
            ID = number,
            EventCode = number,
            ArgID = World,
            StartTime = start.Ticks,
            ComingSoon = (long)(start == book.FirstFair ? pace.ComingSoon : pace.Every - pace.Duration - pace.RewardEnd).TotalMinutes,
            Duration = (long)pace.Duration.TotalMinutes,
            RewardEnd = (long)pace.RewardEnd.TotalMinutes,
            LimitEnter = (long)pace.Duration.TotalMinutes,
        };
    }
}
