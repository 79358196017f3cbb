namespace Game;

// Words on things that are bought.
public static partial class Styles
{
    public static readonly TextStyle
        BigEffect = new(26, Palette.Leaf),
        BigHeading = new(34, Palette.Ink),
        BigStar = new(76, Colour.White) { Outline = Palette.Ink, Thickness = 12 },
        Reward = new(58, Colour.White) { Outline = 0x2F6E22, Thickness = 10 };
}
