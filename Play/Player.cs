using System.Diagnostics;
using Screen;

namespace Play;

/// <summary>Somebody plays the game in a window.</summary>
public static class Player
{
    private const string Title = "Vesper House";

    public static void Play()
    {
        var stage = new Stage(new Clock { Wall = () => DateTime.UtcNow }, new Saves(Saves.PathFor("VesperHouse")));
        stage.Device.OpenPage = static page => Process.Start(new ProcessStartInfo(page) { UseShellExecute = true });
        using var window = Open(stage);
        window.Run();
    }

    /// <summary>The window with the game's very first scene.</summary>
    public static Window Open(Stage stage, Vector2? size = null)
    {
        var quality = Enum.TryParse<Quality>(stage.Saves.Get("Quality", ""), out var wanted) ? wanted : (Quality?)null;
        var window = new Window(stage, Title, size, quality);
        Scenes.Launch();
        return window;
    }
}
