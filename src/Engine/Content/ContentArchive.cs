using System.IO.Compression;

namespace Quorvin.Engine;

/// Content files in a zip archive. It is held in memory, so that its file can be replaced meanwhile.
public sealed class ContentArchive(byte[] zip) : IContentSource
{
    readonly ZipArchive archive = new(new MemoryStream(zip));

    public Stream? Open(string path)
    {
        lock (archive)
        {
            if (archive.GetEntry(path) is not { } entry) return null;
            using var packed = entry.Open();
            var content = new MemoryStream((int)entry.Length);
            packed.CopyTo(content);
            content.Position = 0;
            return content;
        }
    }

    public IEnumerable<string> List(string folder)
    {
        lock (archive) return [.. archive.Entries.Select(entry => entry.FullName).Where(path => path.StartsWith($"{folder}/", StringComparison.Ordinal))];
    }
}
