namespace Game;

/// <summary>Something that is tried out on a part of the players: its name outside the game, its name inside, and what holds for everybody else.</summary>
public sealed record Experiment(string Remote, string Local, int Default)
{
    public static readonly Experiment[] All =
    [
        new("ab_upgrade", AbData.upgrade_ad, 0),
        new("ab_canteen_rat", AbData.canteen_rat, 0),
        new("ab_decoration", AbData.gold_decoration, 1),
        new("ab_director", AbData.special_director, 0),
        new("ab_order", AbData.order, 0),
        new("ab_handbook", AbData.handbook, 1),
        new("ab_library", AbData.library_value, 0),
        new("ab_chest_card", AbData.chest_reward, 1),
        new("ab_GtoB", AbData.gold_to_belif, 0),
        new("ab_less_money", AbData.less_money, 1),
        new("ab_interAd", AbData.open_interstitial, 0),
        new("ab_two_ads", AbData.two_ads_id, 0),
        new("ab_daily", AbData.daily_Login, 0),
        new("ab_MCard", AbData.monthly_card, 0),
        new("ab_PBank", AbData.piggy_bank, 0),
        new("ab_GFund", AbData.growth_fund, 0),
        new("ab_BPass", AbData.battle_pass, 0),
        new("ab_candle", AbData.ads_candle, 0),
        new("ab_res_pack", AbData.res_pack, 0),
        new("ab_offline", AbData.offline_coe, 0),
        new("ab_coin_dec", AbData.Coin_decoration, 12),
        new("ab_mul_ad", AbData.ad_Multiple, 2),
        new("ab_open_ad", AbData.ad_OpenApp, 0),
        new("ab_flycoin", AbData.flyCoin_ads, 0),
        new("ab_event", AbData.eventScene, 12),
        new("ab_ad_gold", AbData.adGold, 0),
        new("ab_NewInter", AbData.new_inter, 0),
        new("ab_InterFreq", AbData.inter_frequency, 0),
        new("ab_collclick", AbData.collection_clickReward, 0),
        new("ab_VIPBonus", AbData.VIPBonusClick, 0),
    ];

    /// <summary>Whether a name from outside can be that of an experiment, be it one to come. All others are names of what the player has.</summary>
    public static bool IsRemote(string name) => name.StartsWith("ab_", StringComparison.Ordinal);

    /// <summary>The default for every name that the game asks for, also for those that are never settled from outside.</summary>
    public static Dictionary<string, int> Defaults() => All.Select(experiment => (experiment.Local, experiment.Default))
        .Concat(Enumerable.Range(28, 9).Select(number => ($"Manager{number}", 1))).Append((AbData.drop_reward, 1))
        .ToDictionary(pair => pair.Item1, pair => pair.Item2);
}
