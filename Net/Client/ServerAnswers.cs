namespace Net;

/// <summary>Brings each message to where the game expects it. Of the others it wants to hear nothing.</summary>
public static class ServerAnswers
{
    public static void OnRecevieMsg(IClientTo clientTo, Message msg)
    {
        switch (msg)
        {
            case LoginResponse login: clientTo.LoginResponse(login); break;
            case HearBeat beat: clientTo.HeatBeatResponse(beat); break;
            case EventSceneResponse calendar: clientTo.EventSceneResponse(calendar); break;
            case EventSceneDataPush push: clientTo.EventSceneDataPush(push); break;
            case UploadScoreResponse score: clientTo.UploadScoreResponse(score); break;
            case RankingResponse ranking: clientTo.GroupRanksResponse(ranking); break;
            case ChangeUserInfoResponse change: clientTo.ChangeInfoResponse(change); break;
        }
    }
}
