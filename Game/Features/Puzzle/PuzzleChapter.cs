namespace Game;

/// <summary>A chapter of an album. When all of its cards are in their place, its scene comes alive and it pays, once.</summary>
public sealed class PuzzleChapter(PuzzleChapterData row, AlbumChapter look, PuzzleCard[] cards)
{
    private readonly Saved<bool> isRewarded = new($"PuzzleChapter{row.Id}", false);

    public int Id => row.Id;
    public AlbumChapter Look => look;
    public IReadOnlyList<PuzzleCard> Cards => cards;
    public ResourcesData Reward => row.Reward;

    public int Lit => cards.Count(card => card.Status == PuzzleStatus.Lit);
    public bool IsComplete => Lit == cards.Length;
    public bool IsRewarded => isRewarded.Value;

    /// <summary>How much there is to do in it: cards that have been found, and the reward.</summary>
    public int Waiting => cards.Count(card => card.Status == PuzzleStatus.Found) + (IsComplete && !IsRewarded ? 1 : 0);

    internal bool TakeReward() => IsComplete && !IsRewarded && (isRewarded.Value = true);
}
