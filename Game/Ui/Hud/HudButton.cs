namespace Game;

/// <summary>The way into a feature. It appears when it has been unlocked and the feature exists.</summary>
public class HudButton : MainUITag
{
    private readonly SideButton button;
    private bool hasFeature;

    public HudButton(string name, Picture icon, Func<Phrase> label, string opens = UIName.Null) : base(name)
    {
        hasFeature = UIManager.HasPanel(opens);
        IsUnlock = Active = false;
        OwnSize = new(112, 118);
        Children = [button = new SideButton(icon, label, () => UIManager.Instance.ShowUI(opens)) { Place = Top(6) }];
    }

    /// <summary>What a click does where it is more than to open the panel.</summary>
    public Action Clicks { init => button.Clicked = value; }

    public RedDotTag Dot { init => button.Node.Add(new RedDot(value) { Place = TopRight(-8, -8) }); }

    /// <summary>What flies here when it is gained.</summary>
    public ResourcesType[] Takes { get; init; } = [];

    /// <summary>What begins when it is unlocked.</summary>
    public Action? Unlocked { get; init; }

    public override void SetButton(Action call)
    {
        base.SetButton(call);
        hasFeature = true;
        SetMainObjActive(true);
    }

    public override void SetMainObjActive(bool isActive) => base.SetMainObjActive(isActive && hasFeature);

    public override void Unlock()
    {
        base.Unlock();
        Unlocked?.Invoke();
    }

    protected override void OnStart()
    {
        foreach (var type in Takes) UIEffect.Instance.SignUIEndPosition(type.ToString(), button);
    }
}
