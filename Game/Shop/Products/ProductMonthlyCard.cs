using System.Globalization;

namespace Game;

/// <summary>
/// A card that pays something every day for thirty days, the first of them the day on which it is bought. What is not taken on its day is lost.
/// Once it has run out it can be bought again.
/// </summary>
public sealed class ProductMonthlyCard : ProductBase
{
    public const int Days = 30;

    private const string Format = "yyyy-MM-dd HH:mm:ss";

    private static readonly Saved<string> begun = new("monthlyCard_buy_time", "");

    public ProductMonthlyCard(GiftBagData row) : base(row, static () => true)
    {
        Daily = row.lstRewards;
        Says = () => Texts.CardPays(row.reward.value, Daily[0].value);
    }

    public override bool isBuyComlete => Today is >= 1 and <= Days;

    /// <summary>What each day pays.</summary>
    public ResData[] Daily { get; }

    /// <summary>What it pays in all.</summary>
    public int totalRewardCount => baseData.reward.value + Daily[0].value * Days;

    public override IEnumerable<ResData> Worth => [new(ResourcesType.Diamond, totalRewardCount)];

    /// <summary>How many days can still be taken, this one included.</summary>
    public int DaysLeft => isBuyComlete ? Enumerable.Range(Today, Days - Today + 1).Count(day => Taken(day) == 0) : 0;

    public bool isTodayHasRewards => isBuyComlete && Taken(Today) == 0;

    /// <summary>What has become of one of its days.</summary>
    public RewardState StateOf(int day) => !isBuyComlete || day > Today ? RewardState.Ahead
        : Taken(day) == 1 ? RewardState.Taken
        : day == Today ? RewardState.Ready
        : RewardState.Locked;

    /// <summary>Seconds until it has run out, at midnight.</summary>
    public float SecondsLeft => isBuyComlete ? (float)(BrixTime.Today.AddDays(Days - Today + 1) - BrixTime.Now).TotalSeconds : 0;

    /// <summary>The day of the card, 1 for that on which it was bought; 0 without one.</summary>
    private static int Today
    {
        get
        {
            if (begun.Value.Length == 0) return 0;
            if (!DateTime.TryParseExact(begun.Value, Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day))
            {
                Stage.Current.Log.Warn($"The monthly card was bought at \"{begun.Value}\": that counts as today.");
                Begin(day = BrixTime.Now);
            }
            long saved = GameTimeManager.GetTimeStamp(day), counted = Moment.Begin(begun.Name, saved, GameTimeManager.GetNowTimeStamp());
            int today = Math.Max((BrixTime.Today - GameTimeManager.GetDateTime(counted).Date).Days, 0) + 1;
            // One bought while the clock was ahead is over once all of its days are paid, or it would begin anew when that date comes.
            return today < Days && Taken(Days) == 1 && Enumerable.Range(1, Days).All(static day => Taken(day) == 1) ? Days + 1 : today;
        }
    }

    /// <summary>Takes what this day pays.</summary>
    public void GetCurRewards()
    {
        if (!isTodayHasRewards) return;
        Take(Today, 1);
        foreach (var part in Daily) Rewards.Give(part, "MonthlyCard");
        Stage.Current.News.Tell(new MonthlyCardPaid(Today));
    }

    /// <summary>The card that the saves know counts its own days: its date may lie ahead for good.</summary>
    public override bool LastsSince(DateTime purchase) => begun.Value == Write(purchase) ? isBuyComlete : (BrixTime.Today - purchase.Date).Days < Days;

    protected override void Give()
    {
        for (int day = 1; day <= Days; day++) Take(day, 0);
        Begin(Store.Instance.LastPurchase(productId) ?? BrixTime.Now);
        base.Give();
    }

    private static void Begin(DateTime now) => begun.Value = Write(now);
    private static string Write(DateTime time) => time.ToString(Format, CultureInfo.InvariantCulture);
    private static int Taken(int day) => PlayerPrefsDictionary.GetInt($"monthlyCard_day_reward_{day}", 0);
    private static void Take(int day, int isTaken) => PlayerPrefsDictionary.SetInt($"monthlyCard_day_reward_{day}", isTaken);
}
