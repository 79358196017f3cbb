namespace Game;

/// <summary>The HUD of the home worlds.</summary>
public sealed class MainPanel : MainUI;
