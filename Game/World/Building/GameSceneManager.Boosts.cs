namespace Game;

// What a boost changes reaches every building at once.
public sealed partial class GameSceneManager
{
    public void OpenAdsDouble() => UpgradeManager.Instance.UpgardAfterDo();
    public void OffAdsDouble() => UpgradeManager.Instance.UpgardAfterDo();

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
        UpgradeManager.Instance.UpgardAfterDo();
    }
}
