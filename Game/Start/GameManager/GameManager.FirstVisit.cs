namespace Game;

// What a world gives to those who are new in it.
public sealed partial class GameManager
{
    private static readonly Saved<int> firstLoginAfterGuide = new(G.FIRST_LOGIN_AFTERNOVICEGUIDE, -1);

    private string FirstVisitKey => G.FIRST_INIT_WORLD + WorldId;

    public bool IsFirstInitGame() => PlayerPrefsDictionary.GetInt(FirstVisitKey, 1) == 1;

    /// <summary>The first money. Until the first visit is over, each start fills it up again but never gives more.</summary>
    public void FirstInitGame()
    {
        if (!IsFirstInitGame()) return;
        var (first, held) = (new Currency(G.dc.gsd.sceneBase.initMoney), G.dc.GetItems(G.MONEY));
        if (held < first) Wallet.Add(ResourcesType.Money, Currency.GetDistanceValue(first, held), nameof(FirstInitGame));
        Kind.Welcome(this);
    }

    /// <summary>The first tokens for the games of an event, which is counted too: once, also when the program ends during the first start.</summary>
    internal void BeginEvent()
    {
        string begun = $"{WorldId}_Begun"; // forgotten with all else of the event
        if (PlayerPrefsDictionary.GetInt(begun, 0) == 1) return;
        PlayerPrefsDictionary.SetInt(begun, 1);
        Wallet.Add(ResourcesType.ThemedGachaCoin, new Currency(G.dc.gsd.sceneBase.initThemedGachaCoin), nameof(FirstInitGame));
        Keys.EventsIn(WorldId).Value++;
    }

    private void FinishFirstVisit() => PlayerPrefsDictionary.SetInt(FirstVisitKey, 0);

    private static void NoteLoginAfterGuide() => firstLoginAfterGuide.Value = firstLoginAfterGuide.Value == -1 ? 1 : 0;

    private void LogFirstEntry()
    {
        if (Worlds.HasBeenIn(WorldId)) return;
        Worlds.NoteEntry(WorldId);
        SDKLog.DesignEvent($"{WorldLog}:start");
    }

    /// <summary>Event worlds do not count.</summary>
    private void RememberHighestWorld()
    {
        if (Keys.HighestWorld.Value < WorldId || WorldKind.Of(Keys.HighestWorld.Value).IsEvent) Keys.HighestWorld.Value = WorldId;
    }
}
