namespace Game;

// Words on tasks.
public static partial class Styles
{
    public static readonly TextStyle Task = new(19, Palette.Ink, Weight.Bold);
}
