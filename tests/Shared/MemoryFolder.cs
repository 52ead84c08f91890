using System.Runtime.CompilerServices;

namespace Quorvin;

/// The tests write many small files, which would take half of their time on a disk. On Linux they are kept in memory if there is
/// room, unless TMPDIR names another place.
static class MemoryFolder
{
    const string Shared = "/dev/shm";
    const long Room = 2L << 30;

    [ModuleInitializer]
    internal static void Use()
    {
        if (Environment.GetEnvironmentVariable("TMPDIR") == null && Directory.Exists(Shared) && new DriveInfo(Shared).AvailableFreeSpace > Room)
            Environment.SetEnvironmentVariable("TMPDIR", Shared);
    }
}
