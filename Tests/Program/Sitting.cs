using System.Diagnostics;
using System.Text.RegularExpressions;
using Engine;

namespace Tests;

/// <summary>The real program from its start to its end, with its window on a monitor and its file in a folder.</summary>
internal sealed partial class Sitting : IDisposable
{
    private const int Killed = 128 + 9;

    private static readonly TimeSpan Longest = TimeSpan.FromMinutes(2); // on a machine that does other things, too

    private readonly string folder;
    private readonly Process program;
    private readonly Task<string> said;

    public Sitting(Desk player, string folder, string monitor)
    {
        this.folder = folder;
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Play.dll")]) { RedirectStandardError = true };
        (start.Environment["XDG_DATA_HOME"], start.Environment["DISPLAY"], start.Environment["LANG"]) = (folder, monitor, "en_GB.UTF-8");
        program = Process.Start(start)!;
        said = program.StandardError.ReadToEndAsync();
        Await("a window", () => (player.Window = player.FindWindow()) is not null);
    }

    /// <summary>The file in which the program keeps what is saved.</summary>
    public static string FileIn(string folder) => Path.Combine(folder, "VesperHouse", "saves.db");

    /// <summary>All that is saved at this moment.</summary>
    public Dictionary<string, string> Read()
    {
        var copy = Path.Combine(folder, "read.db");
        foreach (var part in (string[])["-journal", ""]) // a change that is not whole yet is in both
        {
            File.Delete(copy + part);
            if (File.Exists(FileIn(folder) + part)) File.Copy(FileIn(folder) + part, copy + part);
        }
        using var saves = new Saves(copy);
        return saves.Names.ToDictionary(static name => name, name => saves.Get(name, ""));
    }

    /// <summary>Does something, and again after ever longer pauses, until it has come to that.</summary>
    public void Await(string what, Func<bool> hasCome, Action? act = null)
    {
        var waited = Stopwatch.StartNew();
        for (double pause = 1; !hasCome(); pause *= 1.2)
        {
            act?.Invoke();
            for (var end = waited.Elapsed + TimeSpan.FromSeconds(pause); waited.Elapsed < end && !hasCome(); Thread.Sleep(50))
            {
                if (program.HasExited) Assert.Fail($"The game ended with {program.ExitCode} before there was {what}, and said: {said.Result}");
                Assert.True(waited.Elapsed < Longest, $"There never was {what}.");
            }
        }
    }

    /// <summary>Sends the program what a desktop sends it when somebody logs out.</summary>
    public void Send(string signal) => Process.Start("kill", [signal, $"{program.Id}"]).WaitForExit();

    public bool IsOver(TimeSpan within) => program.WaitForExit(within);

    /// <summary>Waits for the end, and returns what the program has complained about.</summary>
    public string[] End()
    {
        Assert.True(IsOver(Longest), "The game cannot be left.");
        Assert.True(program.ExitCode is 0 or Killed, $"The game has not saved and left, but ended with {program.ExitCode}.");
        return [.. said.Result.Split('\n').Where(static line => Complaint().IsMatch(line) && !line.Contains("no sound device"))];
    }

    public void Dispose()
    {
        program.Kill();
        program.WaitForExit();
        program.Dispose();
    }

    [GeneratedRegex("warning|error|exception", RegexOptions.IgnoreCase)] private static partial Regex Complaint();
}
