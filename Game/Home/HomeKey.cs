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
    internal bool HasRoom { get; set; }

    /// <summary>It hangs beside the world. What has been called does so without taking anybody's room.</summary>
    internal bool IsForward => HasRoom || (IsThere && calledUntil > Stage.Clock.Real.Now);

    /// <summary>From 0, which can stay on the rack, to 2, where something waits.</summary>
    internal int Urgency => !IsThere ? 0 : Waiting() > 0 ? 2 : Star > 1 && !IsKnown ? 1 : 0;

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

/// <summary>Lets keys come forward: the most urgent ones, and no more than one can take in at a glance. Among equals those stay who are there.</summary>
public sealed class ForwardKeys(HomeKey[] keys) : Component
{
    private const int Most = 3;

    protected override void OnUpdate()
    {
        int room = Most;
        for (int urgency = 2; urgency >= 0; urgency--)
        {
            Choose(urgency, areThere: true);
            Choose(urgency, areThere: false);
        }

        void Choose(int urgency, bool areThere)
        {
            foreach (var key in keys)
                if (key.HasRoom == areThere && key.Urgency == urgency) key.HasRoom = urgency > 0 && room-- > 0;
        }
    }
}
