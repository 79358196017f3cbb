namespace Game;

// What happens in the house while it is open.
public static partial class SDKLog
{
    private static readonly Saved<int> ratsReported = new("RATOVERNUMBER", 1);

    public static void RatsEvent(bool hadHelp) =>
        DesignEvent($"Rat:{StarLevelManager.Instance.curStarLevel}:{WorldId}:{ratsReported.Value++}:{hadHelp}");
}
