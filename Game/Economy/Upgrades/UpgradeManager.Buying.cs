namespace Game;

// What the player buys. Price and level change in one call, so that they are saved together or not at all.
public sealed partial class UpgradeManager
{
    /// <summary>Buys what the unit offers now: itself, its next level, or the evolution that comes first.</summary>
    public void Buy(UnitStagingData unit)
    {
        if (unit.GetNowCost() is not { } price || !Wallet.Pay(price, NameStep(unit))) return;
        if (unit.IsUnlock) boughtUnits.Add(unit.UnitId);
        TakeStep(unit);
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
    public static bool CanBuyLevel(BuildingStagingData building) => IsReadyForLevel(building) && building.CanPayLevel();

    /// <summary>Whether all that a building's next level still waits for is its price.</summary>
    public static bool IsReadyForLevel(BuildingStagingData building) =>
        building is { IsUnlock: true, IsFullyGrown: false, NowProgress: 1 } && building.HasStarsForLevel();

    // What reports call it.
    private static string NameStep(UnitStagingData unit) => unit.uIButtonStatusType switch
    {
        UIButtonStatusType.Evolve => "UpgradeEvolve",
        UIButtonStatusType.Lock => unit.IsGold ? "UnlockDecorationUnit" : "UnlockUnit",
        _ => unit.IsGold ? "UpgradeDecorationUnit" : "UpgradeUnit",
    };

    /// <summary>Goes on with a unit by one step, which has been paid for in some way.</summary>
    private void TakeStep(UnitStagingData unit)
    {
        switch (unit.uIButtonStatusType)
        {
            case UIButtonStatusType.Normal: unit.Upgrade(); break;
            case UIButtonStatusType.Evolve: Evolve(unit); break;
            case UIButtonStatusType.Lock:
                unit.Upgrade();
                InitUnitEvolve(unit);
                break;
        }
    }

    private void Evolve(UnitStagingData unit)
    {
        unit.Evolve();
        if (!unit.IsChangeMode) return;
        InitUnitEvolve(unit);
        if (unit.UnitId == SelectUnitId && BuildManager.Instance.GetBuild(unit.UnitId)?.ShowsEvolution(unit.UnitId) == true)
            GameManager.Instance.ShowFromAbove(unit.UnitId, CameraPosType.Evovle, UIManager.Get<UpgradePanel>());
    }
}
