namespace Game;

/// <summary>A skill of an event has gained a level.</summary>
public sealed record SkillRaised(int Skill, int Level);

/// <summary>A warehouse of an event has gained a level; with the first one it opens.</summary>
public sealed record WarehouseRaised(int Warehouse, int Level);

/// <summary>The player has said whether a warehouse of an event is to sell what it holds.</summary>
public sealed record SaleSwitched(int Warehouse);

/// <summary>The player has more carts in an event.</summary>
public sealed record CartsRaised(int Level);

/// <summary>A director of an event has gained a level.</summary>
public sealed record EventDirectorRaised(int Director, int Level);

/// <summary>The player has come to a stop of an event's track, counted from 1.</summary>
public sealed record TrackStopReached(int Stop);

/// <summary>A race of an event is over for the player.</summary>
public sealed record RaceFinished(int Place, int Points);

/// <summary>The player has been shown the way into an event.</summary>
public sealed record EventShown(EventSceneStatus Status);
