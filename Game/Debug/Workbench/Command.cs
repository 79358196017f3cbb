namespace Game;

/// <summary>Something a developer does with one press. The label says what the next press will do.</summary>
public sealed record Command(Func<string> Label, Action Do)
{
    public Command(string label, Action act) : this(() => label, act) { }

    /// <summary>Turns something on or off.</summary>
    public Command(string on, string off, Func<bool> isOn, Action<bool> turn) : this(() => isOn() ? off : on, () => turn(!isOn())) { }

    /// <summary>Where it is impossible, as in a world without that building, its button is grey.</summary>
    public Func<bool> IsPossible { get; init; } = static () => true;
}

/// <summary>A number a developer sets by pulling a knob.</summary>
public sealed record Dial(Func<float, string> Label, float Least, float Most, float Value, Action<float> Turn);

/// <summary>Commands that belong together.</summary>
public sealed record Drawer(string Name, params Command[] Commands)
{
    public Dial[] Dials { get; init; } = [];
}
