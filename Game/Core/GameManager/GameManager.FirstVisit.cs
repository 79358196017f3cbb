namespace Game;

// What a world gives to those who are new in it.
public sealed partial class GameManager
{
    private static readonly Saved<int> maxWorldVisited = new("MaxWord", 0), firstLoginAfterGuide = new("first_login_afterNoviceGuide", -1);

    private string FirstVisitKey => G.FIRST_INIT_WORLD + WorldId;

    public bool IsFirstInitGame() => PlayerPrefsDictionary.GetInt(FirstVisitKey, 1) == 1;

    /// <summary>The first money. Who leaves before his first visit is over gets it again.</summary>
    public void FirstInitGame()
    {
        if (!IsFirstInitGame()) return;
        AddResource(ResourcesType.Money, new Currency(G.dc.gsd.sceneBase.initMoney), nameof(FirstInitGame));
        if (IsMainScene()) return;
        AddResource(ResourcesType.ThemedGachaCoin, new Currency(G.dc.gsd.sceneBase.initThemedGachaCoin), nameof(FirstInitGame));
        string runs = $"event_number{WorldId}";
        PlayerPrefsDictionary.SetInt(runs, PlayerPrefsDictionary.GetInt(runs, 0) + 1);
    }

    private void FinishFirstVisit() => PlayerPrefsDictionary.SetInt(FirstVisitKey, 0);

    private static void NoteLoginAfterGuide() => firstLoginAfterGuide.Value = firstLoginAfterGuide.Value == -1 ? 1 : 0;

    private void LogFirstEntry()
    {
        string key = $"FirstInToWord_{WorldId}";
        if (PlayerPrefsDictionary.GetInt(key, 0) != 0) return;
        PlayerPrefsDictionary.SetInt(key, 1);
        SDKLog.DesignEvent($"{WorldLog}:start");
    }

    /// <summary>Event worlds do not count.</summary>
    private void RememberHighestWorld()
    {
        if (maxWorldVisited.Value < WorldId || maxWorldVisited.Value > FirstEventWorld) maxWorldVisited.Value = WorldId;
    }
}
