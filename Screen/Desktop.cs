using System.Runtime.InteropServices;

namespace Screen;

/// <summary>Asks whether there is anything to open a window on; Raylib would go on without and crash.</summary>
internal static unsafe class Desktop
{
    public static void Require()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 } || HasDisplay()) return;
        throw new PlatformNotSupportedException("There is no screen to open a window on.");
    }

    private static bool HasDisplay()
    {
        if (!NativeLibrary.TryLoad("libX11.so.6", out var library)) return false;
        var display = ((delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, "XOpenDisplay"))(null);
        if (display == 0) return false;
        ((delegate* unmanaged<nint, int>)NativeLibrary.GetExport(library, "XCloseDisplay"))(display);
        return true;
    }
}
