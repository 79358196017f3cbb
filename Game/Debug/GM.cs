namespace Game;

/// <summary>
/// What a developer can switch while playing. The switches outlive a change of worlds and are never saved. They are read and set
/// like static fields, but belong to the running game: so they are references to fields of the one instance.
/// </summary>
public sealed partial class GM : SingleInstance<GM>
{
    private bool fakeShop, oneKey, allDirectors, follows, hasTarget, hidesBuildings, showsMoney = true, showsStamina, hidesStamina, endlessMerge;
    private int extraDays = new Saved<int>("GM_Next_day", 0).Value;
    private Vector3 restingAngles, angles;

    public GM() => Node.Survives = true;

    /// <summary>Purchases are played instead of charged.</summary>
    public static ref bool isOpenFakeShop => ref Instance.fakeShop;

    /// <summary>Upgrades cost nothing and take no time.</summary>
    public static ref bool oneKeyUpgrade => ref Instance.oneKey;

    /// <summary>Directors without a saved level start at level 1.</summary>
    public static ref bool IsUnlockDirector => ref Instance.allDirectors;

    /// <summary>A tap picks what the camera follows.</summary>
    public static ref bool isGMCameraFollow => ref Instance.follows;

    /// <summary>Something has been picked, and dragging turns the camera round it.</summary>
    public static ref bool isOnGMCameraFollow => ref Instance.hasTarget;

    public static ref Vector3 cameraOriginLocalEulerAngles => ref Instance.restingAngles;
    public static ref Vector3 cameraLocalEulerAngles => ref Instance.angles;

    /// <summary>A tap hides a building.</summary>
    public static ref bool showOrHideModelMode => ref Instance.hidesBuildings;

    /// <summary>Money and coins burst from buildings.</summary>
    public static ref bool isShowMoneyRes => ref Instance.showsMoney;

    /// <summary>Nuns always show how tired they are; the second switch hides it always.</summary>
    public static ref bool isShowNunsPhysicalBar => ref Instance.showsStamina;

    public static ref bool isHideNunsPhysicalBar => ref Instance.hidesStamina;

    /// <summary>Days added to the number of the day.</summary>
    public static ref int GmDay => ref Instance.extraDays;

    /// <summary>The merge events show no end.</summary>
    public static ref bool isOpenOktoberfest => ref Instance.endlessMerge;
}
