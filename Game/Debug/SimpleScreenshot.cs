namespace Game;

/// <summary>The key K writes a picture of what is to be seen beside the save.</summary>
public sealed class SimpleScreenshot : Component
{
    private const string savePath = "Screenshot.png";

    protected override void OnUpdate()
    {
        if (Stage.Input.Pressed(Key.K)) Stage.Device.PictureWanted = Path.Combine(Stage.Saves.Folder ?? Path.GetTempPath(), savePath);
    }
}
