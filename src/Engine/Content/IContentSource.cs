namespace Quorvin.Engine;

/// A place that holds content files under their resource paths.
public interface IContentSource
{
    Stream? Open(string path);

    /// The paths of all files below a folder.
    IEnumerable<string> List(string folder);

    byte[]? Read(string path)
    {
        using var stream = Open(path);
        if (stream == null) return null;
        using var memory = new MemoryStream();
        stream.CopyTo(memory);
        return memory.ToArray();
    }
}
