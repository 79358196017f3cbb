namespace Engine;

/// <summary>A sound that is made from notes when it is first heard.</summary>
public sealed class Clip(Action<Tune> write)
{
    /// <summary>Samples a second, for each of the two ears.</summary>
    public const int Rate = 44_100;

    /// <summary>What is played instead, one after the other, while it is repeated quickly.</summary>
    public Clip[] Next { get; private init; } = [];

    /// <summary>Whether the next one follows however long the pause was.</summary>
    public bool TakesTurns { get; private init; }

    /// <summary>The music steps back while it lasts.</summary>
    public bool IsGreat { get; init; }

    public Clip Then(params Clip[] next) => new(write) { Next = next, IsGreat = IsGreat };
    public Clip InTurnWith(params Clip[] next) => new(write) { Next = next, IsGreat = IsGreat, TakesTurns = true };

    /// <summary>Samples from -1 to 1, left and right in turn. They take a moment to make, on any thread, and belong to the caller.</summary>
    public float[] Render()
    {
        var tune = new Tune();
        write(tune);
        return tune.Render();
    }
}
