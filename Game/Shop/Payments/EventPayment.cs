namespace Game;

/// <summary>Something in the shop of an event: for diamonds, for a film or for nothing, and only so often a day.</summary>
public sealed class EventPayment(EvenSceneProduct row) : Payment
{
    public const string Placement = "EventSceneShopAdRes";

    private readonly DailyStock stock = new(row);

    /// <summary>A ticket that the player has goes before a film, and a machine before diamonds.</summary>
    public override Price Price => field ??= IsFilm ? Price.Ad(() => true, Texts.Free) with { Instead = WithoutFilm } : IsFree ? Free
        : Price.Of(ResourcesType.Diamond, () => new Currency(Diamonds)) with { Repeats = false, Instead = () => Machines > 0 ? Machine : null };

    public override int Waiting => !stock.IsReady ? 0 : IsFree ? 1 : Machines;
    public override int? LeftToday => stock.Left == int.MaxValue ? null : stock.Left;
    public override float SecondsLeft => stock.IsReady ? 0 : stock.SecondsLeft;

    /// <summary>How many machines could stand in for diamonds.</summary>
    public int Machines => row.reward.eType == ResourcesType.ADirectorExpMinute ? G.dc.GetItemInt(G.DIRECTOREXPMACHINE) : 0;

    private bool IsFree => row is { count: 0, adCount: 0, freeCount: > 0 };
    private bool IsFilm => row is { count: 0, adCount: > 0 };
    private int Diamonds => (int)MathF.Round(row.cost);

    private Price Free => field ??= Price.Free();
    private Price Ticket => field ??= One(ResourcesType.Ticket);
    private Price Machine => field ??= One(ResourcesType.DirectorExpMachine);

    public override void Take(ProductBase product)
    {
        if (!stock.IsReady) ToastManager.Show(Texts.ComeBackLater());
        else if (IsFilm) AdsManager.PlayAd(Placement).Then(Give);
        else if (IsFree || (Machines > 0 && G.dc.UseItem(G.DIRECTOREXPMACHINE, new Currency(1)))) Give();
        else if (Wallet.PayOrSay(new ResourcesData(ResourcesType.Diamond, new Currency(Diamonds)), row.productId))
        {
            Give();
            Stage.Current.News.Tell(new DiamondsPaid(Diamonds));
        }

        void Give()
        {
            stock.Use();
            product.Deliver();
        }
    }

    public override void Pass(float seconds) => stock.Pass(seconds);

    /// <summary>A day has begun on the server.</summary>
    public void Refill() => stock.Fill();

    private Price? WithoutFilm() => ShopManager.Instance.IsNoAds() ? Free : AdsManager.HasTicket ? Ticket : null;
    private static Price One(ResourcesType type) => Price.Of(type, static () => new Currency(1)) with { Repeats = false };
}
