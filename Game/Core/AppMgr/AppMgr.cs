namespace Game;

/// <summary>What belongs to the program and not to a world. It lives from the start to the end.</summary>
public sealed partial class AppMgr : SingleInstance<AppMgr>
{
    public AppMgr() => Node.Survives = true;

    public static bool isFocus => Stage.Current.Device.HasFocus;
    public static bool isPause => Stage.Current.Device.IsPaused;

    public static string GetAppVersion() => Stage.Current.Device.Version;
    public static int GetAppVersionCode() => SDKManager.GetAppVersionCode();

    /// <summary>Seconds on the clock on the wall.</summary>
    public static long GetNowTimeStamp() => (long)Math.Round((Stage.Current.Clock.Local - DateTime.UnixEpoch).TotalSeconds);
}
