namespace Engine;

/// <summary>Something to be seen in the world: in its own colours or tinted, whole or faded.</summary>
public abstract class Visible : Component
{
    /// <summary>Mixed into its own colours as far as its A goes: <c>Palette.Ice.Fade(0.5f)</c> is half frozen.</summary>
    public Colour Tint { get; set; }

    public float Opacity { get; set; } = 1;

    /// <summary>Whether it looks as it was made, which is cheapest.</summary>
    public bool IsPlain => Tint.A == 0 && Opacity >= 1;
}
