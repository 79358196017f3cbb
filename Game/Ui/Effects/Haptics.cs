namespace Game;

/// <summary>Short pulses to be felt, where the device can give them and the player wants them.</summary>
public sealed class Haptics : SingleInstance<Haptics>
{
    /// <summary>How many there were. A desktop cannot do more than count them.</summary>
    public int Pulses { get; private set; }

    public void Selection()
    {
        if (Keys.Haptics.Value) Pulses++;
    }
}
