using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Screen;

/// <summary>What draws the picture.</summary>
internal static unsafe class Renderer
{
    private const uint NameOfRenderer = 0x1F01, SamplesOfPixel = 0x80A9, AllIsDrawn = 0x9117;

    private static readonly string[] Processors = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Microsoft Basic", "Software"];

    private static readonly delegate* unmanaged<uint, uint, nint> MakeMark = (delegate* unmanaged<uint, uint, nint>)Find("glFenceSync");
    private static readonly delegate* unmanaged<nint, void> DeleteMark = (delegate* unmanaged<nint, void>)Find("glDeleteSync");

    private static readonly nint[] marks = new nint[16];
    private static int next;
    private static bool? isProcessor;

    /// <summary>Whether the processor has to do it, for want of a graphics card. A window has to be open.</summary>
    public static bool IsProcessor => isProcessor ??= Array.Exists(Processors, name => Name().Contains(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Whether the window smooths edges by itself. Not every desktop grants what was asked for.</summary>
    public static bool HasSmoothEdges
    {
        get
        {
            int samples = 0;
            var ask = (delegate* unmanaged<uint, int*, void>)Find("glGetIntegerv");
            if (ask is not null) ask(SamplesOfPixel, &samples);
            return samples > 1;
        }
    }

    /// <summary>How many pixels of the picture lie along one that the window counts. Only macOS counts in others than there are.</summary>
    public static float Density => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI().X : 1;

    /// <summary>
    /// Lets the processors begin with what has been ordered so far. This has to come before a frame goes on somewhere else: llvmpipe counts who has
    /// finished a part of the picture, and frees the counter once it is full, while the last of them may still be writing to it. That spoils memory,
    /// which ends the game some time later. A mark keeps the counter for a few frames.
    /// </summary>
    public static void Flush()
    {
        if (!IsProcessor || MakeMark is null || DeleteMark is null) return;
        DeleteMark(marks[next]); // without one it does nothing
        marks[next] = MakeMark(AllIsDrawn, 0);
        next = (next + 1) % marks.Length;
    }

    /// <summary>Says of the framebuffer in use that it takes depths alone. Where nobody says so, macOS and older drivers draw nothing into it.</summary>
    public static void LeaveOutColours()
    {
        foreach (var function in (string[])["glDrawBuffer", "glReadBuffer"])
        {
            var choose = (delegate* unmanaged<uint, void>)Find(function);
            if (choose is not null) choose(0);
        }
    }

    private static string Name()
    {
        var ask = (delegate* unmanaged<uint, nint>)Find("glGetString");
        return ask is null ? "" : Marshal.PtrToStringUTF8(ask(NameOfRenderer)) ?? "";
    }

    /// <summary>A function of what brings OpenGL onto an X11 screen. Raylib, too, takes the first library that there is.</summary>
    public static nint FindInGlx(string function) =>
        ((string[])["libGLX.so.0", "libGL.so.1"]).Select(library => Native.Find(library, function)).FirstOrDefault(static found => found != 0);

    private static nint Find(string function)
    {
        if (OperatingSystem.IsWindows()) return Native.Find("opengl32", function);
        if (OperatingSystem.IsMacOS()) return Native.Find("/System/Library/Frameworks/OpenGL.framework/OpenGL", function);
        var find = (delegate* unmanaged<byte*, nint>)FindInGlx("glXGetProcAddressARB"); // not every machine has the library with all the others
        fixed (byte* name = Encoding.ASCII.GetBytes(function + '\0')) return find is null ? 0 : find(name);
    }
}
