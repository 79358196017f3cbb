namespace Game;

/// <summary>What an album pays for a number of cards, once.</summary>
public sealed class PuzzleTrophy(PuzzleThemeRewardData row)
{
    private readonly Saved<bool> isTaken = new($"PuzzleThemeReward{row.Id}", false);

    public int Id => row.Id;
    public int Number => row.Number;
    public ResourcesData Reward => row.Reward;
    public bool IsTaken => isTaken.Value;

    internal bool Take(int lit) => lit >= Number && !IsTaken && (isTaken.Value = true);
}
