namespace Game;

public static partial class Styles
{
    public static readonly TextStyle
        Toast = new(25, Colour.White),
        Hint = new(20, Colour.White, Weight.Bold),
        ToastGain = new(25, 0xA4E06A);
}
