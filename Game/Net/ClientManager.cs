using Net;

namespace Game;

/// <summary>
/// Speaks to the game server. There is one for as long as the program runs, whatever worlds come and go, and so there is one line.
/// Everything else in the game asks it and waits for nothing: without a server all goes on.
/// </summary>
public sealed partial class ClientManager : SingleInstance<ClientManager>
{
    private const string Package = "vesper.house";

    private static readonly Saved<string> guest = new("brix_client_guest", ""), device = new("brix_client_device", "");

    private ServerRequests? toClient;
    private bool isRefused;

    public ClientManager() => Node.Survives = true;

    /// <summary>Which server to use. With none the game plays alone, and events follow its own table.</summary>
    public ServerType serverType { get; set; }

    /// <summary>Where a server is that no list knows, as soon as it is known.</summary>
    public Task<Uri>? Address { get; set; }

    public Limits Limits { get; init; } = new();

    /// <summary>Who takes in what the server says about events. It asks with <see cref="EventSceneData"/> for what came before it was there.</summary>
    public IEventCalendar? Calendar { get; set; }
    public ILeaderboard? Leaderboard { get; set; }

    /// <summary>There is a line to the server.</summary>
    public bool IsConnected => toClient is { isConnectServer: true };

    /// <summary>What the server called the player at his last login.</summary>
    public string Account => guest.Value;

    /// <summary>The server knows who is playing.</summary>
    public bool isLoginServer { get; private set; }

    /// <summary>How often it has let the player in since the program was started. What was asked for before the last time is lost.</summary>
    public int loginCount { get; private set; }

    /// <summary>Looks for the server again if there is no line.</summary>
    public void ReconnectServer() => toClient?.ReconnectServer();

    /// <summary>Tells the server who is playing. It happens by itself on every new line.</summary>
    public void LoginServer()
    {
        if (toClient is null) return;
        isRefused = false;
        if (device.Value.Length == 0) device.Value = $"{Guid.NewGuid()}"; // nothing of the machine itself is told
        toClient.Login(guest.Value, device.Value, Package, $"{AppMgr.GetAppVersion()}({AppMgr.GetAppVersionCode()})");
    }

    /// <summary>Asks for the events that are on and come next.</summary>
    public void EventSceneData()
    {
        if (isLoginServer) toClient?.EventSceneDataRes();
    }

    /// <summary>Sends what the player has reached, in digits. The ranking is the answer. False if it cannot be sent.</summary>
    public bool TryUpdateRankScore(long eventSceneCode, string rankScore)
    {
        if (!isLoginServer || !IsNumber(rankScore)) return false;
        toClient?.UploadScore(eventSceneCode, rankScore);
        return true;
    }

    /// <summary>Asks for a new name. False if there is nobody to ask.</summary>
    public bool TryChangUserInfo(string newName, int icon) => isLoginServer && toClient is { } server && server.ChangeUserInfo(newName, icon);

    protected override void OnStart()
    {
        ServerTime.Instance.Init();
        Listen(Stage.Device.Focused, ChangeFocus);
        Listen(Stage.Device.Quitting, () => toClient?.Stop());
        if (serverType != ServerType.None) Run(Connect());
    }

    // One that is still being started is waited for: until then there is nothing to do, and the game has enough of it.
    private async Routine Connect()
    {
        await Until(() => Address is not { IsCompleted: false });
        toClient = new ServerRequests(this, Address ?? Task.FromResult(new Uri(Settings.LoadConfig(serverType).websocketUrl)), Stage.Work, Limits, OpenLog())
        {
            OnConnected = LoginServer,
            OnDisconnected = () => isLoginServer = false,
        };
        toClient.ConnectServer();
        await Care(toClient);
    }

    private async Routine Care(ServerRequests server)
    {
        for (int minute = 1;; minute++)
        {
            await RealSeconds(60); // a player may not look away for hours, so his coming back cannot be the only reason to call again
            if (!server.isConnectServer) server.ReconnectServer();
            else if (!isLoginServer && !isRefused) LoginServer(); // the last time nobody has answered
            else if (minute % 60 == 0) EventSceneData(); // a game can be left open for weeks
        }
    }

    private void ChangeFocus(bool hasFocus)
    {
        toClient?.PauseHearBeat(!hasFocus);
        if (hasFocus) ReconnectServer();
        else ServerTime.Instance.Save();
    }

    private Net.Log OpenLog()
    {
        var log = Stage.Log;
        return new()
        {
            eventDebug = text => log.Info($"[Client]: {text}"),
            eventInfo = text => log.Info($"[Client]: {text}"),
            eventWarn = text => log.Warn($"[Client]: {text}"),
            eventError = text => log.Error($"[Client]: {text}"),
        };
    }

    private static bool IsNumber(string score) =>
        score.Split('.') is { Length: <= 2 } parts && parts.All(static part => part.Length > 0 && part.All(char.IsAsciiDigit));
}
