using System.Diagnostics;
using Play;
using Screen;

namespace Bench;

/// <summary>How long the game stands still when a panel opens, whichever it is.</summary>
public static class Panels
{
    private const int Opening = 15, Times = 2;
    private const float Frame = 1 / 60f, Closing = 0.75f;

    /// <summary>All but the one that has nothing to show until a unit has been bought.</summary>
    private static IEnumerable<Type> All => UIManager.Panels.Where(panel => panel != typeof(UpgradeEffectBg));

    /// <summary>The panel of a house whose slowest picture takes longest, the first time or later, and how many milliseconds that is.</summary>
    public static (string Name, double Milliseconds) FindSlowestAtHome()
    {
        var stage = Player.NewStage(new Saves());
        NoviceGuidance.Skip(Worlds.First);
        RatingPrompt.Skip(Worlds.First);
        using var window = Player.Open(stage, new(750, 1334));
        do stage.Frame(Frame);
        while (!LoadingManager.isLoadingFinish || !LoadingManager.isLoadSceneFinish);
        return FindSlowest(stage, window, All.Where(panel => panel != typeof(LotteryPanel_1001)));
    }

    /// <summary>The panel of the fair that takes longest to open.</summary>
    public static (string Name, double Milliseconds) FindSlowestAtTheFair()
    {
        var stage = new Stage { Random = new Random(1) };
        using var window = new Window(stage, "Bench", new(750, 1334));
        window.Preload(Icons.All.Values, []);
        Gallery.FairFull(stage);
        return FindSlowest(stage, window, All);
    }

    private static (string Name, double Milliseconds) FindSlowest(Stage stage, Window window, IEnumerable<Type> panels)
    {
        for (int i = 0; i < 300; i++) window.Frame(Frame); // what greets the player has come by then
        return panels.Select(panel => (panel.Name, Open(stage, window, panel.Name))).MaxBy(panel => panel.Item2);
    }

    private static double Open(Stage stage, Window window, string name)
    {
        double slowest = 0;
        for (int time = 0; time < Times; time++)
        {
            while (UIWindown.Instance.Front is { } front)
            {
                UIManager.Instance.HideUI(front.Name);
                stage.Play(Closing);
            }
            window.Settle();
            long begun = Stopwatch.GetTimestamp();
            stage.Root.Add(new Request(name));
            window.Frame(Frame);
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
            for (int i = 0; i < Opening; i++)
            {
                begun = Stopwatch.GetTimestamp();
                window.Frame(Frame);
                slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
            }
        }
        return slowest;
    }

    /// <summary>Opens a panel within a frame, as players do.</summary>
    private sealed class Request(string panel) : Component
    {
        protected override void OnStart()
        {
            UIManager.Instance.ShowUI(panel);
            Destroy();
        }
    }
}
