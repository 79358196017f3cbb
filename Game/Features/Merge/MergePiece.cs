namespace Game;

/// <summary>Something on a merge board: a chain, and how far it has grown there.</summary>
public sealed class MergePiece(CP_CompositeData chain, int level, float secondsLeft)
{
    public CP_CompositeData Chain => chain;
    public int Level => level;

    /// <summary>How long the thing still lies there. 0 for what stays.</summary>
    public float SecondsLeft { get; private set; } = secondsLeft;

    /// <summary>Whether the thing cannot grow any more.</summary>
    public bool IsTop => level == chain.IconNames.Length - 1;

    public bool CanBeTaken => IsTop || chain.EachLevelCanGetReward;

    public Picture Picture => field ??= FindPicture();

    /// <summary>By which the languages know what it is called. Gifts are called by what they bring.</summary>
    public string NameKey => $"Merge_{chain.IconNames[level]}";

    /// <summary>Whether the two of them become one.</summary>
    public bool Joins(MergePiece other) => other != this && !IsTop && (other.Chain, other.Level) == (chain, level);

    /// <summary>What it becomes with its like.</summary>
    public MergePiece Grow() => new(chain, level + 1, SecondsLeft);

    internal void Age(float seconds) => SecondsLeft = MathF.Max(SecondsLeft - seconds, 0);

    private Picture FindPicture()
    {
        var key = chain.IconNames[level] + (chain.IsWorldSprite ? $"_{Keys.HighestWorld.Value}" : "");
        if ((chain.IsNormalReward ? Icons.Find(key) : MergeItems.Find(key)?.Icon) is { } found) return found;
        Stage.Current.Log.Error($"There is no picture of {key}, level {level} of chain {chain.Id}.");
        return Icons.Unknown;
    }
}
