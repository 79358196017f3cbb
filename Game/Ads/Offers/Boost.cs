namespace Game;

/// <summary>Help that lasts for some seconds of play, and goes on where it was when the game is started again.</summary>
public sealed class Boost(string key)
{
    private readonly Saved<float> left = new(key, 0);

    public float SecondsLeft => left.Value;
    public bool IsRunning => left.Value > 0;

    /// <summary>Makes it longer, up to a limit.</summary>
    public void Add(float seconds, float most = float.MaxValue) => left.Value = MathF.Min(left.Value + seconds, most);

    /// <summary>Counts a second of play. True when it was the last one.</summary>
    public bool Pass()
    {
        if (!IsRunning) return false;
        left.Value = MathF.Max(left.Value - 1, 0);
        return !IsRunning;
    }
}
