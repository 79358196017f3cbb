namespace Engine;

/// <summary>A sound, made from notes when it is first heard and kept from then on.</summary>
public sealed class Clip(Action<Tune> write)
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 44_100;

    private readonly Lazy<float[]> samples = new(() =>
    {
        var tune = new Tune();
        write(tune);
        return tune.Render();
    });

    /// <summary>From -1 to 1. Making them takes a moment, which any thread may spend.</summary>
    public float[] Samples => samples.Value;
}
