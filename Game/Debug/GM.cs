namespace Game;

/// <summary>What a developer can switch while playing. There is nothing to switch it with, so the game is as players have it.</summary>
public sealed class GM : SingleInstance<GM>
{
    private static readonly Saved<int> extraDays = new("GM_Next_day", 0);

    /// <summary>Directors without a saved level start at level 1.</summary>
    public static bool IsUnlockDirector => false;

    /// <summary>A tap picks what the camera follows.</summary>
    public static bool isGMCameraFollow => false;

    /// <summary>Money and coins burst from buildings.</summary>
    public static bool isShowMoneyRes => true;

    /// <summary>Nuns always show how tired they are; the second switch hides it always.</summary>
    public static bool isShowNunsPhysicalBar => false;

    public static bool isHideNunsPhysicalBar => false;

    /// <summary>Days added to the number of the day.</summary>
    public static int GmDay => extraDays.Value;

    /// <summary>Takes the taps while the camera follows somebody.</summary>
    public void OnClick(Vector2 pos) { }
}
