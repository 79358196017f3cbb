namespace Game;

/// <summary>
/// What a developer can switch while playing. Nothing switches it yet, so the game is as players have it. The switches are never saved, and are
/// read and set like static fields, but belong to the running game: so they are references to fields of the one instance.
/// </summary>
public sealed class GM : SingleInstance<GM>
{
    private bool allDirectors, follows, showsMoney = true, showsStamina, hidesStamina;
    private int extraDays = new Saved<int>("GM_Next_day", 0).Value;

    public GM() => Node.Survives = true;

    /// <summary>Directors without a saved level start at level 1.</summary>
    public static ref bool IsUnlockDirector => ref Instance.allDirectors;

    /// <summary>A tap picks what the camera follows.</summary>
    public static ref bool isGMCameraFollow => ref Instance.follows;

    /// <summary>Money and coins burst from buildings.</summary>
    public static ref bool isShowMoneyRes => ref Instance.showsMoney;

    /// <summary>Nuns always show how tired they are; the second switch hides it always.</summary>
    public static ref bool isShowNunsPhysicalBar => ref Instance.showsStamina;

    public static ref bool isHideNunsPhysicalBar => ref Instance.hidesStamina;

    /// <summary>Days added to the number of the day.</summary>
    public static ref int GmDay => ref Instance.extraDays;

    /// <summary>Takes the taps while the camera follows somebody.</summary>
    public void OnClick(Vector2 pos) { }
}
