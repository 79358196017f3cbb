namespace Game;

/// <summary>The two merge events of the year. Neither is on.</summary>
public sealed class CompositePairingMgr : SingleInstance<CompositePairingMgr>
{
    public void UnlockOktoberfest() { }
    public void UnlockChristmas() { }
}
