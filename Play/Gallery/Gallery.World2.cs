namespace Play;

public static partial class Gallery
{
    /// <summary>All of the bright world at once.</summary>
    [Wide]
    public static void Overview(Stage stage)
    {
        stage.Load(() => Scenes.Open(LoadingManager.FirstWorld));
        stage.Play(seconds: 90);
        CameraManager.Instance.Active = false;
        GameManager.Instance.mainUI?.Active = false;
        (stage.Camera.Target, stage.Camera.Size) = (new(-2, 0, 1), 44);
    }
}
