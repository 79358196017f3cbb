namespace Game;

/// <summary>The puzzle album. It has no pieces yet.</summary>
public sealed class PuzzleMgr : SingleInstance<PuzzleMgr>
{
    public void InitPanel() { }
    public void OpenPuzzleBag(ResourcesType type, int number, string Channel, int ThemeId = 0) { }
}
