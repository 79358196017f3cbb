namespace Net;

/// <summary>What the game is told by the server, on its own thread.</summary>
public interface IClientTo
{
    void LoginResponse(LoginResponse response);
    void HeatBeatResponse(HearBeat response);
    void EventSceneResponse(EventSceneResponse response);
    void UploadScoreResponse(UploadScoreResponse response);
    void GroupRanksResponse(RankingResponse response);
    void EventSceneDataPush(EventSceneDataPush push);
    void ChangeInfoResponse(ChangeUserInfoResponse response);
}
