namespace Game;

/// <summary>Money for the time that a machine skips.</summary>
public sealed class ProductTimeMachine
{
    /// <summary>What one machine pays.</summary>
    public Currency GetRewards() => new();
}
