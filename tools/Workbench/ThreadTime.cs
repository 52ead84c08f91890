using System.Runtime.InteropServices;

namespace Quorvin.Workbench;

/// The processor time of this thread. Unlike elapsed time, it doesn't depend on other programs.
static partial class ThreadTime
{
    const int OfThread = 3;

    /// In milliseconds; 0 on systems other than Linux.
    public static double Now => OperatingSystem.IsLinux() && GetTime(OfThread, out var time) == 0 ? time.Seconds * 1e3 + time.Nanoseconds / 1e6 : 0;

    readonly record struct Time(nint Seconds, nint Nanoseconds);

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Time time);
}
