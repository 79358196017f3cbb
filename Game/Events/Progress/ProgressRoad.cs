namespace Game;

/// <summary>What the progress track of an event shows.</summary>
public sealed record ProgressRoad(Func<Phrase> Title)
{
    public required Func<int> Points { get; init; }
    public required ProgressStop[] Stops { get; init; }

    /// <summary>What counts, and how much.</summary>
    public required (Picture Picture, Func<Phrase> Words)[] Sources { get; init; }

    /// <summary>How many stops lie behind the player, with the part of the way to the next.</summary>
    public float Height
    {
        get
        {
            int points = Points(), before = 0;
            for (int i = 0; i < Stops.Length; i++)
            {
                if (points < Stops[i].Need) return i + (points - before) / (float)(Stops[i].Need - before);
                before = Stops[i].Need;
            }
            return Stops.Length;
        }
    }
}

/// <summary>What waits on a cloud.</summary>
public sealed record ProgressStop(int Need, ResData[] Rewards, Func<bool> IsTaken, Action Take);
