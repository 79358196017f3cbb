using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tests;

/// <summary>The player's mouse and keyboard, of which the screen tells every window. Pixels count from the top left of the window.</summary>
internal sealed class Desk : IDisposable
{
    private readonly nint screen = XOpenDisplay(0);

    public void Dispose() => XCloseDisplay(screen);

    /// <summary>Moves there, presses, lets go and moves on.</summary>
    public void Click(Vector2 at, Vector2 then)
    {
        Move(at);
        XTestFakeButtonEvent(screen, 1, true, 0);
        XTestFakeButtonEvent(screen, 1, false, 0);
        Move(then);
        XSync(screen, false);
    }

    public void PressEscape()
    {
        const nuint Escape = 0xFF1B;

        XTestFakeKeyEvent(screen, XKeysymToKeycode(screen, Escape), true, 0);
        XTestFakeKeyEvent(screen, XKeysymToKeycode(screen, Escape), false, 0);
        XSync(screen, false);
    }

    private void Move(Vector2 to)
    {
        to += Raylib.GetWindowPosition();
        XTestFakeMotionEvent(screen, -1, (int)to.X, (int)to.Y, 0);
    }

    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(nint name);
    [DllImport("libX11.so.6")] private static extern int XCloseDisplay(nint screen);
    [DllImport("libX11.so.6")] private static extern int XSync(nint screen, bool forget);
    [DllImport("libX11.so.6")] private static extern byte XKeysymToKeycode(nint screen, nuint key);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeKeyEvent(nint screen, uint key, bool isDown, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeButtonEvent(nint screen, uint button, bool isDown, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeMotionEvent(nint screen, int number, int x, int y, nuint delay);
}
