namespace Game;

/// <summary>What the player was dealt: features that are switched on for some players, and tables that differ between them.</summary>
public static class AbData
{
    public const string
        upgrade_ad = "upgrade_ad", canteen_rat = "canteen_rat", gold_decoration = "gold_decoration", special_director = "special_director",
        order = "order", handbook = "handbook", library_value = "library_value", chest_reward = "chest_reward", gold_to_belif = "gold_to_belif",
        less_money = "less_money", open_interstitial = "open_interstitial", two_ads_id = "two_ads_id", daily_Login = "daily_Login",
        monthly_card = "monthly_card", piggy_bank = "piggy_bank", growth_fund = "growth_fund", battle_pass = "battle_pass", ads_candle = "ad_candle",
        res_pack = "res_pack", offline_coe = "offline_coe", Coin_decoration = "Coin_decoration", ad_Multiple = "ad_Multiple",
        ad_OpenApp = "ad_OpenApp", flyCoin_ads = "flyCoin_ads", eventScene = "eventScene", adGold = "adGold", new_inter = "new_inter",
        inter_frequency = "inter_frequency", collection_clickReward = "collection_clickReward", VIPBonusClick = "VIPBonusClick",
        drop_reward = "drop_reward";

    /// <summary>Where tables lie that only some players have.</summary>
    public const string Variant = "GameData/BTest/";

    public static Dictionary<string, int> abDataDic => AbTest.Instance.Values;

    public static int GetABValue(string abKey) => abDataDic.GetValueOrDefault(abKey);
}
