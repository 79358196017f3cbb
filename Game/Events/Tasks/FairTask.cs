namespace Game;

/// <summary>A task of the fair: how far it is, what it brings, and where it is done.</summary>
/// <param name="Go">Leads there.</param>
public sealed record FairTask(Picture Icon, Func<Phrase> Name, Func<float> Share, Func<Phrase> Progress, ResData Reward, Func<RewardState> State)
{
    public required Action Take { get; init; }
    public required Action Go { get; init; }

    public bool IsDone => State() == RewardState.Ready;

    /// <summary>What a press on it does.</summary>
    public void Press() => (IsDone ? Take : Go)();
}
