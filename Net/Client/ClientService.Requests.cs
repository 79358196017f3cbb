using System.Collections.Concurrent;

namespace Net;

// Each returns whether there was an answer in time. What it says, the game hears like everything else from the server, even when it is late.
public sealed partial class ClientService
{
    private const int FirstId = 200;

    private readonly ConcurrentDictionary<int, TaskCompletionSource> waiting = [];
    private int lastId = FirstId - 1;

    public Task<bool> LoginServer(string deviceId, string guestId, string packageName, string packageVersion, string platform, string platformToken) =>
        Ask(new LoginRequest
        {
            DeviceId = deviceId,
            PlatformType = platform,
            PlatformToken = platformToken,
            GuestId = guestId,
            ClientVersion = Settings.ClientVerion,
            PackageName = packageName,
            PackageVersion = packageVersion,
            IsNewLogin = guestId.Length == 0,
        });

    public Task<bool> EventSceneData() => Ask(new EventSceneRequest());

    public Task<bool> UploadScoreReq(long code, string score) => Ask(new UploadScore { EventSceneCode = code, Score = score });

    public Task<bool> ChangeUserInfo(string newName, int icon) => Ask(new ChangeUserInfoRequest { NewName = newName, NewIcon = icon });

    private async Task<bool> Ask(Message request)
    {
        if (netChannel is null) return false;
        request.UniId = NextId();
        var answer = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        waiting[request.UniId] = answer; // before it is sent: a server on this machine is quick
        netChannel.Write(request);
        try
        {
            await answer.Task.WaitAsync(limits.Answer, limits.Clock).ConfigureAwait(false);
            return true;
        }
        catch (TimeoutException)
        {
            log.Warn($"No answer to {request.UniId} {request.GetType().Name}");
            return false;
        }
        finally
        {
            waiting.TryRemove(request.UniId, out _);
        }
    }

    // The heartbeat takes its numbers in the background.
    private int NextId() => Interlocked.Increment(ref lastId);
}
