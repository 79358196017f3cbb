namespace Game;

// Words over the world.
public static partial class Styles
{
    public static readonly TextStyle
        StarLevel = new(34, Colour.White) { Outline = Palette.Ink, Thickness = 7 },
        Income = new(20, Colour.White) { Outline = Palette.Ink, Thickness = 5 },
        IncomeTimes = Income with { Colour = 0xFFB05C };
}
