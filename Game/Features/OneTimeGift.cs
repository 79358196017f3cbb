namespace Game;

/// <summary>Something that is given once and never again.</summary>
/// <param name="key">The saved key that remembers it.</param>
public class OneTimeGift(string key, ResData reward)
{
    private readonly Saved<bool> isTaken = new(key, false);

    public ResData Reward => reward;

    /// <summary>It is given for a film.</summary>
    public bool NeedsFilm { get; init; }

    public bool IsTaken => isTaken.Value;

    internal void Take() => isTaken.Value = true;
}
