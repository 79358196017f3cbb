namespace Game;

/// <summary>Draws the cards of one quality for a chest: every line finds a director of its own, then what is left goes to those that were found.</summary>
internal sealed class CardDraw(DirectorQuality quality, int left)
{
    private readonly List<int> candidates = DirectorManager.Instance.GetGainNormalDirector(quality);
    private readonly List<(int Director, int Cap)> found = [];
    private readonly List<int> cards = [];

    /// <summary>Draws a director and gives a first card of him.</summary>
    public void Take(int cap)
    {
        if (candidates.Count > 0) Take(DirectorManager.Instance.GetRewardDirectorId(candidates), cap);
    }

    /// <summary>Gives a first card of that director. There is none when the chest has no more, or nobody could be drawn.</summary>
    public bool Take(int director, int cap)
    {
        if (left < 1 || candidates.Count == 0) return false;
        candidates.Remove(director);
        found.Add((director, cap));
        Add(director);
        return true;
    }

    /// <summary>All cards: each director gets as many as his line allows, and only then more.</summary>
    public List<int> TakeRest()
    {
        while (left > 0 && found.Exists(IsBelowCap)) DealOnce(IsBelowCap);
        while (left > 0 && found.Count > 0) DealOnce(_ => true);
        return cards;
    }

    // Chance passes over half of them.
    private void DealOnce(Predicate<(int Director, int Cap)> takesMore)
    {
        foreach (var one in found)
            if (left > 0 && takesMore(one) && Stage.Current.Random.NextSingle() > 0.5f) Add(one.Director);
    }

    private bool IsBelowCap((int Director, int Cap) one) => cards.Count(card => card == one.Director) < one.Cap;

    private void Add(int director)
    {
        cards.Add(director);
        left--;
    }
}
