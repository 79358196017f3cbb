namespace Game;

/// <summary>The player has got what he bought.</summary>
public sealed record ProductBought(ProductBase Product);

/// <summary>The player wants something that the store sells. Whether he pays for it is still open.</summary>
public sealed record StoreAsked(ProductBase Product);

/// <summary>So many diamonds have been paid in the shop.</summary>
public sealed record DiamondsPaid(int Diamonds);
