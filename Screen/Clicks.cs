using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Screen;

/// <summary>
/// Raylib keeps only how things stand after everything that has happened: of a click shorter than a picture nothing is left, and of a longer one
/// not where it was made. So one looks through what waits on an X11 screen before Raylib takes it.
/// </summary>
internal static unsafe class Clicks
{
    private const int Press = 4, Release = 5, Left = 1;

    private static readonly delegate* unmanaged<nint> FindScreen = (delegate* unmanaged<nint>)Find("libGL.so.1", "glXGetCurrentDisplay");

    private static readonly delegate* unmanaged<nint, Happening*, delegate* unmanaged[Cdecl]<nint, Happening*, nint, int>, nint, int> Search =
        (delegate* unmanaged<nint, Happening*, delegate* unmanaged[Cdecl]<nint, Happening*, nint, int>, nint, int>)Find("libX11.so.6", "XCheckIfEvent");

    private static readonly List<(Vector2 At, bool IsDown)> Found = [];

    /// <summary>Those that Raylib takes next, in pixels from the top left. Elsewhere there are none, and one has to make do with what it says.</summary>
    public static List<(Vector2 At, bool IsDown)> Foresee()
    {
        Found.Clear();
        if (FindScreen == null || Search == null || FindScreen() is not (not 0 and var screen)) return Found;
        Happening unused;
        Search(screen, &unused, &Note, 0);
        return Found;
    }

    // Nothing is ever what is searched for, so everything stays where it is.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Note(nint screen, Happening* happening, nint nothing)
    {
        if (happening->Type is Press or Release && happening->Button == Left) Found.Add((new(happening->X, happening->Y), happening->Type == Press));
        return 0;
    }

    private static nint Find(string library, string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad(library, out var handle) && NativeLibrary.TryGetExport(handle, function, out var found) ? found : 0;

    /// <summary>What X11 says of a mouse button. Other happenings are told in the same room.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Happening
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Screen, Window, Root, Inner, Time;
        public int X, Y, RootX, RootY, State, Button;
        public fixed long Rest[16];
    }
}
