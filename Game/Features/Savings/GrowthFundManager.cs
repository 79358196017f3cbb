namespace Game;

/// <summary>Rewards for growing. The fund is empty.</summary>
public sealed class GrowthFundManager : SingleInstance<GrowthFundManager>;
