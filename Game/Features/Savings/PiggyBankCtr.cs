namespace Game;

/// <summary>Saves diamonds while the player builds. Nothing goes in, so it is always empty.</summary>
public sealed class PiggyBankCtr : SingleInstanceOfUIManager<PiggyBankCtr>
{
    public int CurRewardValue() => 0;
    public void PiggyBankActivityValueUpdate() { }
}
