namespace Game;

// What a boost changes reaches every building at once.
public sealed partial class GameSceneManager
{
    public void OpenAdsDouble() => Recompute();
    public void OffAdsDouble() => Recompute();

    public void SetMoveSpeed(float value)
    {
        CharacterManager.Instance.SetWalkSpeedRatio(value);
        RecomputeTimes();
    }

    public void ResetMoveSpeed()
    {
        CharacterManager.Instance.ResetWalkSpeedRatio();
        RecomputeTimes();
    }

    public void SetHunger() => RecomputeTimes();
    public void ResetHunger() => RecomputeTimes();

    private static void RecomputeTimes()
    {
        BuildManager.Instance.UpdateAllBuildingTime();
        Recompute();
    }

    private static void Recompute()
    {
        UpgradeManager.Instance.UpgardAfterDo(true);
        GameManager.Instance.IncomeCallback.Send();
    }
}
