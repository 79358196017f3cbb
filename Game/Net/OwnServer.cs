using Net;

namespace Game;

/// <summary>The server that the program starts for itself, and that ends with it. What it remembers lies beside the save.</summary>
public sealed class OwnServer : Component
{
    private const float BeginsAfter = 5; // even making it takes a moment that a starting game does not have

    // Developers can do without it, have short fairs, or look at what comes later.
    private static readonly Saved<string> mode = new("Server", nameof(FairPace.Weekly));
    private static readonly Saved<int> hoursAhead = new("ServerAhead", 0);

    private readonly TaskCompletionSource<LocalServer> server = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public OwnServer() => Node.Survives = true;

    // No message says how far the player is, but fairs are only for those who have come so far.
    private static bool IsFarEnough => G.dc.gd.baseData.unlockEventSceneEnterStar is > 0 and var needed && StarLevelManager.Instance.GetStarLevel() >= needed;

    protected override void OnCreate()
    {
        if (mode.Value == nameof(ServerType.None)) return;
        (ClientManager.Instance.serverType, ClientManager.Instance.Address) = (ServerType.Dev, server.Task.ContinueWith(static made => made.Result.Start()));
        Hear<StarLevelReached>(_ => OpenFairs());
        Run(Begin());
    }

    private async Routine Begin()
    {
        await Until(static () => !GameManager.IsNull() && GameManager.Instance.isInitComplete && LoadingManager.isLoadSceneFinish);
        await RealSeconds(BeginsAfter);
        var (log, folder) = (Stage.Log, Stage.Saves.Folder);
        var file = folder is null ? null : Path.Combine(folder, "server.json");
        var (pace, ahead) = (mode.Value == nameof(FairPace.InMinutes) ? FairPace.InMinutes : FairPace.Weekly, TimeSpan.FromHours(hoursAhead.Value));
        var (account, player) = (ClientManager.Instance.Account, UserInfoManager.Instance);
        var (name, icon, isNamed) = (player.UserName, player.UserIconId, player.IsNamed);
        _ = Task.Run(() =>
        {
            var told = new Net.Log { eventWarn = text => log.Warn($"[Server]: {text}"), eventError = text => log.Error($"[Server]: {text}") };
            var made = new LocalServer(told, file, pace) { Ahead = ahead };
            if (account.Length > 0 && isNamed) made.Introduce(account, name, icon);
            server.SetResult(made);
        });
        OpenFairs();
    }

    private void OpenFairs()
    {
        if (IsFarEnough) server.Task.ContinueWith(static made => made.Result.OpenFairs());
    }
}
