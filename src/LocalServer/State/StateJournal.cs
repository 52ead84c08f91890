using System.Buffers.Binary;
using System.Text;

namespace Quorvin.LocalServer;

/// After a crash, the last changes are in a journal beside the file, and the next start merges them. If the file was
/// replaced by a backup in the meantime, SQLite would mix both. Therefore each journal begins with the file's first page,
/// which contains a new number for the journal, and the number of the file that it continues.
sealed class StateJournal(string file)
{
    // Positions in SQLite's formats: in a journal, the page follows two headers.
    const int PageInJournal = 32 + 24, Number = 60, Continued = 68, HeadLength = 72;

    static readonly byte[] Magic = Encoding.ASCII.GetBytes("SQLite format 3\0");

    readonly string path = file + "-wal";

    /// Has to run in the first transaction of each journal.
    public static string Opening(int continued) => $"PRAGMA application_id = {continued}; PRAGMA user_version = {Random.Shared.Next(1, int.MaxValue)}";

    public long Length => new FileInfo(path) is { Exists: true } journal ? journal.Length : 0;

    /// Also true when it can't be determined, as with a damaged file.
    public bool FitsFile()
    {
        if (Head(file, 0) is not { } own || Head(path, PageInJournal) is not { } next) return true;
        int number = At(own, Number);
        return At(next, Number) == number || At(next, Continued) == number;
    }

    public void SetAside()
    {
        if (File.Exists(path)) File.Move(path, path + ".old", true);
    }

    static int At(byte[] head, int place) => BinaryPrimitives.ReadInt32BigEndian(head.AsSpan(place));

    // Null when the file's first page is missing.
    static byte[]? Head(string path, int start)
    {
        if (!File.Exists(path)) return null;
        using var stream = File.OpenRead(path);
        stream.Position = start;
        byte[] head = new byte[HeadLength];
        return stream.ReadAtLeast(head, HeadLength, throwOnEndOfStream: false) == HeadLength && head.AsSpan().StartsWith(Magic) ? head : null;
    }
}
