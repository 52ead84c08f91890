/*
 * Serves content from one folder on the disk, under paths relative to it. Each access resolves its
 * path through Inside, which throws if it leads out of the folder, while a missing file gives null
 * and a missing folder an empty list.
 */
namespace Quorvin.Engine;

public sealed class ContentFolder(string folder) : IContentSource
{
    readonly string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;

    public string Folder => root;

    public Stream? Open(string path)
    {
        string file = Inside(path);
        return File.Exists(file) ? File.OpenRead(file) : null;
    }

    public byte[]? Read(string path)
    {
        string file = Inside(path);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }

    public IEnumerable<string> List(string folder)
    {
        string place = Inside(folder);
        if (!Directory.Exists(place)) return [];
        // Ordinal order doesn't depend on the culture.
        return Directory.EnumerateFiles(place, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/')).Order(StringComparer.Ordinal);
    }

    string Inside(string path) => FolderBounds.Inside(root, path) ?? throw new ArgumentException($"'{path}' leads out of the content");
}
