namespace Game;

/// <summary>Everything that is reported about a game, one method an event. Its name and its values are here and nowhere else.</summary>
public static partial class SDKLog
{
    private static int WorldId => GameManager.Instance.WorldId;
    private static int StarLevel => StarLevelManager.Instance.GetStarLevel();
    private static string World => GameManager.Instance.WorldLog;

    /// <summary>Which event it is that goes on here; nothing at home, and before there is a world.</summary>
    private static Property[] Event => !GameManager.IsNull() && GameManager.Kind.IsEvent ? EventContext(WorldId) : [];

    /// <summary>Milestones reached in this world.</summary>
    private static int Milestones => PlayerPrefsDictionary.GetInt(G.MILESTONENUM + WorldId, 0);

    /// <summary>An event that is one text of parts joined by colons.</summary>
    public static void DesignEvent(string placement) => Analytics.Instance.Send(placement);

    /// <summary>An event with properties.</summary>
    public static void SDKTDLog(string eventName, params ReadOnlySpan<Property> properties) => Analytics.Instance.Send(eventName, properties);

    /// <summary>An event that says more in event worlds.</summary>
    private static void InWorld(string eventName, params ReadOnlySpan<Property> properties) =>
        SDKTDLog(eventName, [.. properties, .. Event]);

    /// <summary>How a reward was multiplied.</summary>
    public static string GetMultipleRewardTag(int multiple) => multiple switch
    {
        2 => AdsManager.Instance.playAdMode,
        3 => "UseDiamonds",
        _ => GameGAEvent.NORMAL,
    };
}
