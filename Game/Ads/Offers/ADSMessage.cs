namespace Game;

public sealed partial class GameSceneData
{
    /// <summary>What the world offers for films.</summary>
    public ADSMessage[] adsmessage = [];
}

/// <summary>When something is offered for a film, and for how long. Times are in seconds of play.</summary>
public sealed class ADSMessage
{
    [RowKey] public ADSTag AdsType;

    /// <summary>Until it comes for the first time, or again when nobody wanted it.</summary>
    public int FirstResurrectionTime;

    /// <summary>Until it comes again, also for those who are never shown films.</summary>
    public int ResurrectionTime, noAdsResurrectionTime;

    /// <summary>How much longer each film makes the next wait. A new day forgets them.</summary>
    public float ResurrectionTimeAdd;

    /// <summary>How long it can be had.</summary>
    public float ReadingTime;

    /// <summary>How long it helps.</summary>
    public int EffectiveTime;

    /// <summary>What is not offered beside it.</summary>
    public ADSTag[] CollisionList = [];

    public bool openAds = true;

    /// <summary>Whether it helps the house instead of filling the purse.</summary>
    public bool IsHelp => AdsType is ADSTag.Ads_MoveSpeed or ADSTag.Ads_Civilians or ADSTag.Ads_Hunger or ADSTag.Ads_Candle;
}
