namespace Game;

// What is reported of the house by itself.
public sealed partial class Analytics
{
    private void HearTheHouse()
    {
        Hear<BuildingOpened>(news => SDKLog.UpgradeBuildingEvent(news.Building, 1));
        Hear<BuildingEnlarged>(news => SDKLog.UpgradeBuildingEvent(news.Building, news.Level));
        Hear<DirectorRaised>(news => SDKLog.DirectorLevelEvent(news.Director, news.Level));
        Hear<StarLevelReached>(news => SDKLog.SceneLevel(news.Level));
        Hear<ResourceGained>(gain => SDKLog.AddResourcesEvent(gain.Type, gain.Amount, gain.Channel));
        Hear<ResourceSpent>(cost => SDKLog.DeleteResourcesEvent(cost.Type, cost.Amount, cost.Channel));
    }
}
