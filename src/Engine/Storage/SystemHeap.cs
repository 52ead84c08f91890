using System.Runtime.InteropServices;

namespace Quorvin.Engine;

/// The memory that native libraries share. Linux keeps a heap for each thread and holds on to what is free in them, which
/// within an hour of play comes to some hundred megabytes.
public static partial class SystemHeap
{
    const int MostHeaps = -8;       // the number of the option

    static readonly bool IsMeant = OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out _);

    /// Two are enough for all threads. Before there are many of them.
    public static void Limit()
    {
        if (IsMeant) SetOption(MostHeaps, 2);
    }

    /// Gives back what is free, once everything has gone that the last collection has found.
    public static Task Tidy() => !IsMeant ? Task.CompletedTask : Task.Run(() =>
    {
        GC.WaitForPendingFinalizers();
        var t = System.Diagnostics.Stopwatch.StartNew();
        long before = Environment.WorkingSet;
        GiveBack(0);
        Log.Write(LogLevel.Info, $"Tidied {t.Elapsed.TotalMilliseconds:0.0} ms, {before >> 20} to {Environment.WorkingSet >> 20} MB");
    });

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int GiveBack(nuint kept);
}
