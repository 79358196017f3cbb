using System.Runtime.InteropServices;
using Raylib_cs;

namespace Screen;

// Windows tells a hook of every message that a program takes from its queue, also of those for other windows, such as an input method opens.
internal static unsafe partial class Mouse
{
    private const int TakenMessages = 3, ButtonDown = 0x201, ButtonUp = 0x202, Wheel = 0x20A, WheelAside = 0x20E;
    private const float PerNotch = 120;

    private static nint hook, window;

    private static void HearMessages()
    {
        window = (nint)Raylib.GetWindowHandle();
        if (hook == 0) hook = SetWindowsHookExW(TakenMessages, &OnMessage, 0, GetCurrentThreadId());
    }

    [UnmanagedCallersOnly]
    private static nint OnMessage(int code, nint isTaken, Message* heard)
    {
        if (code == 0 && isTaken != 0 && heard->Window == window)
        {
            if (heard->Kind is ButtonDown or ButtonUp) Clicks.Enqueue((new((short)heard->Place, (short)(heard->Place >> 16)), heard->Kind == ButtonDown));
            else if (heard->Kind is Wheel or WheelAside) Turned += (heard->Kind == Wheel ? 1 : -1) * (short)(heard->Detail >> 16) / PerNotch;
        }
        return CallNextHookEx(hook, code, isTaken, heard);
    }

    [DllImport("kernel32.dll")] private static extern int GetCurrentThreadId();
    [DllImport("user32.dll")] private static extern nint CallNextHookEx(nint hook, int code, nint isTaken, Message* heard);
    [DllImport("user32.dll")] private static extern nint SetWindowsHookExW(
        int kind, delegate* unmanaged<int, nint, Message*, nint> listener, nint module, int thread);

    /// <summary>The beginning of a message as Windows lays it out.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Message
    {
        public nint Window;
        public int Kind;
        public nint Detail, Place;
    }
}
