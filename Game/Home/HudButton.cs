namespace Game;

/// <summary>
/// The way into a feature. It says itself what opens it, and appears when that has happened.
/// Where it stands is its kind: on the desk, on the key rack or among the offers.
/// </summary>
public abstract class HudButton : MainUITag
{
    private readonly Saved<bool> isKnown;
    private readonly Action clicked;

    /// <param name="clicked">What a press does: mostly it opens a panel.</param>
    protected HudButton(string name, Picture icon, Func<Phrase> label, Action clicked) : base(name)
    {
        (Icon, Label, this.clicked) = (icon, label, clicked);
        isKnown = new($"hud_known_{name}", false);
        IsUnlock = Active = false;
    }

    public Picture Icon { get; }
    public Func<Phrase> Label { get; }

    /// <summary>The star level that opens it. Without one somebody else does: a table, a task or its feature.</summary>
    public int Star { get; init; }

    /// <summary>The star level from which it is of use, where it only announces something until then.</summary>
    public int UsefulFrom { get => Math.Max(field, Star); init; }

    /// <summary>Only players of the second group of this experiment have it.</summary>
    public string? Experiment { get; init; }

    /// <summary>What says that something waits there.</summary>
    public RedDotTag Dot { get; init; }

    /// <summary>Something new is there, where no dot says so.</summary>
    public Func<bool>? HasNews { get; init; }

    /// <summary>What flies here when it is gained.</summary>
    public ResourcesType[] Takes { get; init; } = [];

    /// <summary>What begins when it is unlocked.</summary>
    public Action? Unlocked { get; init; }

    /// <summary>Whether there is any use for it now, where what it leads to lasts for a while.</summary>
    public Func<bool> IsOn { get; init; } = static () => true;

    /// <summary>Whether it has been unlocked, and what it leads to is on.</summary>
    public bool IsThere => IsUnlock && IsOn();

    public override bool IsNew => IsThere && !IsKnown;

    /// <summary>That star level opens it, and it is still closed. What has been used stays open, though newcomers may need more stars.</summary>
    public bool IsDue(int level) => !IsUnlock && Star > 0 && (Star <= level || IsKnown) && IsDealt;

    /// <summary>How many things wait there.</summary>
    public int Waiting() => Dot != RedDotTag.None ? RedDotMgr.Instance.Waiting(Dot) : HasNews?.Invoke() == true ? 1 : 0;

    public void Press()
    {
        isKnown.Value = true;
        clicked();
    }

    /// <summary>Comes to where it can be seen for a moment: something flies to it, or a finger is about to point at it.</summary>
    public virtual void ComeForward(float seconds = 2) { }

    public override void Unlock()
    {
        if (!IsDealt) return;
        base.Unlock();
        Unlocked?.Invoke();
    }

    /// <summary>The player is among those who have it.</summary>
    protected bool IsDealt => Experiment is null || AbTest.IsBTest(Experiment);

    /// <summary>The player has pressed it before.</summary>
    public bool IsKnown => isKnown.Value;

    protected override void OnStart()
    {
        foreach (var type in Takes) UIEffect.Instance.SignUIEndPosition(type.ToString(), this);
    }
}
