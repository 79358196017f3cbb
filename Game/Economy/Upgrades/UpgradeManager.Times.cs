namespace Game;

// How long services and waits take.
public sealed partial class UpgradeManager
{
    private const float Shortest = 0.1f, Unknown = 30;

    /// <summary>Seconds one service of the unit takes, now or at the next level. The panel shows it without the help of ads.</summary>
    public float GetUnitTime(int unitId, bool isNext, bool isUpgradeUI)
    {
        if (!UnitDic.TryGetValue(unitId, out var unit)) return Unknown;
        return MathF.Max(Shorten(unit, isNext ? unit.NextEffect : unit.CurEffect, isUpgradeUI), Shortest);
    }

    /// <summary>How long the unit takes at any level.</summary>
    public float GetUnitTimeTarget(int unitId, int level, bool isUpgradeUI)
    {
        if (!UnitDic.TryGetValue(unitId, out var unit)) return Unknown;
        var rows = unit.upgradeChargeData.ChargeDataDic;
        return ToThousandths(Shorten(unit, rows[Math.Clamp(level, 0, rows.Count - 1)].ValueFloat, isUpgradeUI));
    }

    /// <summary>Seconds of a wait that directors of one kind shorten.</summary>
    public float GetUnitTime(DirectorEffectType type, int buildingId, float baseTime) =>
        ToThousandths(Left(DirectorManager.Instance.GetDirectorEffect(type)) * baseTime / AdsBuildRatio((BuildingType)buildingId));

    /// <summary>How much faster an ad makes a unit of that type.</summary>
    public static float AdsRatio(UnitType unitType) =>
        unitType == UnitType.ReceptionTime && AdsCtrl.Instance.IsADSNunTime ? 1 + G.dc.gsd.Adsratiomsg.ReceptionEfficiency : 1;

    /// <summary>How much faster an ad makes a building.</summary>
    public static float AdsBuildRatio(BuildingType buildType) =>
        buildType == BuildingType.Canteen && AdsCtrl.Instance.IsADSHunger ? 1 + G.dc.gsd.Adsratiomsg.CanteenEfficiency : 1;

    private static float Shorten(UnitStagingData unit, float seconds, bool isUpgradeUI) =>
        seconds * Left(DirectorManager.Instance.GetDirectorEffect(unit.UnitId)) / (isUpgradeUI ? 1 : AdsRatio((UnitType)unit.UnitTypeId));

    private static float Left(float saved) => MathF.Max(1 - saved, 0);
    private static float ToThousandths(float seconds) => seconds < Shortest ? Shortest : MathF.Floor(seconds * 1000) / 1000;
}
