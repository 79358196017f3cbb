namespace Game;

/// <summary>Lets an event's offers for films come and go, one at a time and with a pause after each.</summary>
public sealed class EventFilms : SingleInstance<EventFilms>
{
    private readonly List<EventFilm> line = [];
    private EventFilm[] offers = [];
    private float rest;

    /// <summary>What can be had now.</summary>
    public EventFilm? Shown { get; private set; }

    public override void Init()
    {
        offers = [.. G.dc.gsd.eventAdsMessage.Select(row => new EventFilm(row))];
        Settle();
        foreach (var offer in offers.Where(offer => !offer.IsSound)) Stage.Log.Error($"The offer {offer.Tag} can never be made: it has no time or no terms.");
        offers = [.. offers.Where(offer => offer.IsSound)];
        Listen(GameManager.perSecondUpdataAction, Pass);
        Listen(GameTimeManager.DailyRefreshAction, () => Array.ForEach(offers, offer => offer.BeginDay()));
        Hear<EventMilestoneReached>(_ => Settle());
        Hear<ProductBought>(_ => Settle());
        Hear<UnitRaised>(_ => Count(purchases: 1, draws: 0));
        Hear<LotteryDrawn>(draw => Count(purchases: 0, draw.Stake));
    }

    /// <summary>The player has taken it, or does not want it now.</summary>
    public void Withdraw()
    {
        if (Shown is null) return;
        Shown = null;
        rest = G.dc.gsd.eventAdsInterval;
    }

    private void Settle()
    {
        foreach (var offer in offers) offer.Settle(EventMilestoneManager.Instance.GetCompletedMilestoneCount(), ShopManager.Instance.IsNoAds());
    }

    private void Count(int purchases, int draws)
    {
        foreach (var offer in offers) offer.Count(purchases, draws);
    }

    private void Pass()
    {
        if (!NoviceGuidance.Instance.isFinishGuide) return;
        foreach (var offer in offers)
        {
            if (offer == Shown || offer.IsInLine || !offer.Pass()) continue;
            offer.IsInLine = true;
            line.Add(offer);
        }
        if (Shown is { } shown)
        {
            if (!UIManager.IsOpen<EventAdsASumOfResource>() && shown.PassShown()) Withdraw();
        }
        else if (--rest <= 0 && line.FirstOrDefault() is { } next)
        {
            line.Remove(next);
            next.Show();
            Shown = next;
        }
    }
}
