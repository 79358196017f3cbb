using System.Runtime.InteropServices;

namespace Screen;

/// <summary>What draws the picture.</summary>
internal static unsafe class Renderer
{
    private const uint NameOfRenderer = 0x1F01;

    private static readonly string[] Processors = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Microsoft Basic", "Software"];

    /// <summary>Whether the processor has to do it, for want of a graphics card. A window has to be open.</summary>
    public static bool IsProcessor => Array.Exists(Processors, name => Name().Contains(name, StringComparison.OrdinalIgnoreCase));

    private static string Name()
    {
        var library = OperatingSystem.IsWindows() ? "opengl32" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
        if (!NativeLibrary.TryLoad(library, out var handle) || !NativeLibrary.TryGetExport(handle, "glGetString", out var function)) return "";
        return Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)function)(NameOfRenderer)) ?? "";
    }
}
