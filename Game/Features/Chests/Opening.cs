namespace Game;

/// <summary>What becomes of something that holds a surprise.</summary>
public enum Opening
{
    Closed,

    /// <summary>Somebody inside cannot wait.</summary>
    Shaking,
    Bursting,
    Open,
}
