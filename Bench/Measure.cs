using System.Diagnostics;
using Play;
using Screen;

namespace Bench;

/// <summary>Takes the time. Of many stretches the quickest counts, since the others tell of what else the machine was doing.</summary>
public static class Measure
{
    private const int Stretches = 40, FramesEach = 300, Drawn = 60;
    private const float Frame = 1 / 60f;

    /// <summary>How much of the machine this program gets when it wants all of it.</summary>
    public static double Share()
    {
        var (used, begun) = (Environment.CpuUsage.TotalTime, Stopwatch.GetTimestamp());
        Parallel.For(0, Environment.ProcessorCount, _ =>
        {
            while (Stopwatch.GetElapsedTime(begun).TotalSeconds < 0.5) { }
        });
        return (Environment.CpuUsage.TotalTime - used) / Stopwatch.GetElapsedTime(begun) / Environment.ProcessorCount;
    }

    /// <summary>
    /// From the start of this program to the first picture of the world, and how long the next ones take. The game's own waits pass as fast as it can play.
    /// </summary>
    public static (double Seconds, double MillisecondsEach) Start()
    {
        var stage = Player.NewStage(new Saves());
        using var window = Player.Open(stage, new(750, 1334));
        do stage.Frame(Frame);
        while (!LoadingManager.isLoadingFinish || !LoadingManager.isLoadSceneFinish);
        window.Frame(Frame);
        var start = DateTime.Now - Process.GetCurrentProcess().StartTime;
        var pictures = new List<double>();
        for (int i = 0; i < Drawn; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            window.Frame(Frame);
            pictures.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
        }
        return (start.TotalSeconds, pictures.Order().ElementAt(Drawn / 4));
    }

    public static (double Milliseconds, double Bytes) Frames(Stage stage) => Frames(stage, static stage => stage.Frame(Frame));

    /// <summary>Steps a stage whose interface is read and laid out each frame, as for a picture.</summary>
    public static (double Milliseconds, double Bytes) FramesWithInterface(Stage stage) => Frames(stage, static stage =>
    {
        stage.Frame(Frame);
        stage.Screen.Arrange();
    });

    private static (double Milliseconds, double Bytes) Frames(Stage stage, Action<Stage> pass)
    {
        stage.Play(seconds: 60);
        var quickest = TimeSpan.MaxValue;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Stretches; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            for (int frame = 0; frame < FramesEach; frame++) pass(stage);
            var taken = Stopwatch.GetElapsedTime(begun);
            if (taken < quickest) quickest = taken;
        }
        return (quickest.TotalMilliseconds / FramesEach, (GC.GetAllocatedBytesForCurrentThread() - before) / (double)(Stretches * FramesEach));
    }

    /// <summary>A frame in which the player, who holds the button, gets another level.</summary>
    public static double Buying(Stage stage)
    {
        Gallery.Spending(stage);
        for (int i = 0; i < 4; i++) UpgradeManager.Instance.BuildingDic[BuildUnitId.Churches].UpgradeBuilding();
        G.dc.AddItem(G.MONEY, new Currency(1_000_000));
        stage.Root.Add(new FullHouse());
        stage.Play(seconds: 10);
        var unit = UpgradeManager.Instance.UnitDic[BuildUnitId.ChurchesIncome];
        var frames = new List<double>();
        for (int i = 0; i < 40; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            UpgradeManager.Instance.Buy(unit);
            if (unit.IsEvolve) UpgradeManager.Instance.Buy(unit);
            stage.Frame(Frame);
            stage.Screen.Arrange();
            frames.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
            stage.Play(seconds: 0.1f);
        }
        return frames.Order().ElementAt(frames.Count / 2);
    }

    /// <summary>The real seconds that an hour of the grown world takes, and the memory that stays when many hours have passed.</summary>
    public static (double Seconds, double Kilobytes) Days(int hours)
    {
        var stage = new Stage { Random = new Random(1) };
        Gallery.Grown(stage);
        stage.Play(seconds: 3600);
        long before = GC.GetTotalMemory(forceFullCollection: true), begun = Stopwatch.GetTimestamp();
        for (int hour = 0; hour < hours; hour++) stage.Play(seconds: 3600);
        var taken = Stopwatch.GetElapsedTime(begun);
        return (taken.TotalSeconds / hours, (GC.GetTotalMemory(forceFullCollection: true) - before) / 1000.0);
    }

    public static (double Milliseconds, int Calls, int Things) Drawing(Stage stage)
    {
        using var window = new Window(stage, "Bench", new(750, 1334));
        var work = new List<double>();
        for (int i = 0; i < Drawn; i++)
        {
            window.Frame(Frame);
            work.Add(window.Effort.Work.TotalMilliseconds);
        }
        return (work.Order().ElementAt(Drawn / 4), window.Effort.Calls, window.Effort.Things);
    }
}
