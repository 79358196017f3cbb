namespace Game;

/// <summary>
/// What a developer can switch while playing. Without the developers' switch (<see cref="Tovik.IsMyDevice"/>) there is nothing to switch it with,
/// and the game is as players have it.
/// </summary>
public sealed class GM : SingleInstance<GM>
{
    private bool unlocksDirectors, picksCameraTarget, isFollowing, hidesBurst, sellsForNothing, levelsByTap, hidesByTap, showsStrength, hidesStrength,
        keepsPanelsAway;

    public GM() => Node.Survives = true;

    /// <summary>Directors without a saved level start at level 1.</summary>
    public static ref bool IsUnlockDirector => ref Instance.unlocksDirectors;

    /// <summary>A tap picks what the camera follows.</summary>
    public static ref bool isGMCameraFollow => ref Instance.picksCameraTarget;

    /// <summary>The camera follows somebody, and a drag turns it about him.</summary>
    public static ref bool isOnGMCameraFollow => ref Instance.isFollowing;

    /// <summary>Money and coins burst from buildings.</summary>
    public static bool isShowMoneyRes { get => !Instance.hidesBurst; set => Instance.hidesBurst = !value; }

    /// <summary>Nuns always show how tired they are; the second switch hides it always.</summary>
    public static ref bool isShowNunsPhysicalBar => ref Instance.showsStrength;

    /// <inheritdoc cref="isShowNunsPhysicalBar"/>
    public static ref bool isHideNunsPhysicalBar => ref Instance.hidesStrength;

    /// <summary>The shop asks for no money.</summary>
    public static ref bool isOpenFakeShop => ref Instance.sellsForNothing;

    /// <summary>A tap on a building raises it.</summary>
    public static ref bool oneKeyUpgrade => ref Instance.levelsByTap;

    /// <summary>A tap on a building hides it, or shows it again.</summary>
    public static ref bool showOrHideModelMode => ref Instance.hidesByTap;

    /// <summary>Nothing comes up by itself: what wants to be admired, and who wants to greet, waits.</summary>
    public static ref bool KeepsPanelsAway => ref Instance.keepsPanelsAway;

    /// <summary>A world begins.</summary>
    public override void Init()
    {
        showsStrength = hidesStrength = false;
        if (Tovik.IsMyDevice()) Equip();
    }

    /// <summary>Brings what developers use into this world.</summary>
    public void Equip() => Stage.Scene!.Add([new SimpleScreenshot(), new FollowCamera(), new FreeCamera(), new HiddenCrowd(), new NetCanvas(), new WorkbenchKey()]);
}
