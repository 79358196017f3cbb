namespace Game;

/// <summary>A skill of an event has gained a level.</summary>
public readonly record struct SkillRaised(int Skill, int Level);

/// <summary>A warehouse of an event has gained a level; with the first one it opens.</summary>
public readonly record struct WarehouseRaised(int Warehouse, int Level);

/// <summary>The player has said whether a warehouse of an event is to sell what it holds.</summary>
public readonly record struct SaleSwitched(int Warehouse);

/// <summary>The player has more carts in an event.</summary>
public readonly record struct CartsRaised(int Level);

/// <summary>A director of an event has gained a level.</summary>
public readonly record struct EventDirectorRaised(int Director, int Level);
