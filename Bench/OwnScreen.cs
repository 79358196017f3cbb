using System.ComponentModel;
using System.Diagnostics;

namespace Bench;

/// <summary>A virtual screen for machines that have none.</summary>
public static class OwnScreen
{
    public static bool IsNeeded => OperatingSystem.IsLinux()
        && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")) && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// <summary>Starts this program again on a screen of its own, and hands on how it ended.</summary>
    public static int Run(string[] args)
    {
        try
        {
            using var again = Process.Start("xvfb-run", ["-a", "-s", "-screen 0 1600x1400x24 -noreset", Environment.ProcessPath!, .. args]);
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
