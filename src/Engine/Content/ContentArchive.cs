using System.IO.Compression;

namespace Quorvin.Engine;

/// Content files in a zip archive. The archive is held in memory, so that its file can be replaced in the meantime.
public sealed class ContentArchive(byte[] zip) : IContentSource
{
    readonly ZipArchive archive = new(new MemoryStream(zip));

    public Stream? Open(string path) => Read(path) is { } content ? new MemoryStream(content) : null;

    public byte[]? Read(string path)
    {
        lock (archive) return Read(archive, path);
    }

    /// Reads from an archive on the disk. Nothing of it stays in memory.
    public static byte[]? Read(string file, string path)
    {
        using var archive = ZipFile.OpenRead(file);
        return Read(archive, path);
    }

    static byte[]? Read(ZipArchive archive, string path)
    {
        if (archive.GetEntry(path) is not { } entry) return null;
        var content = new byte[entry.Length];
        using var packed = entry.Open();
        packed.ReadExactly(content);
        return content;
    }

    public IEnumerable<string> List(string folder)
    {
        lock (archive) return [.. archive.Entries.Select(entry => entry.FullName).Where(path => path.StartsWith($"{folder}/", StringComparison.Ordinal))];
    }
}
