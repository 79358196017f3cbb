using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A clock that nobody can set. It also runs while the machine sleeps, which a stopwatch does only on Windows.</summary>
internal static class Uptime
{
    private const int LinuxBootTime = 7, MacMonotonicRaw = 4;

    /// <summary>Since a moment before the program began.</summary>
    public static double Seconds => OperatingSystem.IsLinux() ? Read(LinuxBootTime)
        : OperatingSystem.IsMacOS() ? Read(MacMonotonicRaw)
        : Stopwatch.GetElapsedTime(0).TotalSeconds;

    private static double Read(int clock) =>
        GetTime(clock, out var time) == 0 ? time.Seconds + time.Nanoseconds / 1e9 : throw new PlatformNotSupportedException($"There is no clock {clock}.");

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out Reading time);

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Reading(nint Seconds, nint Nanoseconds);
}
