namespace Game;

/// <summary>Who works in a house, and who could.</summary>
/// <param name="Working">How many nuns have been sent there.</param>
/// <param name="Places">How many places it has, the locked ones among them.</param>
/// <param name="Locks">For each locked place the level its director has to reach. They are the last places.</param>
public sealed record Crew(Func<int> Working, Func<int> Places, Func<IReadOnlyList<int>> Locks)
{
    /// <summary>How many places it can ever have.</summary>
    public int Most { get; init; } = 6;

    /// <summary>At how many of them somebody has worked before. The others are marked as new.</summary>
    public Func<int> Known { get; init; } = static () => int.MaxValue;

    /// <summary>Nuns who have no work anywhere.</summary>
    public required Func<int> Free { get; init; }

    public required Action Send { get; init; }
    public required Action CallBack { get; init; }

    /// <summary>Whether the nun at that place has nothing to do at the moment.</summary>
    public Func<int, bool> IsIdle { get; init; } = static _ => false;

    /// <summary>Places where somebody can work.</summary>
    public int Open => Places() - Locks().Count;

    /// <summary>There is a place, and somebody for it.</summary>
    public bool CanGrow => Working() < Open && Free() > 0;
}
