namespace Game;

// What happens at a merge board. Each tells of which event it is, and how often it has happened there.

/// <summary>More has come into the larder.</summary>
public sealed record MergeStocked(string Event, int Times, int Day);

/// <summary>The player has bought more for the larder.</summary>
public sealed record MergeSuppliesBought(string Event, int Times);

/// <summary>A guest has got what he was waiting for.</summary>
public sealed record MergeDelivered(string Event, int Times, int Day);

/// <summary>The player has taken a reward for what has been delivered. One that comes only once is not counted: 0.</summary>
public sealed record MergeRewarded(string Event, int Reward, int Times);
