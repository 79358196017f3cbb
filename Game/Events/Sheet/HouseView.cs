namespace Game;

/// <summary>A house of the fair as its sheet shows it.</summary>
public sealed record HouseView(Func<Phrase> Name, Func<int> Level, Recipe Recipe, Crew Crew, EventDirector Leader, params LevelOffer[] Units)
{
    /// <summary>How far it is to the next level, and what is still missing.</summary>
    public required (Func<float> Share, Func<Phrase> Words) Progress { get; init; }

    /// <summary>The next level, once nothing is missing. It says how long the works will take.</summary>
    public required LevelOffer Growth { get; init; }
    public required Works Works { get; init; }

    /// <summary>How far the first unit is from its next reward, and what that is.</summary>
    public required (Func<float> Share, Func<Phrase> Words, Func<Phrase> Reward) Goal { get; init; }

    /// <summary>More is made than the carts take away.</summary>
    public Func<bool> IsBarnFull { get; init; } = static () => false;
    public Action GoToBarn { get; init; } = static () => { };
}
