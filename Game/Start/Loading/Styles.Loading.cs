namespace Game;

public static partial class Styles
{
    public static readonly TextStyle Logo = new(76, 0xFFE9B0) { Outline = Palette.Ink, Thickness = 14 };
}
