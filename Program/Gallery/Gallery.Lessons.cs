namespace Play;

public static partial class Gallery
{
    /// <summary>The player comes to the snowy world for the first time.</summary>
    public static void SnowLesson(Stage stage) => Teach(stage, seconds: 14);

    /// <summary>A newcomer is to call one more nun there.</summary>
    public static void SnowLessonNun(Stage stage) => Teach(stage, seconds: 22);

    private static void Teach(Stage stage, float seconds)
    {
        stage.Saves.Set(Keys.NowWorld.Name, Worlds.Snow);
        Scenes.Launch();
        stage.Play(seconds);
    }
}
