namespace Net;

/// <summary>All that the game can ask of its server. Nothing here waits for it: what the server says, <see cref="IClientTo"/> is told.</summary>
/// <inheritdoc cref="ClientService"/>
public sealed class ServerRequests(IClientTo clientTo, Task<Uri> server, SynchronizationContext game, Limits limits, Log log)
{
    private readonly ClientService client = new(server, game, limits, log) { OnReciveMsg = message => ServerAnswers.OnRecevieMsg(clientTo, message) };

    /// <summary>There is a line, and nobody has logged in on it yet.</summary>
    public Action? OnConnected { init => client.OnConnected = value; }

    /// <summary>The line has ended, or several attempts have brought none.</summary>
    public Action? OnDisconnected { init => client.OnDisconnected = value; }

    public bool isConnectServer => client.IsConnected;

    public void ConnectServer() => client.Start();

    /// <summary>Tries anew if there is no line. It does no harm to ask too often.</summary>
    public void ReconnectServer() => client.Reconnect();

    public void PauseHearBeat(bool isPause) => client.PauseHearBeat(isPause);

    public void Login(string guestId, string deviceId, string packageName, string packageVersion)
    {
        var ending = deviceId[^Math.Min(4, deviceId.Length)..]; // both whole ids together let anybody in
        log.Debug($"Logging in as {guestId} on ...{ending} with {packageName} {packageVersion}");
        client.LoginServer(deviceId, guestId, packageName, packageVersion, platform: "android", platformToken: "");
    }

    public void EventSceneDataRes() => client.EventSceneData();

    public void UploadScore(long eventSceneCode, string score) => client.UploadScoreReq(eventSceneCode, score);

    /// <summary>False if there is no server to ask.</summary>
    public bool ChangeUserInfo(string newName, int newIcon)
    {
        client.ChangeUserInfo(newName, newIcon);
        return isConnectServer;
    }

    /// <summary>The program ends: nothing works after this, the log included.</summary>
    public void Stop()
    {
        client.Stop();
        log.Shutdown();
    }
}
