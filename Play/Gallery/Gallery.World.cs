namespace Play;

public static partial class Gallery
{
    /// <summary>The world in which every player begins, a minute after it has opened.</summary>
    public static void World(Stage stage)
    {
        stage.Load(() => Scenes.Open(LoadingManager.FirstWorld));
        stage.Play(seconds: 60);
    }
}
