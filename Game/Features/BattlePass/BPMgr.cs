namespace Game;

/// <summary>The battle pass. It has not begun.</summary>
public sealed class BPMgr : SingleInstance<BPMgr>
{
    public void OpenBattlePass() { }
}
