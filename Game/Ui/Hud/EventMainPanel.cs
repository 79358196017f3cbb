namespace Game;

/// <summary>The HUD of the event worlds.</summary>
public sealed class EventMainPanel : MainUI;
