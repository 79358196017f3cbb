using System.Runtime.InteropServices;

namespace Screen;

/// <summary>
/// The system hands over memory page by page, and clears each. For the first pictures that takes a good part of the start, so another
/// processor has it done before. It helps only where freed memory is kept, as <c>./play</c> asks for.
/// </summary>
internal static unsafe class MemoryAhead
{
    private const int Blocks = 3, Size = 30 << 20, Page = 4096; // larger blocks would go back to the system

    public static void Prepare()
    {
        if (Environment.GetEnvironmentVariable("GLIBC_TUNABLES")?.Contains("trim_threshold") != true) return;
        var blocks = new nint[Blocks];
        for (int i = 0; i < Blocks; i++) blocks[i] = (nint)NativeMemory.Alloc(Size); // on this thread, since each has memory of its own
        Task.Run(() =>
        {
            foreach (nint block in blocks)
                for (int at = 0; at < Size; at += Page) ((byte*)block)[at] = 0;
            foreach (nint block in blocks) NativeMemory.Free((void*)block);
        });
    }
}
