namespace Play;

// The whole bright world with everything in it.
public static partial class Gallery
{
    [Wide]
    public static void Town(Stage stage) => Complete(stage, Themes.Bright, Daylight.Noon);

    /// <summary>The east of the town, from near enough to see what people do.</summary>
    [Wide]
    public static void EastQuarter(Stage stage)
    {
        Town(stage);
        (stage.Camera.Target, stage.Camera.Size) = (new(31, 0, -1), 17);
    }

    [Wide]
    public static void GuestQuarter(Stage stage)
    {
        Town(stage);
        (stage.Camera.Target, stage.Camera.Size) = (new(-9.5f, 0, 32), 25.5f);
    }

    [Wide]
    public static void GuestNight(Stage stage)
    {
        GuestQuarter(stage);
        Darken(stage);
    }

    private static void Complete(Stage stage, Theme theme, float lateness)
    {
        BuyEverything(stage, theme, lateness);
        stage.Play(seconds: 60);
        LookFromAfar(stage);
    }

    private static void Approach(Stage stage, Node hall, Vector3 look, float size) => (stage.Camera.Target, stage.Camera.Size) = (hall.Position + look, size);
}
