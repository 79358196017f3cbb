namespace Game;

/// <summary>Finds people to race against.</summary>
public static class RobotManager
{
    /// <summary>Five others, as the ranking knows them.</summary>
    public static Robot[] GetIncentiveRaffleActivityRobot() =>
        [.. UserInfoManager.GetOtherPlayerInfos(5).Select(player => new Robot(player.name, player.icon))];
}
