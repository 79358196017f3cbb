namespace Game;

/// <summary>Saves diamonds while the player builds. Nothing goes in, so it is always empty.</summary>
public sealed class PiggyBankCtr : SingleInstanceOfUIManager<PiggyBankCtr>
{
    public int CurRewardValue() => 0;
    public void PiggyBankActivityValueUpdate() { }

    public void UpgradeBuild(Currency currency) { }
    public void BuildMakeAccelerate(int count) { }
    public void EvolveUnit(int count) { }
    public void UpgradeDirector(int count) { }
}
