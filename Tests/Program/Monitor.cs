using System.Diagnostics;

namespace Tests;

/// <summary>A monitor that nobody sees, with a window manager: so no other test moves the mouse there.</summary>
internal sealed class Monitor : IDisposable
{
    private readonly Process server, manager;

    public Monitor(int width, int height)
    {
        server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-noreset", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
        })!;
        Name = $":{server.StandardOutput.ReadLine()}"; // it says so as soon as programs may come
        var start = new ProcessStartInfo("openbox", ["--sm-disable"]);
        start.Environment["DISPLAY"] = Name;
        manager = Process.Start(start)!;
    }

    public string Name { get; }

    public void Dispose()
    {
        foreach (var program in (Process[])[manager, server])
        {
            program.Kill();
            program.WaitForExit();
            program.Dispose();
        }
    }
}
