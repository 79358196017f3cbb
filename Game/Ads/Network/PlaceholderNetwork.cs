namespace Game;

/// <summary>Stands in for a network: its films say that they are none. Nothing is fetched, paid or sent.</summary>
public sealed class PlaceholderNetwork : Component, IAdNetwork
{
    private const string Name = "Placeholder";

    private readonly HashSet<AdUnit> ready = [];
    private PlaceholderBanner? banner;
    private int loads, shows;
    private bool isPlaying;

    public PlaceholderRules Rules { get; init; } = DataManager.ReadObject<PlaceholderRules>("GameData/placeholder_films");

    public string[] Places(AdFormat format) => format == AdFormat.REWARDED ? Rules.places : [$"{format}"];

    public Wait Start()
    {
        var started = new Wait(this);
        if (Rules.startsAfter >= 0) Run(In(Rules.startsAfter, started.Complete));
        return started;
    }

    public void Load(AdUnit unit) => Run(In(float.Lerp(Rules.loadsAtLeast, Rules.loadsAtMost, Stage.Random.NextSingle()), () =>
    {
        if (Fails(Rules.failedLoads, ref loads))
        {
            Report(AdEvent.LoadFailed, unit, "");
            return;
        }
        ready.Add(unit);
        Report(AdEvent.Loaded, unit, "");
    }));

    /// <summary>Two films are never shown at once.</summary>
    public bool IsReady(AdUnit unit) => !isPlaying && ready.Contains(unit);

    public void Show(AdUnit unit, string placement)
    {
        if (!IsReady(unit)) return;
        if (unit.Format == AdFormat.BANNER) ShowBanner(unit);
        else Run(Play(unit, placement));
    }

    public void Hide(AdUnit unit) => banner?.Active = false;

    private void ShowBanner(AdUnit unit)
    {
        if (!banner.Exists()) banner = Stage.Screen.Node.Add(new PlaceholderBanner());
        banner.Active = true;
        banner.Node.ToFront();
        Run(In(0, () => Report(AdEvent.Paid, unit, "")));
    }

    private async Routine Play(AdUnit unit, string placement)
    {
        isPlaying = true;
        ready.Remove(unit);
        await RealSeconds(0);
        if (Fails(Rules.failedShows, ref shows))
        {
            isPlaying = false;
            Report(AdEvent.DisplayFailed, unit, placement);
            return;
        }
        Report(AdEvent.Displayed, unit, placement);
        bool isRewarded = unit.Format == AdFormat.REWARDED;
        var film = Stage.Screen.Node.Add(new PlaceholderFilm(Rules.filmSeconds, isRewarded ? 0 : Rules.canLeaveAfter, isRewarded));
        await RealSeconds(0);
        Report(AdEvent.Paid, unit, placement);
        await film.Over;
        film.Destroy();
        isPlaying = false;
        bool isEarned = isRewarded && film.IsWatched;
        if (isEarned && Rules.rewardsAfter <= 0) Report(AdEvent.Earned, unit, placement);
        Report(AdEvent.Hidden, unit, placement);
        if (!isEarned || Rules.rewardsAfter <= 0) return;
        await RealSeconds(Rules.rewardsAfter);
        Report(AdEvent.Earned, unit, placement);
    }

    private void Report(AdEvent what, AdUnit unit, string placement) => Tell(new AdReport(what, unit, placement)
    {
        Network = Name,
        Revenue = Rules.revenue,
        Error = what is AdEvent.LoadFailed or AdEvent.DisplayFailed ? "played by the placeholder" : "",
    });

    private async Routine In(float seconds, Action action)
    {
        await RealSeconds(seconds);
        action();
    }

    private static bool Fails(int times, ref int failed) => times < 0 || failed++ < times;
}
