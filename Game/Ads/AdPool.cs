namespace Game;

/// <summary>
/// Several films that pay the player, of which the one is shown that pays the makers most. The dear ones are asked for on his first day
/// and for the first films of every other; the ordinary ones after that.
/// </summary>
internal sealed class AdPool(IAdNetwork network, Action<AdUnit> load) : Component
{
    private const int AtHand = 3, MostFailures = 3, DearFilms = 4;
    private const float FirstPause = 3, Fresh = 3600;

    private static readonly Saved<int> lastDay = new("ads_last_day", -1), startDay = new("ads_start_day", 0), session = new("ads_session", 0);

    // From the most ordinary to the dearest.
    private readonly Film[] films = [.. network.Places(AdFormat.REWARDED).Distinct().Select(id => new Film(new(id, AdFormat.REWARDED)))];
    private int shown;

    public bool IsReady => Array.Exists(films, film => film.IsLoaded && network.IsReady(film.Unit));

    /// <summary>Days since the player's first day.</summary>
    private static int Day => GameTimeManager.GetActualDay() - 1;

    /// <summary>Shows the dearest film that is loaded. One that turns out to be gone is loaded anew, and so are all when there is none.</summary>
    public bool Show(string placement)
    {
        while (Best() is { } best)
        {
            best.IsLoaded = false;
            if (network.IsReady(best.Unit))
            {
                shown++;
                network.Show(best.Unit, placement);
                return true;
            }
            Request(best);
        }
        Refill(); // those that rest after three failures, too
        return false;
    }

    public void Follow(AdReport report)
    {
        if (Array.Find(films, film => film.Unit == report.Unit) is not { } film) return;
        switch (report.Event)
        {
            case AdEvent.Loaded:
                (film.IsLoaded, film.IsLoading, film.Failures, film.Worth) = (true, false, 0, report.Revenue);
                film.Ageing?.Stop();
                film.Ageing = Run(Age(film));
                break;
            case AdEvent.LoadFailed: Run(TryAgain(film)); break;
            case AdEvent.DisplayFailed:
                Show(report.Placement);
                Refill();
                break;
            case AdEvent.Hidden: Refill(); break;
        }
    }

    protected override void OnCreate()
    {
        if (lastDay.Value != Day) session.Value = 0;
        lastDay.Value = Day;
        session.Value++;
        Refill();
    }

    private bool IsHighValueAd()
    {
        startDay.Value = Day;
        return Day == 0 || (session.Value == 1 && shown < DearFilms);
    }

    private void Refill()
    {
        var wanted = IsHighValueAd() ? films.TakeLast(AtHand) : films.Take(AtHand);
        foreach (var film in wanted.Where(film => !film.IsLoaded && !film.IsLoading).ToArray())
        {
            film.Failures = 0;
            Request(film);
        }
    }

    private void Request(Film film)
    {
        film.IsLoading = true;
        load(film.Unit);
    }

    private Film? Best() => films.Where(film => film.IsLoaded).MaxBy(film => film.Worth);

    /// <summary>Loads a film again after a failure. After the third one it rests until the next film has been shown, or somebody wants one.</summary>
    private async Routine TryAgain(Film film)
    {
        if (++film.Failures < MostFailures)
        {
            await RealSeconds(FirstPause * film.Failures);
            Request(film);
        }
        else film.IsLoading = false;
    }

    /// <summary>Gives up a film that has been loaded for too long, since no network keeps one for ever.</summary>
    private async Routine Age(Film film)
    {
        await RealSeconds(Fresh);
        if (!film.IsLoaded) return;
        film.IsLoaded = false;
        if (films.Take(AtHand).Contains(film) || IsHighValueAd()) Request(film);
    }

    private sealed class Film(AdUnit unit)
    {
        public AdUnit Unit => unit;
        public bool IsLoaded { get; set; }

        /// <summary>Whether a film has been asked for, or is about to be asked for again.</summary>
        public bool IsLoading { get; set; }

        public int Failures { get; set; }
        public double Worth { get; set; }
        public Wait? Ageing { get; set; }
    }
}
