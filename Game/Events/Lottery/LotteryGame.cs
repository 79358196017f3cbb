namespace Game;

/// <summary>What the slot machine of an event shows, and what the player can do there.</summary>
public sealed record LotteryGame(Func<Phrase> Title)
{
    /// <summary>On every disc, all the way round.</summary>
    public required Picture[] Symbols { get; init; }

    public required LotteryPrize[] Prizes { get; init; }

    /// <summary>What pays a draw, and what can take its place.</summary>
    public required Func<Currency> Coins { get; init; }

    public required Func<Currency> Jokers { get; init; }

    public required Func<Currency> Cost { get; init; }

    /// <summary>By how many hundredths a draw is cheaper than usual.</summary>
    public int Discount { get; init; }

    /// <summary>How many draws at once can be chosen, and which of these numbers is.</summary>
    public required int[] Stakes { get; init; }

    public required Func<int> Stake { get; init; }

    /// <summary>Told which of the stakes has been chosen.</summary>
    public required Action<int> Choose { get; init; }

    /// <summary>On the button that draws.</summary>
    public required Func<Phrase> DrawWords { get; init; }

    public required Action Draw { get; init; }
    public required Action ShowPrizes { get; init; }
}

/// <summary>Three symbols and what they bring.</summary>
/// <param name="Pattern">Where any symbol will do there is none.</param>
public sealed record LotteryPrize(Picture?[] Pattern, ResData Reward, Func<Phrase> Chance);
