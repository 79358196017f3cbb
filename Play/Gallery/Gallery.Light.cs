namespace Play;

// The same room in other light and from other distances.
public static partial class Gallery
{
    public static void Night(Stage stage)
    {
        Room(stage);
        var light = stage.Drawables.Light;
        (light.Sun, light.Sky, light.Ground, light.Backdrop, light.Night) = (0x3A4470, 0x5A6BB0, 0x3A3348, 0x1B2547, 1);
    }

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
