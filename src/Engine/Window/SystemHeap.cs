using System.Runtime.InteropServices;

namespace Quorvin.Engine;

/// The memory that native libraries share. Linux would keep a separate heap for each thread and hold on to memory that large
/// objects have left: more than a hundred megabytes after an hour.
public static partial class SystemHeap
{
    const int MostHeaps = -8, Enough = 2, LargestInHeap = -3, MostKept = -1, Large = 1 << 20;

    static bool IsGlibc { get; } =
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out _);

    /// Call this before there are many threads.
    public static void Limit()
    {
        if (!IsGlibc) return;
        SetOption(MostHeaps, Enough);
        SetOption(LargestInHeap, Large);
        SetOption(MostKept, Large);
    }

    /// Returns free memory between objects that are still in use.
    public static void Trim()
    {
        if (IsGlibc) TrimAll(0);
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int TrimAll(nuint kept);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
