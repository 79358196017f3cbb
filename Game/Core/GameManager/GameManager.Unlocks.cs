namespace Game;

// What stars and tasks open.
public sealed partial class GameManager
{
    private List<string> MainUI_StarLvList = [], MainUI_MissionList = [];

    /// <summary>What the star level changes in this world.</summary>
    public StarLevelRelationConfig StarRelationData { get; private set; } = new();

    public void GetStarRelationData()
    {
        var rows = G.dc.gsd.starLevelRelationConfigs;
        StarRelationData = rows.TakeWhile(row => row.Level <= GetSceneLevel()).LastOrDefault() ?? rows.FirstOrDefault() ?? new();
    }

    /// <summary>Shows what the star level has opened. Buttons know their level themselves; the list of the world has the rest: "4:CanteenRat".</summary>
    public void StarLvUPUpdateUI()
    {
        mainUI?.OpenByStars(GetSceneLevel());
        MainUI_StarLvList.RemoveAll(entry =>
        {
            var parts = entry.Split(':');
            return Unlock(parts[1], GetSceneLevel() >= float.Parse(parts[0]));
        });
    }

    /// <summary>Shows what finished tasks have opened. An entry reads "MissionId:12:MunicipalBtn" or "MissionNumber:5:collectionBtn".</summary>
    public void MissionCompleteUpdateUI() => MainUI_MissionList.RemoveAll(entry =>
    {
        var parts = entry.Split(':');
        float value = float.Parse(parts[1]);
        return Unlock(parts[2], parts[0] switch
        {
            "MissionId" => MissionManager.Instance.IsRewardMission((int)value),
            "MissionNumber" => MissionManager.Instance.GetMissionFinishNumber(WorldId) >= value,
            _ => false,
        });
    });

    private void MainUIDataInit()
    {
        (MainUI_StarLvList, MainUI_MissionList) = ([.. G.dc.gsd.mainUIShowStarDatas], [.. G.dc.gsd.mainUIShowMissionDatas]);
        StarLvUPUpdateUI();
        if (IsMainScene()) MissionCompleteUpdateUI();
        Hear<StarLevelReached>(_ =>
        {
            StarLvUPUpdateUI();
            GetStarRelationData();
        });
    }

    private bool Unlock(string element, bool isReached)
    {
        if (isReached) mainUI?.UnlockMainUI(element);
        return isReached;
    }
}
