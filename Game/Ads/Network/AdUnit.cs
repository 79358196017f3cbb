namespace Game;

/// <summary>The kinds of advertisement, by the names that reports use.</summary>
public enum AdFormat
{
    /// <summary>A film that pays who watches it to the end.</summary>
    REWARDED,

    /// <summary>A film between two things that the player does.</summary>
    INTER,

    /// <summary>A film while the game opens.</summary>
    APPOPEN,

    /// <summary>A strip along the lower edge.</summary>
    BANNER,
}

/// <summary>A place for one advertisement, as the network knows it.</summary>
public readonly record struct AdUnit(string Id, AdFormat Format);
