namespace Play;

// All drawings at a glance.
public static partial class Gallery
{
    /// <summary>Every icon with its name, on the colour of a card.</summary>
    [Wide]
    public static void Drawings(Stage stage) => LayOut(stage, Layout.Grid(columns: 22, gap: 7, padding: 14),
        Icons.All.OrderBy(icon => icon.Key, StringComparer.Ordinal).Select(icon => new Widget
        {
            OwnSize = new(60, 72),
            Children =
            [
                new Image(icon.Value) { Place = Place.Top(0, 54, 54) },
                new Text(icon.Key, new TextStyle(11, Palette.Ink, Weight.Bold)) { Place = Place.Bottom(0, 64) },
            ],
        }));
}
