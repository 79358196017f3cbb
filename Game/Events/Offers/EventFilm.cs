namespace Game;

/// <summary>
/// Something that an event offers for a film, so many times a day. It comes after a while of play, or once the player has bought and drawn enough.
/// How often and after how long changes with the milestones.
/// </summary>
public sealed class EventFilm(EventAdsMessage row)
{
    private readonly Saved<int> left = new($"EventAdsCountLimit_{row.adsID}", Unknown);

    private const int Unknown = -1;

    private EventAdsMessageCondition? terms;
    private int waited, seen, bought, drawn;
    private bool hasCome;

    public ADSTag Tag => (ADSTag)row.adsID;
    public string Placement => $"EventAds_{Tag}";
    public ResourcesType Gives => row.eventAdsRewardMinute.eType == ResourcesType.Income ? ResourcesType.Money : ResourcesType.ActivityDirectorExp;

    /// <summary>How many minutes of what the event brings it is worth.</summary>
    public int Minutes => row.eventAdsRewardMinute.GetCurrency().GetValueInt();

    /// <summary>What it is worth, as the event earned when it came.</summary>
    public Currency Reward { get; private set; }

    /// <summary>Whether it waits for room on the home screen.</summary>
    public bool IsInLine { get; set; }

    public float SecondsLeft => row.readingTime - seen;
    public bool IsLeftToday => left.Value > 0;

    private int Wait => hasCome ? terms!.intervalTime : row.firstResurrectionTime;
    private bool HasEarnedIt => terms!.lotteryShowValue == 0 || (terms.onLineTime > 0 && waited > terms.onLineTime)
        || (bought >= terms.upgradeShowValue && drawn >= terms.lotteryShowValue);

    // Directors who have learnt everything need no experience.
    private bool IsOfUse => Gives == ResourcesType.Money || EventDirectorMgr.Instance.directors.Any(director => director.CurLevel < director.MaxLevel);

    /// <summary>Nothing can come of one that has no time to be read, or no terms that hold.</summary>
    public bool IsSound => row.readingTime > 0 && terms is not null;

    /// <summary>Takes the terms that hold after so many milestones. When more films a day are allowed, that counts from today.</summary>
    public void Settle(int milestones, bool hasNoAds)
    {
        int before = terms?.limitCount ?? 0;
        terms = Array.FindLast(hasNoAds ? row.noadsMilestoneCondition : row.normalMilestoneCondition, term => term.milestoneLevel <= milestones) ?? terms;
        if (terms is null) return;
        if (left.Value == Unknown) left.Value = terms.limitCount;
        else if (before > 0) left.Value = Math.Min(left.Value + Math.Max(terms.limitCount - before, 0), terms.limitCount);
    }

    public void BeginDay()
    {
        if (terms is not null) left.Value = terms.limitCount;
    }

    public void Count(int purchases, int draws) => (bought, drawn) = (bought + purchases, drawn + draws);

    /// <summary>Counts a second in which it is not to be seen. True when it wants to come.</summary>
    public bool Pass() => row.firstResurrectionTime > 0 && ++waited > Wait && HasEarnedIt && IsLeftToday && IsOfUse;

    /// <summary>Counts a second in which it can be had. True when that was the last.</summary>
    public bool PassShown() => ++seen >= row.readingTime;

    public void Show()
    {
        (IsInLine, hasCome, waited, seen) = (false, true, 0, 0);
        Reward = (Gives == ResourcesType.Money ? GameManager.Economy.GetIncome() : FairIncome.GetExperience()) * Minutes;
    }

    /// <summary>The player has watched a film for it.</summary>
    public void Take()
    {
        left.Value = Math.Max(left.Value - 1, 0);
        (waited, bought, drawn) = (0, 0, 0);
        Rewards.Give(Gives, Reward, "EventAds_ASumOfResource");
    }
}
