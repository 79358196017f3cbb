using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Screen;

// On a Mac a window's view has a method for each thing the mouse does. These do the same, and then see what has become of Raylib's state.
internal static unsafe partial class Mouse
{
    private const string Runtime = "/usr/lib/libobjc.dylib";
    private const double PointsPerNotch = 150; // so that a list moves with the fingers

    private static delegate* unmanaged[Cdecl]<nint, nint, nint, void> mouseDown, mouseUp, scrollWheel;

    private static void HearView()
    {
        if (mouseDown is not null) return; // all windows have the same
        nint view = objc_getClass("GLFWContentView");
        mouseDown = Replace(view, "mouseDown:", &OnDown);
        mouseUp = Replace(view, "mouseUp:", &OnUp);
        scrollWheel = Replace(view, "scrollWheel:", &OnWheel);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnDown(nint view, nint method, nint heard)
    {
        Tell(view, sel_registerName("mouseMoved:"), heard); // until now another program may have had the mouse
        mouseDown(view, method, heard);
        Clicks.Enqueue((Raylib.GetMousePosition(), IsDown: true));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnUp(nint view, nint method, nint heard)
    {
        mouseUp(view, method, heard);
        Clicks.Enqueue((Raylib.GetMousePosition(), IsDown: false));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnWheel(nint view, nint method, nint heard)
    {
        scrollWheel(view, method, heard);
        double up = AskNumber(heard, sel_registerName("scrollingDeltaY")), aside = AskNumber(heard, sel_registerName("scrollingDeltaX"));
        double way = Math.Abs(aside) > Math.Abs(up) ? aside : up;
        Turned += (float)(Ask(heard, sel_registerName("hasPreciseScrollingDeltas")) != 0 ? way / PointsPerNotch : way);
    }

    private static delegate* unmanaged[Cdecl]<nint, nint, nint, void> Replace(
        nint view, string method, delegate* unmanaged[Cdecl]<nint, nint, nint, void> replacement) =>
        method_setImplementation(class_getInstanceMethod(view, sel_registerName(method)), replacement);

    [DllImport(Runtime)] private static extern nint objc_getClass(string name);
    [DllImport(Runtime)] private static extern nint sel_registerName(string name);
    [DllImport(Runtime, EntryPoint = "objc_msgSend")] private static extern void Tell(nint told, nint message, nint detail);
    [DllImport(Runtime, EntryPoint = "objc_msgSend")] private static extern byte Ask(nint asked, nint question);
    [DllImport(Runtime, EntryPoint = "objc_msgSend")] private static extern double AskNumber(nint asked, nint question);
    [DllImport(Runtime)] private static extern nint class_getInstanceMethod(nint type, nint name);
    [DllImport(Runtime)] private static extern delegate* unmanaged[Cdecl]<nint, nint, nint, void> method_setImplementation(
        nint method, delegate* unmanaged[Cdecl]<nint, nint, nint, void> implementation);
}
