namespace Game;

/// <summary>What those who work in an event do at an hour.</summary>
public enum WorkdayPhase
{
    Work,
    Sleep,

    /// <summary>People have got up, and have half an hour to come to work.</summary>
    Morning,
}

/// <summary>People go to work or to bed, or get up.</summary>
public sealed record WorkdayChanged(WorkdayPhase Phase);

/// <summary>The working day of an event world. Its table says when what begins ("07:00/Work"); what is last in the evening goes on after midnight.</summary>
public sealed class DayRoutine
{
    private const float MorningHours = 0.5f;

    private readonly (float Hour, WorkdayPhase Phase)[] beginnings;

    public DayRoutine(IEnumerable<string> table)
    {
        var entries = table.Select(entry => entry.Split('/'))
            .Select(parts => (Hour: HourOf(parts[0]) % 24, Phase: parts[1] == nameof(WorkdayPhase.Sleep) ? WorkdayPhase.Sleep : WorkdayPhase.Work))
            .OrderBy(entry => entry.Hour).ToArray();
        var mornings = entries.Where((_, i) => entries[(i + entries.Length - 1) % entries.Length].Phase == WorkdayPhase.Sleep)
            .Select(next => (Hour: (next.Hour + 24 - MorningHours) % 24, Phase: WorkdayPhase.Morning));
        beginnings = [.. entries.Concat(mornings).OrderBy(entry => entry.Hour)];
    }

    public WorkdayPhase At(float hour) => (Find(hour) is var index and >= 0 ? beginnings[index] : beginnings[^1]).Phase;

    /// <summary>When the phase of that hour began and when it ends. One that lasts over midnight ends after 24.</summary>
    public (float From, float To) Span(float hour)
    {
        int index = Find(hour);
        var next = beginnings[(index + 1) % beginnings.Length];
        var from = index >= 0 ? beginnings[index].Hour : beginnings[^1].Hour - 24;
        return (from, next.Hour > from ? next.Hour : next.Hour + 24);
    }

    /// <summary>When those who work in an event go to bed, and when they get up.</summary>
    public (float From, float To) Sleep
    {
        get
        {
            float bed = Array.Find(beginnings, entry => entry.Phase == WorkdayPhase.Sleep).Hour;
            return (bed, Span(bed).To % 24);
        }
    }

    /// <summary>"07:30" is 7.5.</summary>
    public static float HourOf(string clock)
    {
        var parts = clock.Split(':');
        return int.Parse(parts[0]) + int.Parse(parts[1]) / 60f;
    }

    private int Find(float hour)
    {
        int last = beginnings.Length - 1;
        while (last >= 0 && beginnings[last].Hour > hour) last--;
        return last;
    }
}
