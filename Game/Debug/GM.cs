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
    public static bool IsUnlockDirector { get => Instance.unlocksDirectors; set => Instance.unlocksDirectors = value; }

    /// <summary>A tap picks what the camera follows.</summary>
    public static bool isGMCameraFollow { get => Instance.picksCameraTarget; set => Instance.picksCameraTarget = value; }

    /// <summary>The camera follows somebody, and a drag turns it about him.</summary>
    public static bool isOnGMCameraFollow { get => Instance.isFollowing; set => Instance.isFollowing = value; }

    /// <summary>Money and coins burst from buildings.</summary>
    public static bool isShowMoneyRes { get => !Instance.hidesBurst; set => Instance.hidesBurst = !value; }

    /// <summary>Nuns always show how tired they are; the second switch hides it always.</summary>
    public static bool isShowNunsPhysicalBar { get => Instance.showsStrength; set => Instance.showsStrength = value; }

    /// <inheritdoc cref="isShowNunsPhysicalBar"/>
    public static bool isHideNunsPhysicalBar { get => Instance.hidesStrength; set => Instance.hidesStrength = value; }

    /// <summary>The shop asks for no money.</summary>
    public static bool isOpenFakeShop { get => Instance.sellsForNothing; set => Instance.sellsForNothing = value; }

    /// <summary>A tap on a building raises it.</summary>
    public static bool oneKeyUpgrade { get => Instance.levelsByTap; set => Instance.levelsByTap = value; }

    /// <summary>A tap on a building hides it, or shows it again.</summary>
    public static bool showOrHideModelMode { get => Instance.hidesByTap; set => Instance.hidesByTap = value; }

    /// <summary>Nothing comes up by itself: what wants to be admired, and who wants to greet, waits.</summary>
    public static bool KeepsPanelsAway { get => Instance.keepsPanelsAway; set => Instance.keepsPanelsAway = value; }

    /// <summary>A world begins.</summary>
    public override void Init()
    {
        showsStrength = hidesStrength = false;
        if (Tovik.IsMyDevice()) Equip();
    }

    /// <summary>Brings what developers use into this world.</summary>
    public void Equip()
    {
        _ = GainLog.Instance; // it hears only what happens from now on
        Stage.Scene!.Add([new SimpleScreenshot(), new FollowCamera(), new FreeCamera(), new HiddenCrowd(), new NetCanvas(), new WorkbenchKey()]);
    }
}
