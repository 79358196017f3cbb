using System.ComponentModel;
using System.Diagnostics;

namespace Bench;

/// <summary>Starts this program again as <c>./play</c> starts the game, and on a virtual screen where there is no other.</summary>
public static class AsPlayed
{
    private const string Memory = "GLIBC_TUNABLES";
    private const string LargeAndKept = "glibc.malloc.hugetlb=1:glibc.malloc.mmap_threshold=33554432:glibc.malloc.trim_threshold=1073741824";

    public static bool IsNeeded => OperatingSystem.IsLinux() && (!HasScreen || Environment.GetEnvironmentVariable(Memory) is null);

    private static bool HasScreen => Array.Exists(["DISPLAY", "WAYLAND_DISPLAY"], static name => Environment.GetEnvironmentVariable(name) is { Length: > 0 });

    /// <summary>What it prints when it has such arguments.</summary>
    public static string Ask(params string[] args)
    {
        using var again = Process.Start(new ProcessStartInfo("dotnet", [typeof(AsPlayed).Assembly.Location, .. args]) { RedirectStandardOutput = true })!;
        return again.StandardOutput.ReadToEnd().Trim();
    }

    /// <summary>Hands on how it ended.</summary>
    public static int Run(string[] args)
    {
        string[] program = [typeof(AsPlayed).Assembly.Location, .. args];
        var start = HasScreen
            ? new ProcessStartInfo("dotnet", program)
            : new ProcessStartInfo("xvfb-run", ["-a", "-s", "-screen 0 1600x1400x24 -noreset", "dotnet", .. program]);
        start.Environment[Memory] = LargeAndKept;
        try
        {
            using var again = Process.Start(start)!;
            again.WaitForExit();
            return again.ExitCode;
        }
        catch (Win32Exception)
        {
            Console.Error.WriteLine("The bench needs a screen: start it on a desktop, or install xvfb and xauth.");
            return 1;
        }
    }
}
