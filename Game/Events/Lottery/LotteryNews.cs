namespace Game;

/// <summary>A draw of the slot machine has been paid for. Its discs still turn.</summary>
/// <param name="Price">In tokens.</param>
/// <param name="Stake">How many draws it counts for.</param>
/// <param name="Number">How many there have been, with this one.</param>
/// <param name="Ticket">Which prize it will bring.</param>
public sealed record LotteryDrawn(Currency Price, int Stake, int Number, int Ticket);

/// <summary>The prize of a draw is the player's.</summary>
public sealed record LotteryPaid;
