namespace Quorvin.Engine;

/// Keeps paths from a server or a script inside a folder.
public static class FolderBounds
{
    /// The full path of a file below a folder; null when the path leads out of it.
    public static string? Inside(string folder, string path)
    {
        string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        string file = Path.GetFullPath(Path.Combine(root, path));
        return file.StartsWith(root, StringComparison.Ordinal) ? file : null;
    }
}
