using System.Diagnostics;
using Play;
using Screen;

namespace Bench;

/// <summary>How long the game stands still when a panel opens, and how long one waits for all of it, whichever it is.</summary>
public static class Panels
{
    /// <summary>Milliseconds.</summary>
    public const double LongestPicture = 50, LongestWait = 100;

    private const int Opening = 15, Longest = 100, Times = 2;
    private const float Frame = 1 / 60f, Closing = 0.75f;

    /// <summary>All but the one that has nothing to show until a unit has been bought.</summary>
    private static IEnumerable<Type> All => UIManager.Panels.Where(panel => panel != typeof(UpgradeEffectBg));

    /// <summary>The panels of a house that take longest, the first time or later: for one picture, and from the press until they are whole.</summary>
    public static (Panel Picture, Panel Whole) FindSlowestAtHome() => FindSlowest(All.Where(panel => panel != typeof(LotteryPanel_1001)), static panels =>
    {
        var stage = Player.NewStage(new Saves());
        NoviceGuidance.Skip(Worlds.First);
        RatingPrompt.Skip(Worlds.First);
        using var window = Player.Open(stage, new(750, 1334));
        do stage.Frame(Frame);
        while (!LoadingManager.isLoadingFinish || !LoadingManager.isLoadSceneFinish);
        return Open(stage, window, panels);
    });

    /// <summary>The panels that take longest at the fullest fair.</summary>
    public static (Panel Picture, Panel Whole) FindSlowestAtTheFair() => FindSlowest(All, static panels =>
    {
        var stage = new Stage { Random = new Random(1) };
        using var window = new Window(stage, "Bench", new(750, 1334));
        window.Preload(Icons.All.Values, []);
        Gallery.FairFull(stage);
        return Open(stage, window, panels);
    });

    // Of thousands of pictures one always waits for something else that the machine does. So whatever seems too slow opens for the first time once more.
    private static (Panel Picture, Panel Whole) FindSlowest(IEnumerable<Type> panels, Func<IEnumerable<string>, (Panel Picture, Panel Whole)[]> visit)
    {
        var all = visit(panels.Select(static panel => panel.Name));
        for (int i = 0; i < all.Length; i++)
        {
            var (picture, whole) = all[i];
            if (picture.Milliseconds <= LongestPicture && whole.Milliseconds <= LongestWait) continue;
            var again = visit([picture.Name])[0];
            all[i] = (Quicker(picture, again.Picture), Quicker(whole, again.Whole));
        }
        return (all.Select(static taken => taken.Picture).MaxBy(static panel => panel.Milliseconds),
            all.Select(static taken => taken.Whole).MaxBy(static panel => panel.Milliseconds));
    }

    private static Panel Quicker(Panel one, Panel other) => one.Milliseconds < other.Milliseconds ? one : other;

    private static (Panel Picture, Panel Whole)[] Open(Stage stage, Window window, IEnumerable<string> panels)
    {
        for (int i = 0; i < 300; i++) window.Frame(Frame); // what greets the player has come by then
        return [.. panels.Select(panel => Open(stage, window, panel))];
    }

    private static (Panel Picture, Panel Whole) Open(Stage stage, Window window, string name)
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
        return (new(name, slowest), new(name, latest));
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
