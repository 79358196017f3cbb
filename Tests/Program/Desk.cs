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

    /// <summary>The window that a program has opened, as soon as there is one.</summary>
    public nint? FindWindow()
    {
        nint list = XInternAtom(screen, "_NET_CLIENT_LIST", false);
        XGetWindowProperty(screen, XDefaultRootWindow(screen), list, 0, 1, false, 0, out _, out _, out nint count, out _, out nint windows);
        return count > 0 ? Marshal.ReadIntPtr(windows) : null;
    }

    public void Resize(nint window, int width, int height)
    {
        XResizeWindow(screen, window, width, height);
        XSync(screen, false);
    }

    /// <summary>Has the window manager do what its buttons do. Some wishes need a word or two more.</summary>
    public void Ask(nint window, string wish, int detail = 0, params string[] words)
    {
        const int Message = 33, ForManagers = 3 << 19;

        var asked = new nint[24];
        (asked[0], asked[4], asked[5], asked[6], asked[7]) = (Message, window, XInternAtom(screen, wish, false), 32, detail);
        for (int i = 0; i < words.Length; i++) asked[8 + i] = XInternAtom(screen, words[i], false);
        XSendEvent(screen, XDefaultRootWindow(screen), false, ForManagers, asked);
        XSync(screen, false);
        Thread.Sleep(300); // nobody asks for two things at once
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
    [DllImport("libX11.so.6")] private static extern nint XDefaultRootWindow(nint screen);
    [DllImport("libX11.so.6")] private static extern nint XInternAtom(nint screen, string name, bool mustExist);
    [DllImport("libX11.so.6")] private static extern int XResizeWindow(nint screen, nint window, int width, int height);
    [DllImport("libX11.so.6")] private static extern int XSendEvent(nint screen, nint window, bool propagates, nint mask, nint[] message);
    [DllImport("libX11.so.6")] private static extern int XGetWindowProperty(nint screen, nint window, nint name, nint from, nint length, bool deletes,
        nint wantedType, out nint type, out int format, out nint count, out nint left, out nint value);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeKeyEvent(nint screen, uint key, bool isDown, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeButtonEvent(nint screen, uint button, bool isDown, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeMotionEvent(nint screen, int number, int x, int y, nuint delay);
}
