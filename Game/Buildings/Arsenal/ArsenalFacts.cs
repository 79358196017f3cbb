namespace Game;

/// <summary>What the rest of the game has to know of the arsenal.</summary>
public sealed class ArsenalFacts() : BuildingFacts(BuildUnitId.Arsenal, nameof(Icons.Arsenal))
{
    private const float SoldiersPerFamily = 0.5f, ToTheRack = 10;

    public override int[] Gates => [BuildUnitId.ArsenalWeapon1Income1, BuildUnitId.ArsenalWeapon1ShopCapacity];

    /// <summary>In the glowing world it is wider.</summary>
    public override Site Site => new(new(-45, 0, -14), 10, 8, Furniture.SwordInStone, () => new Arsenal(Theme.Now.Weapons))
    {
        Yards = [new(-7.6f, 7.6f, -7, 4.2f)],
    };

    public override Vector3? Damage => new(2, 0, -3.3f);
    public override (CharacterType, int)[] Tours => [(CharacterType.Soldier, 6)];

    public override int Crowd => G.dc.gd.baseData.OfflineArsenalWeight;

    /// <summary>No soldier comes through the snow.</summary>
    public override bool IsIn(Theme world) => !world.IsFreezing;

    public override (string, Currency)[] Sources =>
    [
        ("Swords", Weapon(UnitType.ArsenalWeapon1Income, BuildUnitId.ArsenalWeapon1Time)),
        ("Shields", Weapon(UnitType.ArsenalWeapon2Income, BuildUnitId.ArsenalWeapon2Time)),
        ("Helmets", Weapon(UnitType.ArsenalWeapon3Income, BuildUnitId.ArsenalWeapon3Time)),
        ("Armour", Weapon(UnitType.ArsenalWeapon4Income, BuildUnitId.ArsenalWeapon4Time)),
        ("Great swords", Weapon(UnitType.ArsenalWeapon5Income, BuildUnitId.ArsenalWeapon5Time)),
        ("Great shields", Weapon(UnitType.ArsenalWeapon6Income, BuildUnitId.ArsenalWeapon6Time)),
    ];

    // Every soldier buys one, and the better smith sells first.
    private static Currency Weapon(UnitType maker, int time) =>
        Fill(FromTheFinest(maker), PerMinute(time, ToTheRack), SoldiersPerFamily * ReceptionFacts.Families) * Ratios.ArsenalRatio;
}
