namespace Engine;

/// <summary>A drawing of something of the world, made from its shapes in the style of the icons: flat tones, and one outline all round.</summary>
public sealed class Likeness(Func<Still> sitter) : Picture
{
    public Likeness(Shape shape) : this(() => Still.Of(shape)) { }

    public Still Sitter => field ??= sitter();

    /// <summary>Degrees by which it turns aside, and by which one looks down on it.</summary>
    public float Yaw { get; init; } = 24;
    public float Pitch { get; init; } = 18;

    /// <summary>What is lower is left out: of somebody's bust everything below the chest.</summary>
    public float From { get; init; } = float.MinValue;
}
