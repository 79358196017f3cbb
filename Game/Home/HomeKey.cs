namespace Game;

/// <summary>
/// A key of the house: the way into what is only sometimes of use. It hangs on the <see cref="KeyRack"/>, and comes forward beside the world
/// while something waits there, while it is new, and when somebody calls it.
/// </summary>
public sealed class HomeKey : HudButton
{
    private double calledUntil;

    public HomeKey(string name, Picture icon, Func<Phrase> label, Action clicked) : base(name, icon, label, clicked)
    {
        OwnSize = new(84, 84);
        ShownIf = () => IsForward;
        Children = [new SideButton(icon, label, Press) { Children = [new KeyNote(this), new Badge(Waiting)] }];
    }

    /// <summary>What stands below its name: how much is in there, or for how long.</summary>
    public Func<Phrase>? Note { get; init; }

    /// <summary>There is room for it beside the world.</summary>
    internal bool IsForward { get; set; }

    /// <summary>From 0, which can stay on the rack, to 3, which has been called.</summary>
    internal int Urgency => !IsThere ? 0 : calledUntil > Stage.Clock.Real.Now ? 3 : Waiting() > 0 ? 2 : Star > 1 && !IsKnown ? 1 : 0;

    public override void ComeForward(float seconds = 2) => calledUntil = Stage.Clock.Real.Now + seconds;
}

/// <summary>The note of a key, below its name.</summary>
public sealed class KeyNote : Text
{
    public KeyNote(HomeKey key) : base(() => key.Note is { } tell ? tell() : "", Styles.Badge)
    {
        Place = Bottom(-44, 112);
        IsGhost = true;
    }
}

/// <summary>The keys that have come forward: the most urgent ones, and no more than one can take in at a glance.</summary>
public sealed class ForwardKeys : Widget
{
    private const int Most = 3;

    private readonly HomeKey[] keys;

    public ForwardKeys(params HomeKey[] keys)
    {
        this.keys = keys;
        Layout = Column(gap: 54);
        Children = [.. keys];
    }

    protected override void OnUpdate()
    {
        int room = Most;
        for (int urgency = 3; urgency >= 0; urgency--)
            foreach (var key in keys)
                if (key.Urgency == urgency) key.IsForward = urgency > 0 && room-- > 0;
    }
}
