namespace Game;

/// <summary>The player has chosen a customer.</summary>
public readonly record struct OrderAccepted(PO_OrderData Order);

/// <summary>He has changed his mind while the courier was already there.</summary>
public readonly record struct OrderCancelled(PO_OrderData Order);

/// <summary>The customer has paid, so many seconds of play after he was chosen.</summary>
public readonly record struct OrderPaid(PO_OrderData Order, int Seconds);
