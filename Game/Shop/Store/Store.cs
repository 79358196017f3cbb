namespace Game;

/// <summary>
/// Stands in for a store: it asks, charges nothing and says so. What it has sold arrives exactly once, as soon as the player is where it is of use,
/// whatever happens to the program meanwhile.
/// </summary>
public sealed class Store : SingleInstance<Store>
{
    private static readonly string[] Dots = [".", ". .", ". . ."];

    private readonly OrderBook book = new(Stage.Current.Saves.Folder);
    private readonly Dictionary<(float Dollars, Language Language), string> prices = [];
    private readonly Dictionary<(string Product, Language Language), string> fullPrices = [];
    private Wait? question;
    private bool hasPrices;
    private int refused;

    public Store() => Node.Survives = true;

    public StoreRules Rules { get; init; } = DataManager.ReadObject<StoreRules>("GameData/shop_store");

    private static bool IsEvent => GameManager.Kind.IsEvent;
    private static Language Spoken => LanguageManager.Instance.Current;

    /// <summary>The price as it is written here. While the store has not answered, dots that come and go.</summary>
    public Phrase PriceOf(ProductBaseData row) => hasPrices ? Write(row.cost) : Dots[(int)(Stage.Clock.Real.Now * 2) % Dots.Length];

    /// <summary>The price without the discount.</summary>
    public Phrase FullPriceOf(ProductBaseData row) => fullPrices.TryGetValue((row.productId, Spoken), out var known) ? known
        : fullPrices[(row.productId, Spoken)] = ToolUtility.CalculateOriginalPriceFormatted(Write(row.cost), row.discount);

    /// <summary>When something was last paid for.</summary>
    public DateTime? LastPurchase(string productId) => book.All.LastOrDefault(order => order.Product == productId)?.Time;

    /// <summary>Asks the player whether he wants to pay. There is only one question at a time, and none about what is his already.</summary>
    public void Ask(ProductBase product)
    {
        if (question is { IsOver: false }) return;
        if (IsStillPaid(product))
        {
            ToastManager.Show(Texts.AlreadyYours());
            if (book.Find(order => order.Product == product.productId) is null) product.Deliver();
            return;
        }
        if (!hasPrices) ToastManager.Show(Texts.StoreIsSilent());
        question = Run(AskSoon(product));
    }

    /// <summary>The player has agreed.</summary>
    public void Pay(ProductBase product) => Run(Settle(product.productId, IsEvent));

    /// <summary>
    /// Hands over again what is the player's for good, or for a while, and what he no longer has. Returns how many things that were.
    /// In an event, where money is another, it is only what he bought in one.
    /// </summary>
    public int Restore() => book.All.Where(order => order.IsClosed && (order.OfEvent || !IsEvent)).Select(order => order.Product).Distinct()
        .Select(ShopManager.Instance.Find).OfType<ProductBase>().Count(product => IsStillPaid(product) && product.Deliver());

    protected override void OnCreate()
    {
        if (Rules.pricesAfter >= 0) Run(TellPrices());
        Every(1, HandOverInPeace);
    }

    private bool IsStillPaid(ProductBase product) => LastPurchase(product.productId) is { } time && product.LastsSince(time);

    private string Write(float dollars) => prices.TryGetValue((dollars, Spoken), out var known) ? known
        : prices[(dollars, Spoken)] = Texts.Dollars(dollars).ToString();

    private async Routine TellPrices()
    {
        await RealSeconds(Rules.pricesAfter);
        hasPrices = true;
    }

    private async Routine AskSoon(ProductBase product)
    {
        var counter = UIManager.Front;
        await RealSeconds(Rules.asksAfter);
        if (counter is not null && !UIWindown.Instance.IsShowPanel(counter)) return; // the player has gone
        UIManager.Open<StorePanel>(panel => panel.Product = product);
        await Until(() => !UIManager.IsOpen<StorePanel>());
    }

    private async Routine Settle(string product, bool ofEvent)
    {
        await WaitForAnswer();
        var order = new Order(Guid.NewGuid(), product, ofEvent, BrixTime.Now);
        if (Rules.refusals < 0 || refused++ < Rules.refusals || !book.Add(order))
        {
            ToastManager.Show(Texts.PaymentFailed());
            Tell(new StoreAnswered(product, IsPaid: false));
            return;
        }
        Tell(new StoreAnswered(product, IsPaid: true));
        if (CanHandOver(order)) HandOver(order);
    }

    // Meanwhile nothing else is bought, sold or left.
    private async Routine WaitForAnswer()
    {
        if (Rules.answersAfter <= 0) return;
        UIManager.Open<LoadingPop>();
        await RealSeconds(Rules.answersAfter);
        UIManager.Close<LoadingPop>();
    }

    // The bags of an event are only known there. All else that was bought in one is of use in a house too, or kept for the next.
    private static bool CanHandOver(Order order) => !ShopManager.IsNull() && ShopManager.Instance.IsInit && !LoadingManager.Instance.IsCovering
        && NoviceGuidance.Instance.isFinishGuide && (order.OfEvent || !IsEvent) && ShopManager.Instance.Find(order.Product) is not null;

    // Noted first: goods that fail on their way must not come again and again.
    private static void HandOver(Order order)
    {
        OrderBook.MarkDelivered(order);
        ShopManager.Instance.ShopPurchase(order.Product);
    }

    // What was left over from before waits until the player can see it.
    private void HandOverInPeace()
    {
        if (book.Find(CanHandOver) is { } order && !UIWindown.Instance.HaveUI()) HandOver(order);
    }
}
