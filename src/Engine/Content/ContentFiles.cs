using System.Collections.Immutable;
using System.Text;

namespace Quorvin.Engine;

/// All content that the game can read. Earlier sources win, so downloads come before the built-in content.
public static class ContentFiles
{
    /// Replaced and never changed, because workers may be reading it.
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

    /// The rows of a table; none when it isn't there.
    public static IReadOnlyList<Csv.Row> ReadTable(string path) => Read(path) is { } file ? Csv.Parse(Encoding.UTF8.GetString(file)).Rows : [];

    public static IEnumerable<string> List(string folder) => Sources.SelectMany(source => source.List(folder)).Distinct();

    // The folder beside the published program, or else the project's own folder.
    static string? BuiltIn()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "content", "art"))) return Path.Combine(at.FullName, "content");
        return null;
    }
}
