using System.Collections.Immutable;

namespace Quorvin.Engine;

/// All content that the game can read. Earlier sources win, so downloads go before what is built in.
public static class ContentFiles
{
    /// Workers read meanwhile, so it is never changed but replaced.
    public static ImmutableArray<IContentSource> Sources { get; set; } = BuiltIn() is { } folder ? [new ContentFolder(folder)] : [];

    public static Stream? Open(string path)
    {
        foreach (var source in Sources)
            if (source.Open(path) is { } stream) return stream;
        return null;
    }

    public static byte[]? Read(string path)
    {
        foreach (var source in Sources)
            if (source.Read(path) is { } bytes) return bytes;
        return null;
    }

    public static IEnumerable<string> List(string folder) => Sources.SelectMany(source => source.List(folder)).Distinct();

    // Beside the program when it was handed out, else the project's own folder.
    static string? BuiltIn()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "content", "art"))) return Path.Combine(at.FullName, "content");
        return null;
    }
}
