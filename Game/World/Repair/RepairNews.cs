namespace Game;

/// <summary>The player has had something repaired, for that many times its reward.</summary>
public sealed record ThingRepaired(int Repair, int Multiple);
