namespace Engine;

/// <summary>How words look: size, colour and the outline that keeps them readable on anything.</summary>
public sealed record TextStyle(float Size, Colour Colour, Weight Weight = Weight.ExtraBold)
{
    public Colour Outline { get; init; }
    public float Thickness { get; init; }
}
