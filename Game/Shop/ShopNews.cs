namespace Game;

/// <summary>The player has got what he bought.</summary>
public sealed record ProductBought(ProductBase Product);

/// <summary>The player has pressed the price of something. Whether he can have it is still open.</summary>
public sealed record ProductWanted(ProductBase Product);

/// <summary>The player wants something that the store sells. Whether he pays for it is still open.</summary>
public sealed record StoreAsked(ProductBase Product);

/// <summary>The store has taken the player's money for a product, or has refused it.</summary>
public sealed record StoreAnswered(string Product, bool IsPaid);

/// <summary>The player has taken what the monthly card pays on one of its days.</summary>
public sealed record MonthlyCardPaid(int Day);

/// <summary>So many diamonds have been paid in the shop.</summary>
public sealed record DiamondsPaid(int Diamonds);
