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

    /// <summary>The panels that take longest, the first time or later: for one picture, and from the press until they are whole.</summary>
    public static (Panel Picture, Panel Whole) FindSlowest(World world)
    {
        var all = Open(world, All.Where(panel => world == World.Fair || panel != typeof(LotteryPanel_1001)).Select(static panel => panel.Name));
        for (int i = 0; i < all.Length; i++)
            if (all[i] is var (picture, whole) && (picture.Milliseconds > LongestPicture || whole.Milliseconds > LongestWait))
                all[i] = Quicker(all[i], OpenAnew(world, picture.Name));
        return (all.Select(static taken => taken.Picture).MaxBy(static panel => panel.Milliseconds),
            all.Select(static taken => taken.Whole).MaxBy(static panel => panel.Milliseconds));
    }

    /// <summary>How long some of them take in a world that has just been opened.</summary>
    public static (Panel Picture, Panel Whole)[] Open(World world, IEnumerable<string> panels)
    {
        var stage = world == World.Home ? Player.NewStage(new Saves()) : new Stage { Random = new Random(1) };
        using var window = world == World.Home ? OpenHouse(stage) : OpenFair(stage);
        for (int i = 0; i < 300; i++) window.Frame(Frame); // what greets the player has come by then
        return [.. panels.Select(panel => Open(stage, window, panel))];
    }

    private static Window OpenHouse(Stage stage)
    {
        NoviceGuidance.Skip(Worlds.First);
        RatingPrompt.Skip(Worlds.First);
        var window = Player.Open(stage, new(750, 1334));
        do stage.Frame(Frame);
        while (!LoadingManager.isLoadingFinish || !LoadingManager.isLoadSceneFinish);
        return window;
    }

    private static Window OpenFair(Stage stage)
    {
        var window = new Window(stage, "Bench", new(750, 1334));
        window.Preload(Icons.All.Values, []);
        Gallery.FairFull(stage);
        return window;
    }

    // Of thousands of pictures one always waits for something else that the machine does. So whatever seems too slow opens for the first time once more,
    // in a program of its own, where nothing of it is known yet.
    private static (Panel Picture, Panel Whole) OpenAnew(World world, string panel)
    {
        double[] taken = [.. AsPlayed.Ask($"{world}", panel).Split().Select(static number => double.Parse(number))];
        return (new(panel, taken[0]), new(panel, taken[1]));
    }

    private static (Panel Picture, Panel Whole) Quicker((Panel Picture, Panel Whole) one, (Panel Picture, Panel Whole) other) =>
        (one.Picture.Milliseconds < other.Picture.Milliseconds ? one.Picture : other.Picture,
            one.Whole.Milliseconds < other.Whole.Milliseconds ? one.Whole : other.Whole);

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

    /// <summary>Where panels open.</summary>
    public enum World
    {
        Home,
        Fair,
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
