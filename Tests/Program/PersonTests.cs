using System.Diagnostics;
using System.Drawing;
using System.Numerics;
using System.Text.Json;
using Engine;
using Game;

namespace Tests;

/// <summary>Somebody does to the real program whatever can be done to it, with a window among others, a real file and real time.</summary>
[Trait("Category", "Long")]
public sealed class PersonTests : IDisposable
{
    private const string ByForce = "-KILL", LogOut = "-TERM";
    private const int Acts = 20, Minimised = 3;

    private readonly string folder = Directory.CreateTempSubdirectory("person").FullName;
    private readonly Random random = new(1);
    private readonly Guide guide;
    private readonly Monitor monitor;
    private readonly Desk player;
    private Sitting? sitting;

    public PersonTests()
    {
        guide = new Guide(Build());
        monitor = new Monitor(1200, 1920);
        player = new Desk(monitor.Name);
    }

    private Sitting Game => sitting!;

    public void Dispose()
    {
        sitting?.Dispose();
        player.Dispose();
        monitor.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [LinuxFact]
    public void However_one_plays_and_leaves_everything_is_there_again_and_whatever_is_shown_is_whole()
    {
        (Language Language, Action Leave)[] sittings =
        [
            (LanguageManager.All[1], LeaveFromTaskBar),
            (LanguageManager.All[2], () => Game.Send(ByForce)),
            (LanguageManager.All[0], SayYes),
            (LanguageManager.All[1], () => Game.Send(ByForce)),
            (LanguageManager.All[2], () => Game.Send(LogOut)),
        ];
        var (size, left) = (Size.Empty, new Dictionary<string, string>());
        foreach (var (language, leave) in sittings)
        {
            sitting?.Dispose();
            sitting = new Sitting(player, folder, monitor.Name);
            GoHome();
            if (size.IsEmpty) Maximise();
            else Assert.Equal(size, player.Measure());
            LookAt("collectionBtn");
            AssertKept(left, Save());

            Game.Await(language.des, () => Game.Read()["Language"] == language.LanguageName, () => Go("KeysBtn", "Settings", "English", language.des));
            LookAt("ManageBtn");
            for (int act = 0; act < Acts; act++) Act();

            left = Save();
            if (random.Next(2) == 0) Maximise();
            size = player.Measure();
            leave();
            Assert.Empty(Game.End());
            AssertKept(left, Game.Read());
        }
    }

    /// <summary>A house that has grown for a while.</summary>
    private Saves Build()
    {
        var file = Sitting.FileIn(folder);
        using (var saves = new Saves(file))
        {
            var run = new Run(saves, start: DateTime.UtcNow);
            run.Enter();
            foreach (string help in (string[])["End all lessons", "Star points +1000", "Money +100M", "Coins +10K", "Diamonds +10K", "All", "All"])
            {
                Workbench.Find(help)!.Do();
                run.Play(seconds: 0.5f);
            }
        }
        File.Copy(file, file + "2");
        return new Saves(file + "2");
    }

    /// <summary>One of the things that people do without thinking.</summary>
    private void Act()
    {
        var window = player.Measure();
        switch (random.Next(12))
        {
            case 0: player.Resize(random.Next(300, 1200), random.Next(300, 1900)); break;
            case 1: player.Ask("_NET_WM_STATE", 2, "_NET_WM_STATE_MAXIMIZED_VERT", "_NET_WM_STATE_MAXIMIZED_HORZ"); break;
            case 2:
                Minimise();
                player.Ask("_NET_ACTIVE_WINDOW", 2);
                break;
            case 3: player.Drag(Anywhere(), Anywhere()); break;
            case 4: player.Turn(isUp: random.Next(2) == 0); break;
            default: player.Click(Anywhere()); break;
        }
        Thread.Sleep(random.Next(300));

        Vector2 Anywhere() => new(random.Next(window.Width), random.Next(window.Height));
    }

    /// <summary>Does something that has to be in the file soon. So is everything earlier.</summary>
    private Dictionary<string, string> Save()
    {
        int width = random.Next(500, 1150);
        player.Ask("_NET_WM_STATE", 0, "_NET_WM_STATE_MAXIMIZED_VERT", "_NET_WM_STATE_MAXIMIZED_HORZ");
        player.Resize(width, random.Next(500, 1850));
        Game.Await($"a saved window {width} wide", () => Game.Read().GetValueOrDefault("WindowWidth") == $"{width}", player.PressEscape);
        return Game.Read();
    }

    private void Maximise()
    {
        player.Ask("_NET_WM_STATE", 1, "_NET_WM_STATE_MAXIMIZED_VERT", "_NET_WM_STATE_MAXIMIZED_HORZ");
        Game.Await("a saved window as large as the monitor", () => Game.Read().GetValueOrDefault("WindowIsFull") == "1", player.PressEscape);
    }

    private void Minimise() => player.Ask("WM_CHANGE_STATE", Minimised);

    // On a slow machine both come within a frame.
    private void LeaveFromTaskBar()
    {
        player.AskAtOnce("WM_CHANGE_STATE", Minimised);
        player.Ask("_NET_CLOSE_WINDOW");
    }

    private void SayYes()
    {
        for (int question = 0; question < 3 && !Game.IsOver(within: TimeSpan.FromSeconds(5 * question)); question++) Go(Guide.Escape, "Yes");
    }

    private void Go(params string[] things)
    {
        GoHome();
        var way = guide.Find(player.Measure(), things);
        for (int i = 0; i < way.Length; i++)
        {
            if (i > 0) Thread.Sleep(700); // until what has been opened stands still
            if (way[i] is { } place) player.Click(place);
            else player.PressEscape();
        }
    }

    private void GoHome() => Game.Await("a home screen", IsHome, player.PressEscape);

    /// <summary>The front of the desk is to be seen, and no panel darkens it.</summary>
    private bool IsHome() => player.Look(new(5, player.Measure().Height - 6, 1, 1)) is [var pixel]
        && Color.FromArgb(pixel) is { G: > 120 } front && front.G > 1.5f * front.R && front.B > front.R;

    /// <summary>Nobody else comes to greet, and what they have given has flown to its counter.</summary>
    private bool StaysHome() => !SpinWait.SpinUntil(() => !IsHome(), TimeSpan.FromSeconds(3));

    /// <summary>Opens a panel. From the first picture that shows it all of it is there, and it stays.</summary>
    private void LookAt(string thing)
    {
        const float Shown = 0.5f, Whole = 0.8f; // while it grows it is a little different

        var pictures = new List<int[]>();
        Game.Await("a calm home screen", StaysHome, GoHome);
        Game.Await($"a panel behind {thing}", () => !IsHome(), () =>
        {
            Go(thing);
            Watch(() => !IsHome(), seconds: 15); // a second click would close it again
        });
        Watch(() => false, seconds: 2);
        var last = Shades();
        Assert.All(pictures.Select(picture => Likeness(picture, last)).SkipWhile(like => like < Shown), like => Assert.InRange(like, Whole, 1));

        void Watch(Func<bool> until, int seconds) => SpinWait.SpinUntil(() =>
        {
            pictures.Add(Shades());
            return until();
        }, TimeSpan.FromSeconds(seconds));
    }

    /// <summary>How often each colour is to be seen in the middle of a panel.</summary>
    private int[] Shades()
    {
        var window = player.Measure();
        int side = Math.Min(window.Width / 5, window.Height / 9); // panels keep their shape
        var shades = new int[512];
        foreach (int pixel in player.Look(new((window.Width - 2 * side) / 2, window.Height / 2 - 2 * side, 2 * side, 4 * side)))
            shades[(pixel >> 21 & 7) << 6 | (pixel >> 13 & 7) << 3 | pixel >> 5 & 7]++;
        return shades;
    }

    private static float Likeness(int[] one, int[] other) => one.Zip(other, Math.Min).Sum() / (float)other.Sum();

    private static void AssertKept(Dictionary<string, string> before, Dictionary<string, string> now)
    {
        if (before.Count == 0) return;
        var have = Possessions(now);
        Assert.DoesNotContain(Possessions(before), thing => have.GetValueOrDefault(thing.Key) < thing.Value);
        Assert.Equal(before["Language"], now["Language"]);
    }

    /// <summary>The wallet, and the level of everything that has been built.</summary>
    private static Dictionary<string, Currency> Possessions(Dictionary<string, string> saved)
    {
        var all = JsonSerializer.Deserialize<TransformDictionary>(saved[G.DATA_CENTER], DataManager.Options)!.ToDictionary();
        foreach (var (key, value) in saved)
            if (key.StartsWith($"{Worlds.Bright}_") && int.TryParse(value, out int level)) all[key] = new Currency(level);
        return all;
    }
}
