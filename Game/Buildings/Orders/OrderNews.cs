namespace Game;

/// <summary>The player has chosen a customer.</summary>
public sealed record OrderAccepted(PO_OrderData Order);

/// <summary>A customer has changed his mind while the courier was already there.</summary>
public sealed record OrderCancelled(PO_OrderData Order);

/// <summary>The customer has paid, so many seconds of play after he was chosen.</summary>
public sealed record OrderPaid(PO_OrderData Order, int Seconds);
