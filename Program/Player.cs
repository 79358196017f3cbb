using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Screen;

namespace Play;

/// <summary>Opens the game in a window, for somebody to play.</summary>
public static class Player
{
    public const string Title = "Vesper House";

    private static readonly List<PosixSignalRegistration> ends = []; // they last as long as the program, or a second one would end it while it saves

    /// <summary>Goes on until the window is closed. False when the game could not be opened.</summary>
    /// <param name="settle">Changes saved settings before they are read.</param>
    public static bool Play(Action<Saves>? settle = null)
    {
        try
        {
            using var saves = new Saves(Saves.PathFor("VesperHouse"));
            settle?.Invoke(saves);
            var stage = NewStage(saves);
            stage.Device.OpenPage = TryOpen;
            using var window = Open(stage);
            foreach (var end in (PosixSignal[])[PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT]) Obey(end, window);
            window.Run();
            return true;
        }
        catch (SavesInUseException fault)
        {
            Console.Error.WriteLine(fault.Message);
            Refuse();
            return false;
        }
    }

    private static bool TryOpen(string page)
    {
        try
        {
            using var reader = Process.Start(new ProcessStartInfo(page) { UseShellExecute = true });
            // What only hands a page on soon tells whether anybody has taken it. A browser itself goes on.
            return reader is null || !reader.WaitForExit(TimeSpan.FromSeconds(0.5)) || reader.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            return false; // there is nothing that reads pages
        }
    }

    /// <summary>With the developer's workbench.</summary>
    public static bool PlayAsDeveloper()
    {
        Environment.SetEnvironmentVariable(Tovik.DeveloperSwitch, "1");
        return Play();
    }

    public static Stage NewStage(Saves saves) => new(new Clock { Wall = () => DateTime.UtcNow }, saves);

    /// <summary>
    /// The window with the game's very first scene. A saved "Quality" says how much work its pictures may be; without one the machine decides.
    /// </summary>
    public static Window Open(Stage stage, Vector2? size = null)
    {
        Scenes.ReadTables();
        var recipes = Scenes.Preload();
        var damaged = Task.Run(DataManager.FindDamaged);
        var window = new Window(stage, Title, size, Enum.TryParse<Quality>(stage.Saves.Get("Quality", ""), out var wanted) ? wanted : null);
        recipes.Wait(); // which takes no time: a window needs much more
        window.Preload(Icons.All.Values, Sounds.All);
        if (damaged.Result is { } table) stage.Screen.Node.Add(new Notice(() => Texts.TableDamaged(table), stage.Device.Quit));
        else Launch(stage);
        stage.Root.Add(new SavesWatch());
        return window;
    }

    /// <summary>Whoever logs out leaves the game as by its own door.</summary>
    private static void Obey(PosixSignal end, Window window) => ends.Add(PosixSignalRegistration.Create(end, order =>
    {
        order.Cancel = true;
        window.Leave();
    }));

    private static void Launch(Stage stage)
    {
        Scenes.Launch();
        stage.Root.Add(new OwnServer());
    }

    private static void Refuse()
    {
        var stage = NewStage(new Saves());
        using var window = new Window(stage, Title);
        stage.Screen.Node.Add(new Notice(Texts.AlreadyRunning, stage.Device.Quit));
        window.Run();
    }
}
