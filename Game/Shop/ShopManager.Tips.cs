namespace Game;

// A player who lacks something is shown the nearest way to it.
public sealed partial class ShopManager
{
    private readonly Dictionary<ResourcesType, double> quietUntil = [];

    /// <summary>Suggests the smallest pack that is enough. Nobody is told so at the very beginning, nor again and again.</summary>
    public void Suggest(ResourcesType missing, Currency needed)
    {
        var rules = G.dc.gd.baseData;
        if (StarLevelManager.Instance.GetStarLevel() < rules.resourceNotEnoughTipsLevel || quietUntil.GetValueOrDefault(missing) > Stage.Clock.Real.Now) return;
        var held = G.dc.GetItems(missing.ToString());
        if (held > needed) return;
        var lack = needed - held;
        var (pack, seconds) = missing switch
        {
            ResourcesType.Diamond => (Smallest(lstDiamond, diamonds => new Currency(diamonds.GetRewards())), rules.resourceNotEnoughTipsDiamondTime),
            ResourcesType.Money => (Smallest(lstTimeMachine, machine => machine.GetRewards()), rules.resourceNotEnoughTipsMoneyTime),
            _ => default,
        };
        if (pack is null || !pack.IsShowUI()) return;
        quietUntil[missing] = Stage.Clock.Real.Now + seconds;
        UIManager.Open<DiamondTips>(tips => (tips.Missing, tips.Pack) = (missing, pack));

        ProductBase? Smallest<T>(List<T> packs, Func<T, Currency> rewardOf) where T : ProductBase =>
            packs.Find(pack => rewardOf(pack) > lack) ?? packs.LastOrDefault();
    }
}
