namespace Game;

public static partial class Workbench
{
    private static readonly (string Key, int Values)[] groups =
    [
        (AbData.upgrade_ad, 2), (AbData.canteen_rat, 2), (AbData.gold_decoration, 2), (AbData.special_director, 3), (AbData.order, 3), (AbData.handbook, 2),
        (AbData.library_value, 2), (AbData.drop_reward, 2), (AbData.chest_reward, 2), (AbData.gold_to_belif, 2), (AbData.less_money, 2),
        (AbData.open_interstitial, 2), (AbData.two_ads_id, 2), (AbData.daily_Login, 3), (AbData.monthly_card, 3), (AbData.growth_fund, 3),
        (AbData.battle_pass, 3), (AbData.piggy_bank, 3), (AbData.ads_candle, 3), (AbData.res_pack, 3), (AbData.offline_coe, 4), (AbData.Coin_decoration, 3),
        (AbData.ad_Multiple, 3), (AbData.ad_OpenApp, 3), (AbData.flyCoin_ads, 3), (AbData.eventScene, 3), (AbData.adGold, 3), (AbData.new_inter, 3),
        (AbData.inter_frequency, 3), (AbData.collection_clickReward, 3), (AbData.VIPBonusClick, 3),
    ];

    private static Drawer Resets => new("Begin anew",
        new("Reset the game", static () => LoadingManager.Instance.BeginAnew()),
        new("Reset purchases", static () => ShopManager.Instance.GMResetPurchase()),
        new("Reset money and coins", static () =>
        {
            foreach (var name in (string[])[G.MONEY, G.DIAMOND, G.COIN, nameof(ResourcesType.Ticket)]) G.dc.CleanItem(name);
        }),
        new("Shop asks for no money", "Shop asks for money", static () => GM.isOpenFakeShop, static isOn => GM.isOpenFakeShop = isOn))
    {
        Dials = [new(static value => $"Speed x{value:0}", 1, 20, Stage.Current.Clock.Speed, SetSpeed)],
    };

    private static Drawer Reports => new("What the log tells",
        [.. GainLog.Kinds.Select(kind => new Command($"Log {Name(kind)}", $"Do not log {Name(kind)}", () => GainLog.Instance.Tells(kind),
            isOn => GainLog.Instance.Tell(kind, isOn)))]);

    private static Drawer Groups => new("Groups",
        [.. groups.Select(static group => new Command(() => $"{group.Key} {AbData.GetABValue(group.Key)}",
            () => AbTest.Instance.ForceSetABValue(group.Key, ToolUtility.LoopNext(AbData.GetABValue(group.Key), 0, group.Values))))]);

    private static string Name(ResourcesType kind) => kind == ResourcesType.None ? "other gains" : $"gained {kind}";

    // Films stop the clock and give it back its speed.
    private static void SetSpeed(float speed)
    {
        if (Stage.Current.Clock.Speed > 0) Stage.Current.Clock.Speed = MathF.Round(speed);
    }
}
