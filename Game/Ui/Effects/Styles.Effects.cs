namespace Game;

public static partial class Styles
{
    public static readonly TextStyle Gain = new(64, Palette.Sun) { Outline = Palette.Ink, Thickness = 12 };
}
