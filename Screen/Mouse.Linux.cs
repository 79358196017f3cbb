using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Screen;

// X11 has every event translated as it arrives. This stands between it and its translator.
internal static unsafe partial class Mouse
{
    private const int Press = 4, Release = 5, Left = 1, Up = 4, Aside = 7; // the wheel has four buttons: up, down and to both sides

    private static delegate* unmanaged[Cdecl]<nint, Event*, nint, int> translate;

    private static void HearScreen()
    {
        nint screen = ((delegate* unmanaged<nint>)Renderer.FindInGlx("glXGetCurrentDisplay"))();
        translate = XESetWireToEvent(screen, Press, &OnEvent);
        XESetWireToEvent(screen, Release, &OnEvent);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnEvent(nint screen, Event* heard, nint raw)
    {
        int isKnown = translate(screen, heard, raw);
        bool isDown = heard->Type == Press;
        if (heard->Button == Left) Clicks.Enqueue((new(heard->X, heard->Y), isDown));
        else if (isDown && heard->Button is >= Up and <= Aside) Turned += heard->Button % 2 == 0 ? 1 : -1;
        return isKnown;
    }

    [DllImport("libX11.so.6")] private static extern delegate* unmanaged[Cdecl]<nint, Event*, nint, int> XESetWireToEvent(
        nint screen, int kind, delegate* unmanaged[Cdecl]<nint, Event*, nint, int> translator);

    /// <summary>An event of a mouse button as X11 lays it out.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Event
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Screen, Window, Root, Inner, Time;
        public int X, Y, RootX, RootY, State, Button;
    }
}
