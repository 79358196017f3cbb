namespace Game;

/// <summary>The puzzle album. It has no pieces yet.</summary>
public sealed partial class PuzzleMgr : SingleInstance<PuzzleMgr>
{
    public void InitPanel() { }
}
