namespace Game;

// The shop and its store.
public static partial class Texts
{
    /// <summary>What the catalogue calls something. The amount stands where the text has room for it.</summary>
    public static Phrase ProductName(string key, int amount) => Say(key, $"{amount}");

    public static Phrase Chests() => Say("Shop_TabChests");
    public static Phrase Diamonds() => Say("Diamond");
    public static Phrase SkippedTime() => Say("Shop_TabTime");
    public static Phrase BestPrice() => Say("Shop_BestPrice");
    public static Phrase Favourite() => Say("Shop_Favourite");
    public static Phrase Buy() => Say("Shop_Buy");
    public static Phrase Open() => Say("Shop_Open");
    public static Phrase LeftToday(int times) => Say("Text_DailyLimit", $"{times}");
    public static Phrase FilmsLeft(int films) => Say("Shop_FilmsLeft", $"{films}");
    public static Phrase HouseEarns(Currency money) => Say("Shop_HouseEarns", $"{money:k}");
    public static Phrase WhatTicketsDo() => Say("Shop_TicketsDo", $"{G.dc.GetItems(nameof(ResourcesType.Ticket)):0}");
    public static Phrase TiredOfFilms() => Say("NoadsRecommendation_Tatle");
    public static Phrase RewardsWithoutFilms() => Say("NoadsRecommendation_Des");
    public static Phrase WhatTreasurerDoes() => Say("Shop_TreasurerDoes");
    public static Phrase WhatNightWatchDoes() => Say("Shop_OfflineManagerTips", TimeLeft(OfflinePanel.GetLongest()));
    public static Phrase WhatAllInOneDoes() => Say("Shop_AllInOneDoes");
    public static Phrase ComesAtOnce() => Say("Shop_ComesAtOnce");
    public static Phrase RisesALevel() => Say("Shop_RisesALevel");
    public static Phrase MoreInShop() => Say("DiamondTips_ShowMore");

    public static Phrase CardPays(int atOnce, int daily) => Say("MonthlyCardBuyTips", $"{atOnce}", $"{daily}");
    public static Phrase CardTotal(int diamonds) => Say("MonthlyCardTotal", $"{diamonds}");
    public static Phrase NextIn(int seconds) => Say("Text_NextIn", TimeLeft(seconds));

    public static Phrase Checkout() => Say("Store_Title");
    public static Phrase Dollars(float dollars) => Say("Store_Price", $"{dollars}");
    public static Phrase NothingIsCharged() => Say("Store_Pretends");
    public static Phrase ProductDelivered() => Say("Toast_ShopItemReward");
    public static Phrase StoreIsSilent() => Say("Toast_No_Connect_Store");
    public static Phrase AlreadyYours() => Say("Store_AlreadyYours");
    public static Phrase PaymentFailed() => Say("Store_PaymentFailed");
    public static Phrase PurchasesRestored() => Say("Store_Restored");
    public static Phrase NothingToRestore() => Say("Store_NothingToRestore");
}
