namespace Game;

/// <summary>The shop of this world: what is for sale, whom it is offered to, and what the player has bought for good.</summary>
public sealed partial class ShopManager : SingleInstance<ShopManager>
{
    private static readonly Saved<string> stockedOn = new("last_day_even_scene_res", "");

    private readonly OnceADay offersCard = new("monthly_card_offered");

    /// <summary>Whether the shop is open.</summary>
    public bool IsInit { get; private set; }

    public override void Init()
    {
        Listen(GameManager.perSecondUpdataAction, () => Pass(1));
        Listen(GameTimeManager.AllOfflineRefreshAction, Pass);
        Listen(GameTimeManager.DailyRefreshAction, BeginDay);
        var dots = RedDotMgr.Instance;
        dots.AddRedDotCallBack(RedDotTag.ShopRedDot, () => lstChest.Concat(lstPuzzle).Sum(product => product.Waiting()));
        dots.AddRedDotCallBack(RedDotTag.FreeChestReward, () => lstChest[0].Waiting());
        dots.AddRedDotCallBack(RedDotTag.FreePuzzleReward, () => lstPuzzle[0].Waiting() + lstPuzzle[^1].Waiting());
        dots.AddRedDotCallBack(RedDotTag.EventShopRes, () => lstEventSceneRes.Sum(product => product.Waiting()));
        dots.AddRedDotCallBack(RedDotTag.MonthlyCardReward, () => monthlyCard.isTodayHasRewards);
        Hear<ProductBought>(_ => Thank());
        Hear<EventMilestoneReached>(_ => OfferPack());
        if (GameManager.Kind.IsEvent) Listen(GameManager.InitFinishAction, OfferPack); // he may have left before it could show itself
        _ = Store.Instance;
        AskForDay();
        IsInit = true;
    }

    /// <summary>There is a gift bag that the player has not looked at.</summary>
    public bool HasNewPack() => lstResPack.Exists(static pack => pack.IsFirstUnlock());

    /// <summary>Offers the card to a player who comes back and does not have it, no more than once a day.</summary>
    public void ShowMonthlyCard()
    {
        if (monthlyCard.isBuyComlete || !offersCard.IsDue
            || GameManager.Instance.mainUI?.GetTag("MonthlyCardButton") is not HudButton { IsThere: true }) return;
        offersCard.Note();
        UIManager.Greet<MonthlyCardPanel>();
    }

    private void Pass(float seconds)
    {
        AskForDay();
        foreach (var product in products.Values) product.Pass(seconds);
    }

    /// <summary>
    /// The shop of an event fills its shelves when a day begins on the server, also when a wrong clock has noted one that lies ahead. The very first question
    /// only notes the day.
    /// </summary>
    private void AskForDay()
    {
        var now = ServerTime.Instance.NowUtc;
        bool isKnown = long.TryParse(stockedOn.Value, out long ticks) && ticks >= 0 && ticks <= DateTime.MaxValue.Ticks;
        if (isKnown && new DateTime(ticks).Date == now.Date) return;
        stockedOn.Value = $"{now.Ticks}";
        if (!isKnown) return;
        foreach (var product in lstEventSceneRes) product.Payment.Refill();
    }

    private void BeginDay()
    {
        if (!GameManager.Kind.IsEvent)
            foreach (var product in products.Values) product.Payment.BeginDay();
    }

    private static void Thank()
    {
        AudioManager.Instance.PurchaseSuccess();
        ToastManager.Show(Texts.ProductDelivered());
    }

    // At home a badge tells of it. A fair is short, so there it shows itself, one at a time.
    private void OfferPack()
    {
        if (AbTest.IsBTest(AbData.res_pack) && !UIManager.IsWaiting<AllPackPanel>() && HasNewPack()) UIManager.Greet<AllPackPanel>();
    }
}
