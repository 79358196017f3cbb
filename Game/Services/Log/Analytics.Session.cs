namespace Game;

// Who plays, what he was dealt, and from when to when.
public sealed partial class Analytics
{
    private static readonly Saved<string> installation = new("installation", "");

    /// <summary>Tells one copy of the game from the others: a random number made when it was first started, and nothing of the machine.</summary>
    public static string Installation
    {
        get
        {
            if (installation.Value.Length == 0) installation.Value = $"{Guid.NewGuid():N}";
            return installation.Value;
        }
    }

    /// <summary>1.0.5(17), for example.</summary>
    public static string Build => $"{AppMgr.GetAppVersion()}({AppMgr.GetAppVersionCode()})";

    private async Routine ReportSession()
    {
        if (installation.Value.Length == 0) Send("app_install", ("installation", Installation));
        Send("app_start", ("installation", Installation), ("build", Build));
        await Until(() => SDKGAAnalytics.isLoadAbFinish);
        Send("user_set", [.. Experiment.All.Select(experiment => (Property)(experiment.Remote, AbData.GetABValue(experiment.Local)))]);
    }
}
