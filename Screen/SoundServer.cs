using System.Runtime.InteropServices;

namespace Screen;

/// <summary>
/// Keeps a line of its own to the sound server of a Linux desktop, because a device never tells that its server has gone: it only falls silent for good.
/// Where there is no such server, it never goes.
/// </summary>
internal sealed class SoundServer
{
    private const string Library = "libpulse.so.0";
    private const int Ready = 4, StartsNone = 1; // the states after this one are ends
    private const float CallEvery = 2; // seconds

    private readonly nint loop;
    private nint line;
    private bool wasThere;
    private float sinceCalled;

    public SoundServer()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _)) return;
        loop = pa_mainloop_new();
        Call();
    }

    public bool IsGone { get; private set; }

    /// <summary>Looks after the line. True once, when a server has come in the place of the one that had gone.</summary>
    public bool HasReturned(float seconds)
    {
        if (line == 0) return false;
        while (pa_mainloop_iterate(loop, block: 0, result: 0) > 0) { }
        int state = pa_context_get_state(line);
        if (state == Ready)
        {
            bool wasGone = IsGone;
            (wasThere, IsGone) = (true, false);
            return wasGone;
        }
        IsGone |= wasThere && state > Ready;
        if (IsGone && state > Ready && (sinceCalled += seconds) > CallEvery) Call();
        return false;
    }

    private void Call()
    {
        if (line != 0) pa_context_unref(line);
        (line, sinceCalled) = (pa_context_new(pa_mainloop_get_api(loop), AppDomain.CurrentDomain.FriendlyName), 0);
        if (line != 0) _ = pa_context_connect(line, server: 0, StartsNone, starter: 0); // its state tells how it went
    }

    [DllImport(Library)] private static extern nint pa_mainloop_new();
    [DllImport(Library)] private static extern nint pa_mainloop_get_api(nint loop);
    [DllImport(Library)] private static extern int pa_mainloop_iterate(nint loop, int block, nint result);
    [DllImport(Library)] private static extern nint pa_context_new(nint loop, string name);
    [DllImport(Library)] private static extern int pa_context_connect(nint line, nint server, int flags, nint starter);
    [DllImport(Library)] private static extern int pa_context_get_state(nint line);
    [DllImport(Library)] private static extern void pa_context_unref(nint line);
}
