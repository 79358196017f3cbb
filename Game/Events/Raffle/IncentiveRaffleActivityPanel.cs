namespace Game;

/// <summary>The race of an event. It opens by itself when one begins and when it is over.</summary>
public sealed class IncentiveRaffleActivityPanel : FreshPanel
{
    private RacePart shown;

    /// <summary>What is shown the next time. The race itself needs no word.</summary>
    public RacePart Page { private get; set; }

    public override bool IsTimely => EventUpgradeMgr.Instance.HasBought;

    private static IncentiveRaffleActivity Activity => IncentiveRaffleActivity.Instance;

    // However the last page is closed, that takes the reward.
    public override void HidePanel()
    {
        if (shown == RacePart.End) Activity.Reward();
        shown = RacePart.Track; // the next time it may be closed before it appears
        base.HidePanel();
    }

    protected override Widget? Lay()
    {
        (shown, Page) = (Page, RacePart.Track);
        return (Activity.Race, shown) switch
        {
            (null, _) => null,
            ({ } race, RacePart.Start) => new RaceStartPage(race, SecondsLeft, ShowPanel, Close),
            ({ } race, RacePart.End) => new RaceEndPage(race, Close),
            ({ } race, _) => new RacePage(race, SecondsLeft, Draw, Close),
        };
    }

    private static float SecondsLeft() => Activity.SecondsLeft;

    private static void Draw()
    {
        UIManager.Close<IncentiveRaffleActivityPanel>();
        LotteryMgr.Open();
    }
}

/// <summary>What there is to see of a race.</summary>
public enum RacePart
{
    Track,
    Start,
    End,
}
