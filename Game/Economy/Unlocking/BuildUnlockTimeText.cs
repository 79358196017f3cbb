namespace Game;

/// <summary>
/// The board over a building site: how long it still takes, and the ways to make it shorter.
/// It is also the clock of the building works, in whole seconds of the game.
/// </summary>
public sealed partial class BuildUnlockTimeText : Sign
{
    /// <summary>How the films that shorten the work are called; the number of the building follows.</summary>
    public const string Film = "Unlock_Building_";

    private const int LongestSecond = 5; // on a slow machine a second of the game takes longer than a real one

    private readonly WorksTerms terms;

    /// <summary>The whole time in seconds.</summary>
    public int FillAmoutMaxTime => terms.Seconds;

    /// <summary>How much of it is over.</summary>
    public int FillAmoutNowTime { get; private set; }

    public int SecondsLeft => Math.Max(FillAmoutMaxTime - FillAmoutNowTime, 0);

    /// <summary>Over when the building is ready.</summary>
    public Wait Finished { get; }

    /// <summary>Ads that may still shorten it; what has been watched counts for good.</summary>
    public int nowAdNumber
    {
        get => PlayerPrefsDictionary.GetInt(AdsKey, terms.Films);
        private set => PlayerPrefsDictionary.SetInt(AdsKey, value);
    }

    // The tip about the site tells the same.
    private static bool IsInSight => UIManager.ShowsWorld || UIManager.Front is UnlockTip;

    private string Name => Texts.Of(terms.NameId);
    private string AdsKey => $"{G.ADS_BUILDING_NULOCK_NUMBER}{GameManager.Instance.WorldId}_{terms.Building}";

    /// <summary>The price of finishing now: a diamond for every stretch of time that has begun.</summary>
    public int GetDiamondNumber() => (SecondsLeft + terms.SkippedByDiamond - 1) / terms.SkippedByDiamond;

    public float GetSliderValue() => Math.Clamp((float)FillAmoutNowTime / FillAmoutMaxTime, 0, 1);

    /// <summary>How much an ad helps, in words.</summary>
    public Phrase SkipAdText() => SecondsLeft <= terms.SkippedByFilm ? Texts.Finish() : Texts.SkipMinutes(terms.SkippedByFilm / 60);

    /// <summary>Pays for the rest.</summary>
    public void FinishBtnClick()
    {
        if (Wallet.PayOrSay(new ResourcesData(ResourcesType.Diamond, new Currency(GetDiamondNumber())), "Finish_Unlock_Building" + Name))
            Finish();
    }

    /// <summary>The works are over at once.</summary>
    public void Finish() => Pass(SecondsLeft);

    /// <summary>An ad takes some of the time away.</summary>
    public void SkipByAd()
    {
        if (nowAdNumber <= 0) return;
        AdsManager.PlayAd($"{Film}{terms.Building}").Then(() =>
        {
            nowAdNumber--;
            Tell(new WorksShortened(terms.Building));
            Pass(terms.SkippedByFilm);
        });
    }

    protected override void OnStart() => Every(1, Work);

    // Works also go on while the game is closed, asleep or in another world. That time is made up for when the player can see the result.
    private void Work()
    {
        long since = SavedLevels.SinceElapsed(terms.Building);
        if (since < LongestSecond) Pass(1);
        else if (!LoadingManager.Instance.IsCovering && !GameManager.Instance.isFreshEnter && IsInSight) Pass((int)Math.Min(since, SecondsLeft));
    }

    private void Pass(int seconds)
    {
        if (Finished.IsOver) return;
        FillAmoutNowTime += seconds;
        SavedLevels.SetElapsed(terms.Building, FillAmoutNowTime);
        if (SecondsLeft > 0) return;
        Finished.Complete();
        Destroy();
    }
}
