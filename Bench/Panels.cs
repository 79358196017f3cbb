using System.Diagnostics;
using Play;
using Screen;

namespace Bench;

/// <summary>How long the game stands still when a panel opens.</summary>
public static class Panels
{
    private const int Opening = 30, Closing = 45, Times = 2;
    private const float Frame = 1 / 60f;

    private static readonly string[] Names =
    [
        UIName.DailyLogin, UIName.DailyLoginPanel, UIName.DirectorPanel, UIName.CollectionPanel, UIName.ShopPanel, UIName.AllPackPanel, UIName.AllinOnePanel,
        UIName.FBJoinPanel, UIName.MapPanel, UIName.RoulettePassPanel, UIName.PuzzlePanel,
    ];

    /// <summary>The panel whose slowest picture takes longest, the first time or later, and how many milliseconds that is.</summary>
    public static (string Name, double Milliseconds) FindSlowest()
    {
        var stage = Player.NewStage(new Saves());
        NoviceGuidance.Skip(LoadingManager.FirstWorld);
        RatingPrompt.Skip(LoadingManager.FirstWorld);
        using var window = Player.Open(stage, new(750, 1334));
        do stage.Frame(Frame);
        while (!LoadingManager.isLoadingFinish || !LoadingManager.isLoadSceneFinish);
        for (int i = 0; i < 300; i++) window.Frame(Frame); // what greets the player has come by then
        return Names.Select(name => (name, Open(window, name))).MaxBy(panel => panel.Item2);
    }

    private static double Open(Window window, string name)
    {
        double slowest = 0;
        for (int time = 0; time < Times; time++)
        {
            while (UIWindown.Instance.HaveUI())
            {
                UIWindown.Instance.HideCurUI();
                Pass(window, Closing);
            }
            long begun = Stopwatch.GetTimestamp();
            UIManager.Instance.ShowUI(name);
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(begun).TotalMilliseconds + Pass(window, 1));
            slowest = Math.Max(slowest, Pass(window, Opening));
        }
        return slowest;
    }

    private static double Pass(Window window, int frames)
    {
        double slowest = 0;
        for (int i = 0; i < frames; i++)
        {
            long begun = Stopwatch.GetTimestamp();
            window.Frame(Frame);
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
        }
        return slowest;
    }
}
