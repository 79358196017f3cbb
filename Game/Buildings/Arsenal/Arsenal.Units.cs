namespace Game;

// What can be bought in the arsenal: where it works and what one sees of it, its number and its icon.

public sealed partial class Arsenal
{
    private const int UnitsOfWeapon = 300, Work = 100, Shelf = 200, FirstWeapons = 4;

    private BuildUnit[] ForSale =>
    [
        .. Enumerable.Range(0, weapons).SelectMany(ForWeapon),
        new(BuildUnitId.ArsenalDecoration)
        {
            At = new(0.8f - Width / 2, 0, -5.2f), evolveModels = Steps(Furniture.WarBanners, banners => new Scenery(banners)),
            Camera = new(1, orthoSize: 9, Offset: new(2, 0, -2)),
        },
    ];

    /// <summary>The unit of the first smith who makes that weapon.</summary>
    internal static int SmithOf(int weapon) => weapon < FirstWeapons
        ? BuildUnitId.ArsenalWeapon1Income1 + UnitsOfWeapon * weapon
        : BuildUnitId.ArsenalWeapon5Income1 + UnitsOfWeapon * (weapon - FirstWeapons);

    /// <summary>Two smiths, how quick they are, and the shelf.</summary>
    private IEnumerable<BuildUnit> ForWeapon(int weapon)
    {
        int smith = SmithOf(weapon);
        var shelf = shelves[weapon];
        var first = new BuildUnit(smith) { Places = Station(smith, weapon, 0), Covered = Covered(weapon), Opened = OpenForge };
        yield return first;
        yield return new(smith + 1) { Places = Station(smith + 1, weapon, 1), Opened = OpenForge, Host = first };
        yield return new(smith + Work);
        yield return new(smith + Shelf) { Places = shelf.Slots, Opened = shelf.Open, Children = [shelf] };
    }
}

public static partial class BuildUnitId
{
    public const int
        ArsenalWeapon1Income1 = 210101, ArsenalWeapon1Income2 = 210102, ArsenalWeapon1Time = 210201, ArsenalWeapon1ShopCapacity = 210301,
        ArsenalWeapon2Income1 = 210401, ArsenalWeapon2Income2 = 210402, ArsenalWeapon2Time = 210501, ArsenalWeapon2ShopCapacity = 210601,
        ArsenalWeapon3Income1 = 210701, ArsenalWeapon3Income2 = 210702, ArsenalWeapon3Time = 210801, ArsenalWeapon3ShopCapacity = 210901,
        ArsenalWeapon4Income1 = 211001, ArsenalWeapon4Income2 = 211002, ArsenalWeapon4Time = 211101, ArsenalWeapon4ShopCapacity = 211201,
        ArsenalDecoration = 211301, ArsenalWeapon5Income1 = 211401, ArsenalWeapon5Income2 = 211402, ArsenalWeapon5Time = 211501,
        ArsenalWeapon5ShopCapacity = 211601, ArsenalWeapon6Income1 = 211701, ArsenalWeapon6Income2 = 211702, ArsenalWeapon6Time = 211801,
        ArsenalWeapon6ShopCapacity = 211901;
}

public static partial class Icons
{
    private const string
        GreatSword = $"<path d='M61 3l-5 15-27 28-12-12L46 8z' fill='#c6cddb' {Pen}/><path d='M49 15L27 37' stroke='#ffc93c' stroke-width='4.5' stroke-linecap='round'/><path d='M9 27l27 27' stroke='#5a2f1c' stroke-width='11' stroke-linecap='round'/><path d='M9 27l27 27' stroke='#ffc93c' stroke-width='5' stroke-linecap='round'/><path d='M18 45L8 55' stroke='#5a2f1c' stroke-width='12' stroke-linecap='round'/><path d='M18 45L8 55' stroke='#9a6238' stroke-width='5.5' stroke-linecap='round'/>",
        GreatShield = $"<circle cx='32' cy='32' r='27' fill='#ffc93c' {Pen}/><circle cx='32' cy='32' r='20' fill='#c6cddb' {Pen}/><path d='M18 18l28 28M46 18L18 46' stroke='#ffc93c' stroke-width='6'/><circle cx='32' cy='32' r='8' fill='#e2574c' {Pen}/>";

    public static readonly Icon
        ArsenalWeapon1Income = new(Sword + MoneyMark),
        ArsenalWeapon1Time = new(Sword + TimeMark),
        ArsenalWeapon1ShopCapacity = new(Sword + RoomMark),
        ArsenalWeapon2Income = new(Shield + MoneyMark),
        ArsenalWeapon2Time = new(Shield + TimeMark),
        ArsenalWeapon2ShopCapacity = new(Shield + RoomMark),
        ArsenalWeapon3Income = new(Helmet + MoneyMark),
        ArsenalWeapon3Time = new(Helmet + TimeMark),
        ArsenalWeapon3ShopCapacity = new(Helmet + RoomMark),
        ArsenalWeapon4Income = new(Armour + MoneyMark),
        ArsenalWeapon4Time = new(Armour + TimeMark),
        ArsenalWeapon4ShopCapacity = new(Armour + RoomMark),
        ArsenalWeapon5Income = new(GreatSword + MoneyMark),
        ArsenalWeapon5Time = new(GreatSword + TimeMark),
        ArsenalWeapon5ShopCapacity = new(GreatSword + RoomMark),
        ArsenalWeapon6Income = new(GreatShield + MoneyMark),
        ArsenalWeapon6Time = new(GreatShield + TimeMark),
        ArsenalWeapon6ShopCapacity = new(GreatShield + RoomMark),
        ArsenalDecoration = new(BannerShape);
}
