namespace Game;

// What the player buys. Price and level change in one call, so that they are saved together or not at all.
public sealed partial class UpgradeManager
{
    /// <summary>Buys the unit's next level.</summary>
    public void UpgradeUnit(int id)
    {
        var unit = UnitDic[id];
        if (unit.uIButtonStatusType != UIButtonStatusType.Normal || !Wallet.Pay(unit.UpgradeCost, unit.IsGold ? "UpgradeDecorationUnit" : "UpgradeUnit")) return;
        boughtUnits.Add(id);
        DoUpgradeUnit(unit);
    }

    /// <summary>Buys the evolution that is due.</summary>
    public void EvolveUnit(int id)
    {
        var unit = UnitDic[id];
        if (unit.uIButtonStatusType != UIButtonStatusType.Evolve || !Wallet.Pay(unit.EvolveCost, "UpgradeEvolve")) return;
        boughtUnits.Add(id);
        DoEvolveUnit(unit);
    }

    /// <summary>Opens a unit, for its price or free.</summary>
    public void UnlockUnit(int id, bool IsFree)
    {
        var unit = UnitDic[id];
        if (unit.IsUnlock || (!IsFree && !Wallet.Pay(unit.UnlockCost, unit.IsGold ? "UnlockDecorationUnit" : "UnlockUnit"))) return;
        unit.Upgrade();
        InitUnitEvolve(unit);
        Tell(new UnitUnlocked(id));
    }

    /// <summary>Buys the building's next level while the camera looks at it.</summary>
    public void UpgradeBuilding(int buildingId)
    {
        if (BuildingDic.GetValueOrDefault(buildingId) is not { } building || isBuildDoingUpgrade || !CanBuyLevel(building)) return;
        if (GM.oneKeyUpgrade)
        {
            building.UpgradeBuilding();
            return;
        }
        isBuildDoingUpgrade = true;
        GameManager.Instance.ShowFromAbove(buildingId, CameraPosType.LevelUp, UIManager.Get<UpgradePanel>(), () => BuyLevel(building));
    }

    // Seven tenths of a second have passed since the press, so everything is asked again.
    private void BuyLevel(BuildingStagingData building)
    {
        var price = building.UpgradeCost;
        try
        {
            if (!CanBuyLevel(building) || !Wallet.Pay(price, "UpgradeBuilding")) return;
            building.UpgradeBuilding();
            Tell(new BuildingEnlarged(building.BuildingId, building.curLevel, price.GetResourcesCurrency()));
        }
        finally
        {
            isBuildDoingUpgrade = false; // until now the camera stays with the building
        }
    }

    /// <summary>Whether a building can have its next level right now.</summary>
    public static bool CanBuyLevel(BuildingStagingData building) =>
        building is { IsUnlock: true, IsFullyGrown: false, NowProgress: 1 } && building.CanPayLevel() && building.HasStarsForLevel();

    private void DoUpgradeUnit(UnitStagingData unit)
    {
        unit.Upgrade();
        if (!GM.oneKeyUpgrade) Tell(new UnitRaised(unit.UnitId, unit.curlevel));
    }

    private void DoEvolveUnit(UnitStagingData unit)
    {
        unit.Evolve();
        Tell(new UnitEvolved(unit.UnitId));
        if (!unit.IsChangeMode) return;
        InitUnitEvolve(unit);
        if (unit.UnitId == SelectUnitId && BuildManager.Instance.GetBuild(unit.UnitId)?.ShowsEvolution(unit.UnitId) == true)
            GameManager.Instance.ShowFromAbove(unit.UnitId, CameraPosType.Evovle, UIManager.Get<UpgradePanel>());
    }
}
