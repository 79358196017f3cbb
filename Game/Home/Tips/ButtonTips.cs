namespace Game;

/// <summary>A small button that pops up when something in the world wants attention. There is one for each kind.</summary>
public sealed class ButtonTips : Button
{
    /// <summary>What a tip is about. The HUD element of the same name has to be unlocked for it to show.</summary>
    public enum TipsType
    {
        None,
        VaultIncomeTips,
        CollectionTips,
        RefurbishTips,
        UnlockBuildTips,
        RatTips,
        LibraryVaultTips,
        MedicalVaultTips,
    }

    private Wait? timer;
    private Action? delayAction, onClickCallback;

    public ButtonTips(TipsType tipsType, Icon icon) : base(Skins.Side)
    {
        Type = tipsType;
        OwnSize = new(84, 84);
        Active = false;
        Clicked = Click;
        Meaning = () => Texts.Tip(tipsType);
        Children = [new Image(icon) { Place = Centre(0, 3, 62, 62) }];
    }

    public TipsType Type { get; }

    /// <summary>One click is enough: the next tip of its kind, in the same place, is about something else.</summary>
    public override object? Deed => null;

    /// <summary>What in the world the tip is about.</summary>
    public Node? RelateObj { get; private set; }

    /// <summary>How long it lets the player notice by himself.</summary>
    public float DelayShowTime { get; init; }

    /// <summary>Asks for a tip. Three are shown at a time, the others wait in order.</summary>
    public static void ShowQueue(TipsType tipsType, Action? onclick = null, Node? relateObj = null) =>
        ButtonTipsManager.Instance.ShowQueue(tipsType, onclick, relateObj);

    /// <summary>Withdraws a tip, whether it is shown, waits or has still to come.</summary>
    public static void Hide(TipsType tipsType) => ButtonTipsManager.Instance.Hide(tipsType);

    /// <summary>Hides a tip when it is about that very thing.</summary>
    public static void CheckTheSameObj(TipsType tipsType, Node relateObj) => ButtonTipsManager.Instance.CheckTheSameObj(tipsType, relateObj);

    /// <summary>Whether it is shown or waits.</summary>
    public static bool HaveQueue(TipsType tipsType) => ButtonTipsManager.Instance.HaveQueue(tipsType);

    internal void Ask(Action? onclick, Node? relateObj, Action show)
    {
        delayAction = () =>
        {
            RelateObj = relateObj ?? RelateObj;
            onClickCallback = onclick ?? onClickCallback;
            show();
        };
        if (DelayShowTime <= 0) Fire();
        else if (timer is null or { IsOver: true }) timer = Every(DelayShowTime, Fire); // it goes on until the tip is withdrawn
    }

    internal void Withdraw()
    {
        timer?.Stop();
        delayAction = null;
    }

    internal void Show()
    {
        if (Active) return;
        Active = true;
        Node.Scale = 0.5f;
        this.ScaleTo(1, 0.25f, Ease.OutBack);
    }

    internal void Hide()
    {
        Active = false;
        RelateObj = null;
    }

    private void Fire()
    {
        var action = delayAction;
        delayAction = null;
        action?.Invoke();
    }

    // The two vaults keep their tips until they are empty.
    private void Click()
    {
        if (Type is not (TipsType.LibraryVaultTips or TipsType.MedicalVaultTips)) ButtonTipsManager.Instance.HideQueue(Type);
        if (GM.isGMCameraFollow) return;
        CameraManager.Instance.CameraFollowStop();
        onClickCallback?.Invoke();
    }
}
