namespace Game;

public static partial class Styles
{
    public static readonly TextStyle
        FilmSeconds = new(110, Colour.White) { Outline = Palette.Ink, Thickness = 16 },
        OnCurtain = new(24, Palette.Cream, Weight.Bold);
}
