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

    /// <summary>
    /// Switches on what the star level has opened besides the ways into features, which know their level themselves. The world has a list: "4:CanteenRat".
    /// </summary>
    public void OpenByStarLevel() => starUnlocks.RemoveAll(entry =>
    {
        var parts = entry.Split(':');
        return Unlock(parts[1], StarLevelManager.Instance.GetStarLevel() >= float.Parse(parts[0]));
    });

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
        mainUI?.OpenByStars(StarLevelManager.Instance.GetStarLevel());
        OpenByStarLevel();
        MissionCompleteUpdateUI();
        Hear<StarLevelReached>(news =>
        {
            mainUI?.OpenNextByStars(news.Level); // the others follow one by one: see Introductions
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
