namespace Game;

/// <summary>The shop of this world: what is for sale, whom it is offered to, and what the player has bought for good.</summary>
public sealed partial class ShopManager : SingleInstance<ShopManager>
{
    private const float UntilOffer = 0.1f, AfterLesson = 60;

    private readonly OnceADay offersCard = new("monthly_card_offered");

    /// <summary>It is open.</summary>
    public bool IsInit { get; private set; }

    public override void Init()
    {
        Listen(GameManager.perSecondUpdataAction, () => Pass(1));
        Listen(GameTimeManager.OfflineRefreshAction, Pass);
        Listen(GameTimeManager.DailyRefreshAction, BeginDay);
        var dots = RedDotMgr.Instance;
        dots.AddRedDotCallBack(RedDotTag.ShopRedDot, () => lstChest.Concat(lstPuzzle).Sum(product => product.Waiting()));
        dots.AddRedDotCallBack(RedDotTag.FreeChestReward, () => lstChest[0].Waiting());
        dots.AddRedDotCallBack(RedDotTag.FreePuzzleReward, () => lstPuzzle[0].Waiting() + lstPuzzle[^1].Waiting());
        dots.AddRedDotCallBack(RedDotTag.MonthlyCardReward, () => monthlyCard.isTodayHasRewards);
        Hear<ProductBought>(Thank);
        Hear<StarLevelReached>(_ => OfferPack());
        _ = Store.Instance;
        Run(OfferFirstPack());
        IsInit = true;
    }

    /// <summary>Offers the card to a player who comes back and does not have it, no more than once a day.</summary>
    public void ShowMonthlyCard()
    {
        if (monthlyCard.isBuyComlete || !offersCard.IsDue
            || GameManager.Instance.mainUI?.GetTag("MonthlyCardButton") is not HudButton { IsThere: true }) return;
        offersCard.Note();
        UIManager.Greet<MonthlyCardPanel>();
    }

    private static void UpdateDots()
    {
        foreach (var tag in (ReadOnlySpan<RedDotTag>)[RedDotTag.ShopRedDot, RedDotTag.FreeChestReward, RedDotTag.FreePuzzleReward, RedDotTag.MonthlyCardReward])
            RedDotMgr.Instance.UpdateRedDot(tag);
    }

    private void Pass(float seconds)
    {
        bool isBack = false;
        foreach (var product in products.Values) isBack |= product.Pass(seconds);
        if (isBack) UpdateDots();
    }

    private void BeginDay()
    {
        if (!GameManager.Kind.IsEvent)
            foreach (var product in products.Values) product.Payment.BeginDay();
        UpdateDots();
    }

    private void Thank(ProductBought news)
    {
        AudioManager.Instance.PurchaseSuccess();
        ToastManager.Show(Texts.ProductDelivered());
        SDKLog.ShopBuyCompleted($"{news.Product.Type}", news.Product.productId);
        UpdateDots();
    }

    private async Routine OfferFirstPack()
    {
        await Seconds(UntilOffer);
        if (!NoviceGuidance.Instance.isFinishGuide)
        {
            await Until(() => NoviceGuidance.Instance.isFinishGuide);
            await Seconds(AfterLesson); // whoever has just arrived wants to look round first
        }
        OfferPack();
    }

    // One at a time: the next one comes with the next star.
    private void OfferPack()
    {
        if (!AbTest.IsBTest(AbData.res_pack) || UIManager.IsWaiting<AllPackPanel>() || lstResPack.Find(pack => pack.IsFirstUnlock()) is not { } pack) return;
        UIManager.Greet<AllPackPanel>(panel => panel.First = pack);
    }
}
