using System.Diagnostics;
using Play;
using Screen;

namespace Bench;

/// <summary>How long the game stands still when a panel opens, and how long one waits for all of it, whichever it is.</summary>
public static class Panels
{
    private const int Opening = 15, Longest = 100, Times = 2;
    private const float Frame = 1 / 60f, Closing = 0.75f;

    /// <summary>All but the one that has nothing to show until a unit has been bought.</summary>
    private static IEnumerable<Type> All => UIManager.Panels.Where(panel => panel != typeof(UpgradeEffectBg));

    /// <summary>The panels of a house that take longest, the first time or later: for one picture, and from the press until they are whole.</summary>
    public static (Panel Picture, Panel Whole) FindSlowestAtHome()
    {
        var stage = Player.NewStage(new Saves());
        NoviceGuidance.Skip(Worlds.First);
        RatingPrompt.Skip(Worlds.First);
        using var window = Player.Open(stage, new(750, 1334));
        do stage.Frame(Frame);
        while (!LoadingManager.isLoadingFinish || !LoadingManager.isLoadSceneFinish);
        return FindSlowest(stage, window, All.Where(panel => panel != typeof(LotteryPanel_1001)));
    }

    /// <summary>The panels that take longest at the fullest fair.</summary>
    public static (Panel Picture, Panel Whole) FindSlowestAtTheFair()
    {
        var stage = new Stage { Random = new Random(1) };
        using var window = new Window(stage, "Bench", new(750, 1334));
        window.Preload(Icons.All.Values, []);
        Gallery.FairFull(stage);
        return FindSlowest(stage, window, All);
    }

    private static (Panel Picture, Panel Whole) FindSlowest(Stage stage, Window window, IEnumerable<Type> panels)
    {
        for (int i = 0; i < 300; i++) window.Frame(Frame); // what greets the player has come by then
        var all = panels.Select(panel => (panel.Name, Taken: Open(stage, window, panel.Name))).ToArray();
        return (all.Select(panel => new Panel(panel.Name, panel.Taken.Picture)).MaxBy(static panel => panel.Milliseconds),
            all.Select(panel => new Panel(panel.Name, panel.Taken.Whole)).MaxBy(static panel => panel.Milliseconds));
    }

    private static (double Picture, double Whole) Open(Stage stage, Window window, string name)
    {
        double slowest = 0, latest = 0;
        for (int time = 0; time < Times; time++)
        {
            while (UIWindown.Instance.Front is { } front)
            {
                UIManager.Instance.HideUI(front.Name);
                stage.Play(Closing);
            }
            window.Settle();
            long pressed = Stopwatch.GetTimestamp();
            stage.Root.Add(new Request(name));
            bool isWhole = false;
            for (int i = 0; i < Opening || (!isWhole && i < Longest); i++)
            {
                long begun = Stopwatch.GetTimestamp();
                window.Frame(Frame);
                slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
                if (isWhole) continue;
                latest = Math.Max(latest, Stopwatch.GetElapsedTime(pressed).TotalMilliseconds);
                isWhole = window.IsWhole;
            }
        }
        return (slowest, latest);
    }

    /// <summary>What a panel took of somebody's time.</summary>
    public readonly record struct Panel(string Name, double Milliseconds);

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
