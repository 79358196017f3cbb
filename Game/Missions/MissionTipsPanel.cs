namespace Game;

/// <summary>The tips about tasks over the world. None are shown.</summary>
public static class MissionTipsPanel
{
    public static void HideAllMissionTips() { }
    public static void HideTipsGroupAnimation(float duration) { }
}
