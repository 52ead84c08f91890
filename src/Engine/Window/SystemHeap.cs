using System.Runtime.InteropServices;

namespace Quorvin.Engine;

/// The memory that native libraries share. Linux would keep a heap for each thread, all of them full of holes: after a
/// while they take a hundred megabytes more than one.
public static partial class SystemHeap
{
    const int MostHeaps = -8, Enough = 2;

    /// To be called before there are many threads.
    public static void Limit()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out _)) SetOption(MostHeaps, Enough);
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
