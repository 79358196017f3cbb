namespace Net;

// It tells the server that somebody is there and brings back its time. A player who is looking at something else may be silent.
public sealed partial class ClientService
{
    private CancellationTokenSource? heartbeat;
    private volatile bool isPauseHearBeat;

    public void PauseHearBeat(bool isPause) => isPauseHearBeat = isPause;

    private void StartHeartbeat()
    {
        StopHeartbeat();
        if (netChannel is null) return;
        isPauseHearBeat = false;
        heartbeat = new CancellationTokenSource();
        _ = HeartbeatLoop(netChannel, heartbeat.Token);
    }

    private void StopHeartbeat()
    {
        heartbeat?.Cancel();
        heartbeat = null;
    }

    private async Task HeartbeatLoop(WebSocketChannel channel, CancellationToken token)
    {
        while (!token.IsCancellationRequested)
        {
            bool isResting = isPauseHearBeat;
            if (!isResting) channel.Write(new HearBeat { ClientTimeTick = DateTime.UtcNow.Ticks, UniId = NextId() });
            await Task.Delay(isResting ? limits.Rest : limits.Heartbeat, limits.Clock, token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }
}
