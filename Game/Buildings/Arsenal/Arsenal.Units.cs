namespace Game;

// What can be bought in the arsenal, and its icon.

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
    public static readonly Icon
        ArsenalWeapon1Income = new(Sword + MoneyMark),
        ArsenalWeapon1Time = new(Sword + TimeMark),
        ArsenalWeapon1ShopCapacity = new(Sword + RoomMark),
        ArsenalWeapon2Income = new(Shield + MoneyMark),
        ArsenalWeapon2Time = new(Shield + TimeMark),
        ArsenalWeapon2ShopCapacity = new(Shield + RoomMark),
        ArsenalWeapon3Income = new(Bow + MoneyMark),
        ArsenalWeapon3Time = new(Bow + TimeMark),
        ArsenalWeapon3ShopCapacity = new(Bow + RoomMark),
        ArsenalWeapon4Income = new(Axe + MoneyMark),
        ArsenalWeapon4Time = new(Axe + TimeMark),
        ArsenalWeapon4ShopCapacity = new(Axe + RoomMark),
        ArsenalWeapon5Income = new(Spear + MoneyMark),
        ArsenalWeapon5Time = new(Spear + TimeMark),
        ArsenalWeapon5ShopCapacity = new(Spear + RoomMark),
        ArsenalWeapon6Income = new(Helmet + MoneyMark),
        ArsenalWeapon6Time = new(Helmet + TimeMark),
        ArsenalWeapon6ShopCapacity = new(Helmet + RoomMark),
        ArsenalDecoration = new(BannerShape);
}
