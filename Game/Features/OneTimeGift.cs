namespace Game;

/// <summary>Something that is given once and never again.</summary>
/// <param name="key">The saved key that remembers it.</param>
public class OneTimeGift(string key, ResData reward)
{
    private readonly Saved<bool> isTaken = new(key, false);

    public ResData Reward => reward;

    /// <summary>What the film is called that it is given for. Most are given without one.</summary>
    public string? Film { get; init; }

    public bool NeedsFilm => Film is not null;

    /// <summary>Whether the gift wears the mark of a film, also where none has to be seen.</summary>
    public bool IsMarked { get => field || NeedsFilm; init; }

    public bool IsTaken => isTaken.Value;

    internal void Take() => isTaken.Value = true;
}
