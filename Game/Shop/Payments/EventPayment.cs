namespace Game;

/// <summary>Something in the shop of an event: for diamonds, for a film or for nothing, and only so often a day.</summary>
public sealed class EventPayment(EvenSceneProduct row) : Payment
{
    public const string Placement = "EventSceneShopAdRes";

    private readonly DailyStock stock = new(row);

    public override Price Price => field ??= IsFilm ? Price.Ad(() => true, Texts.Free) : IsFree ? Price.Free()
        : Price.Of(ResourcesType.Diamond, () => new Currency(Diamonds)) with { Repeats = false };

    /// <summary>A machine that the player has gives the lesson without diamonds.</summary>
    public Price InMachines => field ??= Price.Of(ResourcesType.DirectorExpMachine, static () => new Currency(1)) with { Repeats = false };

    public override int Waiting => !stock.IsReady ? 0 : IsFree ? 1 : Machines;
    public override int? LeftToday => stock.Left == int.MaxValue ? null : stock.Left;
    public override float SecondsLeft => stock.IsReady ? 0 : stock.SecondsLeft;

    /// <summary>How many machines could stand in for diamonds.</summary>
    public int Machines => row.reward.eType == ResourcesType.ADirectorExpMinute ? G.dc.GetItemInt(G.DIRECTOREXPMACHINE) : 0;

    private bool IsFree => row is { count: 0, adCount: 0, freeCount: > 0 };
    private bool IsFilm => row is { count: 0, adCount: > 0 };
    private int Diamonds => (int)MathF.Round(row.cost);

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
}
