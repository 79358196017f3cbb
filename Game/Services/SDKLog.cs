namespace Game;

/// <summary>Everything that is reported about a game, one method an event.</summary>
public static partial class SDKLog
{
    private static string World => GameManager.Instance.WorldLog;

    /// <summary>An event that is one text of parts joined by colons.</summary>
    public static void DesignEvent(string placement) => Analytics.Instance.Send(placement);

    /// <summary>An event with properties: a name and its value, and so on.</summary>
    public static void SDKTDLog(string eventName, params object[] values)
    {
        if (values.Length % 2 == 0) Analytics.Instance.Send($"{eventName} {string.Join(", ", values.Chunk(2).Select(pair => $"{pair[0]}={pair[1]}"))}");
        else Stage.Current.Log.Error($"The event {eventName} has a property without a value.");
    }
}
