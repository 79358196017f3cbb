namespace Game;

/// <summary>A draw of the slot machine has been paid for. Its discs still turn.</summary>
/// <param name="Price">In tokens.</param>
/// <param name="Stake">How many draws it counts for.</param>
public sealed record LotteryDrawn(Currency Price, int Stake);

/// <summary>The prize of a draw is the player's.</summary>
public sealed record LotteryPaid;
