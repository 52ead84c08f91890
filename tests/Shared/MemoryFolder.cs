using System.Runtime.CompilerServices;

namespace Quorvin;

/// The tests write many small files, which takes half of their time on a disk. Where Linux has room for them in memory,
/// they lie there, unless TMPDIR names another place.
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
