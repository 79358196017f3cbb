namespace Game;

/// <summary>
/// Opens the ways into features that one star level has brought one after another, and introduces each with a sentence and a finger, once. A player who has
/// found it himself is told nothing.
/// </summary>
public sealed class Introductions : Component
{
    private const int FirstStar = 2; // until then there are tasks enough
    private const float CalmSeconds = 5, TellSeconds = 9, ReadSeconds = 3, PauseSeconds = 60;

    private static readonly Introduction[] All =
    [
        new(CivilianButton.Name, Texts.MeetBell),
        new("OktoberfestButton", Texts.MeetAutumn), new("ChristmasButton", Texts.MeetChristmas), // they are over first
        new("collectionBtn", Texts.MeetHandbook), new("ShopBtn", Texts.MeetChests),
        new("PuzzleBtn", Texts.MeetAlbum), new("MunicipalBtn", Texts.MeetMayor), new("OrderButton", Texts.MeetOrders),
        new("BattlePassButton", Texts.MeetWheel), new("PiggyBankButton", Texts.MeetPig), new("GrowthFundButton", Texts.MeetSavings),
    ];

    /// <summary>The names of all that are introduced.</summary>
    internal static IEnumerable<string> Ways => All.Select(static one => one.Name);

    private static Introduction? Next => Array.Find(All, static one => one.IsDue);
    private static bool IsCalm => !NoviceGuidance.Instance.isNoviceGuide && !UIWindown.Instance.HaveUI();

    protected override void OnStart() => Run(TellInTurn());

    private async Routine TellInTurn()
    {
        while (true)
        {
            await RealSeconds(CalmSeconds);
            int star = StarLevelManager.Instance.GetStarLevel();
            if (!IsCalm || star < FirstStar || (Next is null && GameManager.Instance.mainUI?.OpenNextByStars(star) != true)) continue;
            if (Next is { } next) await Tell(next);
            await RealSeconds(PauseSeconds);
        }
    }

    private async Routine Tell(Introduction next)
    {
        double begun = Stage.Clock.Real.Now;
        (next.Way as HudButton)?.ComeForward(TellSeconds + ReadSeconds); // whoever is a little late still finds it where the finger was
        GuideMaskController.Instance.Point(next.Way, next.Words);
        try
        {
            await Until(() => !IsCalm || !next.Way!.IsNew || Stage.Clock.Real.Now > begun + TellSeconds);
        }
        finally
        {
            GuideMaskController.Instance.EndGuide();
        }
        next.IsTold.Value = Stage.Clock.Real.Now > begun + ReadSeconds;
    }

    private sealed record Introduction(string Name, Func<Phrase> Words)
    {
        public Saved<bool> IsTold { get; } = new($"Introduced_{Name}", false);

        public MainUITag? Way => GameManager.Instance.mainUI?.GetTag(Name);
        public bool IsDue => Way is { IsNew: true } && !IsTold.Value;
    }
}
