namespace Game;

/// <summary>How the placeholder for a network behaves. Everything that can go wrong with a real one can be played here. Times are in seconds.</summary>
[Table("GameData/placeholder_films")]
public sealed record PlaceholderRules
{
    /// <summary>Until it can be asked for anything; below 0 it never can.</summary>
    public float startsAfter = 0.2f;

    /// <summary>The places for films that pay.</summary>
    public string[] places = ["placeholder"];

    /// <summary>How long it takes to load something, at least and at most.</summary>
    public float loadsAtLeast = 0.5f, loadsAtMost = 2;

    /// <summary>How long a film lasts, and when one without a reward can be left.</summary>
    public float filmSeconds = 5, canLeaveAfter = 3;

    /// <summary>How long after the end of the film its reward is reported.</summary>
    public float rewardsAfter;

    /// <summary>So many times loading fails, or showing. Below 0 it always does.</summary>
    public int failedLoads, failedShows;

    /// <summary>What a film would pay, in US dollars.</summary>
    public double revenue = 0.01;
}
