using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Screen;

/// <summary>Opens windows, still hidden, or says in one sentence that there cannot be one.</summary>
internal static unsafe class Desktop
{
    private const string NoPainter = "The game draws with raylib, which is missing here or does not suit this kind of machine.";
    private const string NoScreen = "There is no screen to open a window on.", NoWindow = "The screen opens no window for the game, which needs OpenGL 3.3.";

    // The numbers say that there is no OpenGL, too old a one, or none for pictures such as ours.
    private static readonly string[] Failures = ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    /// <summary>
    /// A connection that stays open until the program ends: a virtual screen restarts when the last program leaves it, and refuses new ones meanwhile.
    /// </summary>
    private static readonly bool isThere = Connect();

    public static void Open(string title, Vector2 size, bool isSmooth)
    {
        if (!NativeLibrary.TryLoad(Raylib.NativeLibName, typeof(Raylib).Assembly, null, out _)) throw new PlatformNotSupportedException(NoPainter);
        if (!isThere) throw new PlatformNotSupportedException(NoScreen);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow | (isSmooth ? ConfigFlags.Msaa4xHint : 0));
        Raylib.SetTraceLogCallback(&Watch);
        Raylib.InitWindow((int)size.X, (int)size.Y, title);
        Raylib.SetTraceLogCallback(null);
        Mouse.Hear();
    }

    private static bool Connect()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 }) return true;
        var open = (delegate* unmanaged<byte*, nint>)Native.Find("libX11.so.6", "XOpenDisplay");
        return open is not null && open(null) != 0;
    }

    // Without a window Raylib would go on and crash, and no exception gets past it.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Watch(int level, sbyte* format, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)format, (nint)values);
        if (!Array.Exists(Failures, message.StartsWith)) return;
        Window.Refuse(NoWindow);
        Environment.Exit(1);
    }
}
