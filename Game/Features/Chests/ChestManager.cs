namespace Game;

/// <summary>Opens chests. There is nothing in them yet.</summary>
public sealed partial class ChestManager : SingleInstance<ChestManager>;
