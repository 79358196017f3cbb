namespace Game;

/// <summary>A director who comes at once, or rises a level. The row says who.</summary>
public sealed class ProductManager : ProductBase
{
    private readonly Saved<int> hasBought;

    public ProductManager(ProductBaseData row) : base(row, IsSoldHere, ProductType.Manager)
    {
        hasBought = new("shop_manager_buy_" + row.productId, 0);
        Says = SayDeal;
    }

    public override bool isBuyComlete => hasBought.Value == 1;
    public override Picture Picture => Director?.Look.Portrait ?? Icons.Unknown;

    public override IEnumerable<ResData> Worth => [];

    public override void Forget() => hasBought.Value = 0;

    public int GetManagerId() => baseData.reward.value;
    public Director? Director => DirectorManager.Instance.GetDiretor(GetManagerId());
    public override Phrase Name() => Director?.Name ?? "";

    /// <summary>Nobody is sold who would have nothing to do here, nor one who cannot learn anything more.</summary>
    public override bool IsShowUI() => base.IsShowUI() && Director is { } director && (isBuyComlete || (!director.IsFullLevel() && director.IsBuildingOpen()))
        && (AbData.GetABValue(AbData.canteen_rat) != 0 || !director.directorData.effect.Contains(DirectorEffectType.DriveAwayMice));

    protected override bool CanGive()
    {
        if (Director is not null) return true;
        Stage.Current.Log.Error($"{productId} sells a director who does not exist: {GetManagerId()}.");
        return false;
    }

    protected override void Give()
    {
        hasBought.Value = 1;
        DirectorManager.Instance.DirectorUpgradeFree(GetManagerId());
    }

    private Phrase SayDeal()
    {
        if (Director is not { } director) return "";
        return $"{director.SayEffects()}\n{(director.IsUnlock() ? Texts.RisesALevel() : Texts.ComesAtOnce())}";
    }

    private static bool IsSoldHere() => SceneData.Instance.isShopManagers && !AbTest.IsDefaultOrATest(AbData.special_director);
}
