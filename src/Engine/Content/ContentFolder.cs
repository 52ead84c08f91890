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
        return Directory.EnumerateFiles(place, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/')).Order(StringComparer.Ordinal);
    }

    // Paths may come from a script or a server.
    string Inside(string path)
    {
        string file = Path.GetFullPath(Path.Combine(root, path));
        return file.StartsWith(root, StringComparison.Ordinal) ? file : throw new ArgumentException($"'{path}' leads out of the content");
    }
}
