namespace Game;

/// <summary>The player has got what he bought.</summary>
public readonly record struct ProductBought(ProductBase Product);

/// <summary>The player wants something that the store sells. Whether he pays for it is still open.</summary>
public readonly record struct StoreAsked(ProductBase Product);

/// <summary>So many diamonds have been paid in the shop.</summary>
public readonly record struct DiamondsPaid(int Diamonds);
