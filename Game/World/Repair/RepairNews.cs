namespace Game;

/// <summary>The player has had something repaired, for that many times its reward.</summary>
public readonly record struct ThingRepaired(int Repair, int Multiple);
