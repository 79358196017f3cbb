namespace Game;

// When the player was there.
public sealed partial class AppMgr
{
    private static readonly Saved<int> firstLoginMark = new(G.IS_FIRST_LOGIN_TIME, 0), loginSession = new(G.LOGIN_SESSION, 0);
    private static readonly Saved<string> loginTime = new(G.LOGIN_TIME, ""), onlineLoginTime = new(G.ONLINE_LOGIN_TIME, "");

    private bool isLogin, firstLogin;

    /// <summary>Whether this is the first run ever. It stays true for the whole run.</summary>
    public static bool IsFirstLogin() => Instance.firstLogin |= !PlayerPrefsDictionary.HasKey(G.FIRST_LOGIN_TIME);

    /// <summary>Marks the run as one that has reached a world.</summary>
    public void Loading()
    {
        if (isLogin) return;
        isLogin = true;
        if (firstLoginMark.Value == 0)
        {
            firstLoginMark.Value = 1;
            Tell(new PlayerArrived());
        }
        loginTime.Value = Now();
        loginSession.Value++;
        OnlineLoginMark();
    }

    private static void OnlineLoginMark() => onlineLoginTime.Value = Now();
    private static string Now() => $"{Stage.Current.Clock.Local.ToBinary()}";
}
