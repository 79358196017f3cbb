namespace Game;

/// <summary>What belongs to the program and not to a world. It lives from the start to the end.</summary>
public sealed partial class AppMgr : SingleInstance<AppMgr>
{
    public AppMgr() => Node.Survives = true;

    /// <summary>The last second in which the game ran; so it tells on return when the player left.</summary>
    public long NowTimeStamp { get; private set; }

    public static string GetAppVersion() => Stage.Current.Device.Version;
    public static int GetAppVersionCode() => SDKManager.GetAppVersionCode();

    protected override void OnCreate()
    {
        IsFirstLogin(); // before anything counts this day as the first one
        _ = NotificationManager.Instance;
        Run(FollowTime());
        Listen(Stage.Device.Focused, ChangeFocus);
        Listen(Stage.Device.Paused, ChangePause);
    }

    private async Routine FollowTime()
    {
        while (true)
        {
            NowTimeStamp = GameTimeManager.GetTimeStamp(BrixTime.UtcNow);
            await RealSeconds(1);
        }
    }

    private void ChangeFocus(bool focus)
    {
        GameTimeManager.Instance.ApplicationFocus(focus);
        if (focus) OnlineLoginMark();
    }

    /// <summary>After a long pause the world is loaded anew, as at a start, but never during a film: what that brings is given in this world.</summary>
    private void ChangePause(bool pause)
    {
        if (pause || GameManager.IsNull() || Stage.Clock.Speed == 0
            || GameTimeManager.GetTimeStamp(BrixTime.UtcNow) - NowTimeStamp < G.dc.gd.baseData.AppColdStartTime) return;
        NowTimeStamp = GameTimeManager.GetTimeStamp(BrixTime.UtcNow);
        GameManager.Instance.SwitchScene(GameManager.Kind.HomeWorld);
    }
}
