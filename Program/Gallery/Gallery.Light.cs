namespace Play;

// The same room in other light and from other distances.
public static partial class Gallery
{
    public static void Night(Stage stage)
    {
        Room(stage);
        Darken(stage);
    }

    private static void Darken(Stage stage) => Theme.Now.Daylight.Shine(stage.Drawables.Light, Daylight.Night);

    public static void Near(Stage stage)
    {
        Room(stage);
        stage.Camera.Size = 6;
    }

    public static void Far(Stage stage)
    {
        Room(stage);
        stage.Camera.Size = 30;
    }
}
