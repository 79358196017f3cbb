using System.Runtime.InteropServices;

namespace Screen;

/// <summary>Functions of the system's own libraries.</summary>
internal static class Native
{
    /// <summary>The address of a function, or 0 where this machine does not have it.</summary>
    public static nint Find(string library, string function) =>
        NativeLibrary.TryLoad(library, out var handle) && NativeLibrary.TryGetExport(handle, function, out var found) ? found : 0;
}
