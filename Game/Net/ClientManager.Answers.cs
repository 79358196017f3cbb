using Net;
using Server.Proto;

namespace Game;

// What the server says, and who in the game takes it in. An answer without its content is worth nothing, and a server can be wrong.
public sealed partial class ClientManager : IClientTo
{
    private const int LongestId = 64, MostEvents = 20;

    // A time outside was never meant, and the calendar ends somewhere.
    private static readonly DateTime Earliest = new(2000, 1, 1, 0, 0, 0, DateTimeKind.Utc), Latest = new(9000, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    private static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(1); // for an answer

    private int lastRanking;

    private static UserInfoManager Profile => UserInfoManager.Instance;

    void IClientTo.LoginResponse(LoginResponse response)
    {
        if (response is not { Code: 0, UserInfo: { GuestId.Length: > 0 and <= LongestId } user })
        {
            isRefused = response.Code != 0;
            Stage.Log.Error($"The login has failed with code {response.Code}.");
            return;
        }
        isLoginServer = true;
        guest.Value = user.GuestId;
        if (loginCount++ == 0) // later the player may know better than the server
        {
            if (!Profile.IsHeadUnsent) Profile.SetNewUserHead(user.CustomIcon);
            if (user.CustomId is { Length: > 0 } name) Profile.SetNewUserName(Cut(name));
            Profile.SetNewUserID(user.GuestId);
        }
        EventSceneData();
    }

    // The server has read its clock at some moment between the question and now. A time that fits goes on, so that a slow line never sets it back.
    void IClientTo.HeatBeatResponse(HearBeat response)
    {
        if (Read(response.ServerTimeTick) is not { } earliest) return;
        var latest = earliest.AddTicks(Math.Clamp(DateTime.UtcNow.Ticks - response.ClientTimeTick, 0, LongestWait.Ticks));
        var now = ServerTime.Instance.NowUtc;
        ServerTime.Instance.SyncServerTime(now < earliest ? earliest : now > latest ? latest : now);
    }

    void IClientTo.EventSceneResponse(EventSceneResponse response)
    {
        if (response.Code != 0) return;
        foreach (var data in (response.Data ?? []).Take(MostEvents)) Announce(data);
    }

    void IClientTo.EventSceneDataPush(EventSceneDataPush push)
    {
        if (push.DataStatus is -1 or 0) Announce(push.Data);
    }

    void IClientTo.UploadScoreResponse(UploadScoreResponse response)
    {
        if (response.Code != 0) Stage.Log.Info($"The score was refused with {response.Code}: {response.Description}");
    }

    void IClientTo.GroupRanksResponse(RankingResponse response)
    {
        if (response is not { Code: 0, UserRank: { } user, GroupRanks: { } group }) return;
        if (response.UniId > 0 && response.UniId < lastRanking) return; // a newer question has been answered first
        if (user.GuestId != Profile.UserID && user.GuestId != guest.Value) // the two may differ after a new login
        {
            Stage.Log.Warn($"The ranking of {user.GuestId} was sent to {Profile.UserID} and is left out.");
            return;
        }
        lastRanking = Math.Max(lastRanking, response.UniId);
        var player = new PlayerRankMsg(PlayerRankMsg.Own, Profile.UserName, Profile.UserIconId, user.Rank, ReadScore(user));
        Leaderboard?.UpdateLeaderboard(response.EventSceneCode, player,
        [
            .. group.OfType<RankingData>().Select((row, place) =>
                row.GuestId == user.GuestId ? player : new(place + 1, Cut(row.Name ?? ""), row.IconId, row.Rank, ReadScore(row))),
        ]);
    }

    void IClientTo.ChangeInfoResponse(ChangeUserInfoResponse response)
    {
        if (response is { Code: 0, UserName: { Length: > 0 } name }) Profile.ResponseChangeInfo(Cut(name), response.UserIcon);
        else Profile.ResponseChangeInfoError();
    }

    private void Announce(EventData? data)
    {
        if (data is null || Read(data.StartTime) is not { } start) return;
        Calendar?.SetEventSceneData(data.EventCode, data.ID, data.ArgID, start,
            (int)data.ComingSoon, (int)data.Duration, (int)data.RewardEnd, (int)data.LimitEnter);
    }

    private static string Cut(string name) => name[..Math.Min(name.Length, UserInfoManager.LongestName)];

    private static Currency ReadScore(RankingData row) => new(IsNumber(row.Score ?? "") ? row.Score : "");

    private DateTime? Read(long ticks)
    {
        if (ticks > Earliest.Ticks && ticks < Latest.Ticks) return new DateTime(ticks, DateTimeKind.Utc);
        Stage.Log.Warn($"The server names a time that cannot be: {ticks}");
        return null;
    }
}
