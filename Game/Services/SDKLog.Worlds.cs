namespace Game;

// Coming back and going from world to world.
public static partial class SDKLog
{
    private static readonly Saved<string> activeStarTime = new("ActiveStarTime", "");

    public static void FirstLogin()
    {
        DesignEvent("FirstInGame");
        SDKTDLog("first_inGame");
    }

    public static void Login(int day)
    {
        DesignEvent($"Login:{day}");
        SDKTDLog("login", "day", day);
    }

    /// <summary>Once for every world.</summary>
    public static void FirstEnterScenes()
    {
        string key = World + "Enter";
        if (PlayerPrefsDictionary.GetInt(key, 0) != 0) return;
        PlayerPrefsDictionary.SetInt(key, 1);
        DesignEvent($"{World}:enter");
    }

    /// <summary>The player can travel for the first time.</summary>
    public static void SDKLogGameUnlockMap() => DesignEvent("UnlockMap");

    /// <summary>Remembers when the visit to an event began.</summary>
    public static void InitActiveStarTime()
    {
        if (activeStarTime.Value.Length == 0) activeStarTime.Value = $"{GameTimeManager.GetNowTimeStamp()}";
    }

    public static void SceneLevel(int level)
    {
        DesignEvent($"SceneLevel:{level}");
        SDKTDLog("scene_upgrade", "scene_id", GameManager.Instance.WorldId, "starlevel", level);
    }
}
