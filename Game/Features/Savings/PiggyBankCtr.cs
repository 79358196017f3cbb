namespace Game;

/// <summary>Saves diamonds while the player builds. Nothing goes in yet.</summary>
public sealed class PiggyBankCtr : SingleInstanceOfUIManager<PiggyBankCtr>
{
    /// <summary>Tells what is in the bank.</summary>
    public Signal<int> piggyBankValueAction { get; } = new();

    public int CurRewardValue() => 0;
    public float GetCurActivityValueRatio() => 0;
    public void PiggyBankActivityValueUpdate() { }

    public void UpgradeBuild(Currency currency) { }
    public void BuildMakeAccelerate(int count) { }
    public void EvolveUnit(int count) { }
    public void UpgradeDirector(int count) { }
    public void ShowRewardAd(int count) { }
}
