namespace Engine;

/// <summary>A widget that shows something by itself.</summary>
public abstract class Graphic : Widget
{
    /// <summary>Colours what it shows; white leaves it as it is.</summary>
    public Colour Tint { get; set => Redraw(ref field, value); } = Colour.White;
}
