namespace Game;

// What stars and tasks open.
public sealed partial class GameManager
{
    private List<string> starUnlocks = [], taskUnlocks = [];

    /// <summary>What the star level changes in this world.</summary>
    public StarLevelRelationConfig StarRelationData { get; private set; } = new();

    public void GetStarRelationData()
    {
        var rows = G.dc.gsd.starLevelRelationConfigs;
        StarRelationData = rows.TakeWhile(row => row.Level <= StarLevelManager.Instance.GetStarLevel()).LastOrDefault() ?? rows.FirstOrDefault() ?? new();
    }

    /// <summary>Shows what the star level has opened. Buttons know their level themselves; the list of the world has the rest: "4:CanteenRat".</summary>
    public void OpenByStarLevel()
    {
        mainUI?.OpenByStars(StarLevelManager.Instance.GetStarLevel());
        starUnlocks.RemoveAll(entry =>
        {
            var parts = entry.Split(':');
            return Unlock(parts[1], StarLevelManager.Instance.GetStarLevel() >= float.Parse(parts[0]));
        });
    }

    /// <summary>Shows what finished tasks have opened. An entry reads "MissionId:12:MunicipalBtn" or "MissionNumber:5:collectionBtn".</summary>
    public void MissionCompleteUpdateUI() => taskUnlocks.RemoveAll(entry =>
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
        (starUnlocks, taskUnlocks) = ([.. G.dc.gsd.mainUIShowStarDatas], [.. G.dc.gsd.mainUIShowMissionDatas]);
        OpenByStarLevel();
        MissionCompleteUpdateUI();
        Hear<StarLevelReached>(_ =>
        {
            OpenByStarLevel();
            GetStarRelationData();
        });
    }

    private bool Unlock(string element, bool isReached)
    {
        if (isReached) mainUI?.UnlockMainUI(element);
        return isReached;
    }
}
