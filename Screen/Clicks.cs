using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Screen;

/// <summary>
/// Raylib keeps only the last state of the mouse: a click shorter than a frame is lost, a longer one forgets where it was made, and of several notches of the
/// wheel one is left. So they are read from the queue of an X11 screen before Raylib empties it.
/// </summary>
internal static unsafe class Clicks
{
    private const int Press = 4, Release = 5, Left = 1, WheelUp = 4, WheelDown = 5;

    private static readonly delegate* unmanaged<nint> FindScreen = (delegate* unmanaged<nint>)Find("libGL.so.1", "glXGetCurrentDisplay");

    private static readonly delegate* unmanaged<nint, Event*, delegate* unmanaged[Cdecl]<nint, Event*, nint, int>, nint, int> Search =
        (delegate* unmanaged<nint, Event*, delegate* unmanaged[Cdecl]<nint, Event*, nint, int>, nint, int>)Find("libX11.so.6", "XCheckIfEvent");

    private static readonly List<(Vector2 At, bool IsDown)> Found = [];
    private static int lastNotch;

    /// <summary>Notches of the wheel that Raylib will forget: all that waited in the queue but the last.</summary>
    public static int EarlierNotches { get; private set; }

    /// <summary>The clicks that wait in the queue, in pixels from the top left. Without X11 there are none, and Raylib's state has to do.</summary>
    public static List<(Vector2 At, bool IsDown)> Peek()
    {
        Found.Clear();
        EarlierNotches = lastNotch = 0;
        if (FindScreen == null || Search == null || FindScreen() is not (not 0 and var screen)) return Found;
        Event unused;
        Search(screen, &unused, &Note, 0);
        return Found;
    }

    // Looks at every event and says that it is not the one searched for, so that all of them stay in the queue.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Note(nint screen, Event* seen, nint nothing)
    {
        if (seen->Type is Press or Release && seen->Button == Left) Found.Add((new(seen->X, seen->Y), seen->Type == Press));
        if (seen->Type is Press && seen->Button is WheelUp or WheelDown)
        {
            EarlierNotches += lastNotch;
            lastNotch = seen->Button == WheelUp ? 1 : -1;
        }
        return 0;
    }

    private static nint Find(string library, string function) => OperatingSystem.IsLinux() ? Native.Find(library, function) : 0;

    /// <summary>An event of a mouse button as X11 lays it out; <see cref="Rest"/> makes room for the larger ones of other kinds.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Event
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Screen, Window, Root, Inner, Time;
        public int X, Y, RootX, RootY, State, Button;
        public fixed long Rest[16];
    }
}
