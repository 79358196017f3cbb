using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;
using Rectangle = System.Drawing.Rectangle;
using Size = System.Drawing.Size;

namespace Tests;

/// <summary>
/// The player's mouse and keyboard, of which the screen tells every window, and his eyes. Pixels count from the top left of a window, which is the test's own
/// if there is no other.
/// </summary>
internal sealed class Desk : IDisposable
{
    private const uint Left = 1, WheelUp = 4, WheelDown = 5;

    private readonly nint screen;

    /// <summary>On the screen of this program, or on that of a name.</summary>
    public Desk(string? name = null)
    {
        screen = XOpenDisplay(name);
        if (screen == 0) throw new IOException("There is no screen.");
    }

    // A window that a program has just closed is no reason to end the tests, as it would be without this.
    static unsafe Desk() => XSetErrorHandler(&Forgive);

    public void Dispose() => XCloseDisplay(screen);

    /// <summary>The window of another program, if he plays there.</summary>
    public nint? Window { get; set; }

    /// <summary>Moves there, presses, lets go and moves on.</summary>
    public void Click(Vector2 at, Vector2 then)
    {
        Move(at);
        Press(Left);
        Move(then);
        XSync(screen, false);
    }

    public void Click(Vector2 at) => Click(at, then: at);

    /// <summary>Presses at one point and lets go at another, with a few steps between them.</summary>
    public void Drag(Vector2 from, Vector2 to)
    {
        const int Steps = 8;

        Move(from);
        XTestFakeButtonEvent(screen, Left, true, 0);
        for (int step = 1; step <= Steps; step++)
        {
            Move(Vector2.Lerp(from, to, step / (float)Steps));
            XSync(screen, false);
            Thread.Sleep(20);
        }
        XTestFakeButtonEvent(screen, Left, false, 0);
        XSync(screen, false);
    }

    public void Turn(bool isUp)
    {
        Press(isUp ? WheelUp : WheelDown);
        XSync(screen, false);
    }

    public void PressEscape()
    {
        const nuint Escape = 0xFF1B;

        XTestFakeKeyEvent(screen, XKeysymToKeycode(screen, Escape), true, 0);
        XTestFakeKeyEvent(screen, XKeysymToKeycode(screen, Escape), false, 0);
        XSync(screen, false);
    }

    /// <summary>Presses keys that have just been made to send these, be they letters or not.</summary>
    public void Type(params int[] letters)
    {
        const int SpareKey = 240, Unicode = 0x1000000;

        XChangeKeyboardMapping(screen, SpareKey, 1, [.. letters.Select(static letter => (nint)(Unicode + letter))], letters.Length);
        for (uint key = SpareKey; key < SpareKey + letters.Length; key++)
        {
            XTestFakeKeyEvent(screen, key, true, 0);
            XTestFakeKeyEvent(screen, key, false, 0);
        }
        XSync(screen, false);
    }

    /// <summary>The window that a program has opened, as soon as there is one.</summary>
    public nint? FindWindow()
    {
        nint list = XInternAtom(screen, "_NET_CLIENT_LIST", false);
        XGetWindowProperty(screen, XDefaultRootWindow(screen), list, 0, 1, false, 0, out _, out _, out nint count, out _, out nint windows);
        return count > 0 ? Marshal.ReadIntPtr(windows) : null;
    }

    public void Resize(int width, int height)
    {
        XMoveResizeWindow(screen, Window!.Value, 0, 0, width, height);
        XSync(screen, false);
    }

    /// <summary>Has the window manager do what its buttons do. Some wishes need a word or two more.</summary>
    public void Ask(string wish, int detail = 0, params string[] words)
    {
        AskAtOnce(wish, detail, words);
        Thread.Sleep(300); // people do one thing at a time
    }

    /// <summary>The same, with no time before the next wish.</summary>
    public void AskAtOnce(string wish, int detail = 0, params string[] words)
    {
        const int Message = 33, ForManagers = 3 << 19;

        var asked = new nint[24];
        (asked[0], asked[4], asked[5], asked[6], asked[7]) = (Message, Window!.Value, XInternAtom(screen, wish, false), 32, detail);
        for (int i = 0; i < words.Length; i++) asked[8 + i] = XInternAtom(screen, words[i], false);
        XSendEvent(screen, XDefaultRootWindow(screen), false, ForManagers, asked);
        XSync(screen, false);
    }

    /// <summary>How large the window is, without what its manager draws round it.</summary>
    public Size Measure() => Find().Size;

    /// <summary>What is to be seen of a part of the window, as numbers for colours. Nothing if some of it is beyond the screen.</summary>
    public int[] Look(Rectangle part)
    {
        const int AllColours = 2;

        part.Offset(Find().Location);
        nint image = XGetImage(screen, XDefaultRootWindow(screen), part.X, part.Y, part.Width, part.Height, -1, AllColours);
        if (image == 0) return [];
        var pixels = new int[part.Width * part.Height];
        nint data = Marshal.ReadIntPtr(image, 16);
        Marshal.Copy(data, pixels, 0, pixels.Length);
        XFree(data);
        XFree(image);
        return pixels;
    }

    private Rectangle Find()
    {
        XGetGeometry(screen, Window!.Value, out nint root, out _, out _, out int width, out int height, out _, out _);
        XTranslateCoordinates(screen, Window.Value, root, 0, 0, out int x, out int y, out _);
        return new(x, y, width, height);
    }

    private void Press(uint button)
    {
        XTestFakeButtonEvent(screen, button, true, 0);
        XTestFakeButtonEvent(screen, button, false, 0);
    }

    private void Move(Vector2 to)
    {
        to += Window is null ? Raylib.GetWindowPosition() : new(Find().X, Find().Y);
        XTestFakeMotionEvent(screen, -1, (int)to.X, (int)to.Y, 0);
    }

    [UnmanagedCallersOnly] private static int Forgive(nint screen, nint fault) => 0;

    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(string? name);
    [DllImport("libX11.so.6")] private static extern int XCloseDisplay(nint screen);
    [DllImport("libX11.so.6")] private static extern int XSync(nint screen, bool forget);
    [DllImport("libX11.so.6")] private static extern int XFree(nint data);
    [DllImport("libX11.so.6")] private static extern unsafe nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);
    [DllImport("libX11.so.6")] private static extern byte XKeysymToKeycode(nint screen, nuint key);
    [DllImport("libX11.so.6")] private static extern int XChangeKeyboardMapping(nint screen, int firstKey, int signsEach, nint[] signs, int keys);
    [DllImport("libX11.so.6")] private static extern nint XDefaultRootWindow(nint screen);
    [DllImport("libX11.so.6")] private static extern nint XInternAtom(nint screen, string name, bool mustExist);
    [DllImport("libX11.so.6")] private static extern int XMoveResizeWindow(nint screen, nint window, int x, int y, int width, int height);
    [DllImport("libX11.so.6")] private static extern int XSendEvent(nint screen, nint window, bool propagates, nint mask, nint[] message);
    [DllImport("libX11.so.6")] private static extern nint XGetImage(nint screen, nint window, int x, int y, int width, int height, nint planes, int format);
    [DllImport("libX11.so.6")] private static extern int XGetGeometry(nint screen, nint window, out nint root, out int x, out int y,
        out int width, out int height, out int border, out int depth);
    [DllImport("libX11.so.6")] private static extern int XTranslateCoordinates(nint screen, nint window, nint other, int x, int y,
        out int otherX, out int otherY, out nint child);
    [DllImport("libX11.so.6")] private static extern int XGetWindowProperty(nint screen, nint window, nint name, nint from, nint length, bool deletes,
        nint wantedType, out nint type, out int format, out nint count, out nint left, out nint value);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeKeyEvent(nint screen, uint key, bool isDown, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeButtonEvent(nint screen, uint button, bool isDown, nuint delay);
    [DllImport("libXtst.so.6")] private static extern int XTestFakeMotionEvent(nint screen, int number, int x, int y, nuint delay);
}
