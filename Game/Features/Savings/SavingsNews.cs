namespace Game;

/// <summary>The player has taken a gift for growing.</summary>
public sealed record FundGiftTaken(FundRow Row, OneTimeGift Gift);
