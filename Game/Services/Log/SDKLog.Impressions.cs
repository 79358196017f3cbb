namespace Game;

// What advertisements pay, in US dollars. The placeholder's pay nothing, and say what they would.
public static partial class SDKLog
{
    private const float WorthTelling = 0.01f;

    private static readonly Saved<float> untold = new("AdRevenueCache", 0);
    private static readonly Saved<int> impressions = new("RewardAdAdImpression", -1), session = new(G.LOGIN_SESSION, 1);

    /// <summary>An advertisement of any kind has been seen and is paid for. It can happen before there is a world.</summary>
    public static void AdImpression(double adrevenue, string unitID, string adnetwork, string adformat, string type)
    {
        impressions.Value = impressions.Value < 0 ? adsAsked.Value : impressions.Value + 1;
        AddUp((float)adrevenue);
        Property[] said =
        [
            ("countAll", impressions.Value), ("adrevenue", adrevenue), ("adecpm", adrevenue * 1000), ("unitID", unitID), ("adnetwork", adnetwork),
            ("adformat", adformat), ("type", type), ("session", session.Value), ("starlevel", StarLevel), ("scene_id", Keys.NowWorld.Value),
            ("milestone", Keys.Milestone.Value), ("day_count", GameTimeManager.GetActualDay()),
        ];
        SDKTDLog("ad_impression", [.. said, .. Event.Skip(1).Take(2)]);
    }

    /// <summary>Fractions of a cent are gathered until they are worth a line.</summary>
    private static void AddUp(float revenue)
    {
        float sum = untold.Value + revenue;
        if (sum >= WorthTelling)
        {
            SDKTDLog("Total_Ads_Revenue_001", ("value", sum), ("currency", "USD"));
            sum = 0;
        }
        untold.Value = sum;
    }
}
