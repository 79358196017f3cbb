namespace Game;

// What the arsenal earns.
public sealed partial class GameManager
{
    private const float SoldiersPerFamily = 0.5f, ToTheRack = 10;

    public Currency ArsenalIncome() => ArsenalSwordIncome() + ArsenalShieldIncome() + ArsenalHelmetIncome() + ArsenalArmourIncome()
        + Weapon(UnitType.ArsenalWeapon5Income, BuildUnitId.ArsenalWeapon5Time) + Weapon(UnitType.ArsenalWeapon6Income, BuildUnitId.ArsenalWeapon6Time);

    public Currency ArsenalSwordIncome() => Weapon(UnitType.ArsenalWeapon1Income, BuildUnitId.ArsenalWeapon1Time);
    public Currency ArsenalShieldIncome() => Weapon(UnitType.ArsenalWeapon2Income, BuildUnitId.ArsenalWeapon2Time);
    public Currency ArsenalHelmetIncome() => Weapon(UnitType.ArsenalWeapon3Income, BuildUnitId.ArsenalWeapon3Time);
    public Currency ArsenalArmourIncome() => Weapon(UnitType.ArsenalWeapon4Income, BuildUnitId.ArsenalWeapon4Time);

    // Every soldier buys one, and the better smith sells first.
    private Currency Weapon(UnitType maker, int time) => Estimate(BuildingType.Arsenal,
        Fill(Pays(maker).OrderDescending(), PerMinute(time, ToTheRack), SoldiersPerFamily * Income_CivilianNumber()), StarRelationData.ArsenalRatio);
}
