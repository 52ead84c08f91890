using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Pack;

/// The files of the content folder, and of the program if it is beside it, with marks that show changes. Paths are relative to
/// the content folder.
sealed class SourceFiles
{
    /// The folders of the program that use content.
    public static readonly string[] Program = ["../src/Game", "../src/Model"];

    readonly SortedDictionary<string, string> marks = new(StringComparer.Ordinal);
    string? packer;

    public SourceFiles(string folder)
    {
        Folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        List(Folder, "*");
        foreach (string program in Program.Select(program => Path.GetFullPath(Path.Combine(Folder, program))).Where(Directory.Exists)) List(program, "*.cs");
    }

    public string Folder { get; }

    /// Changes with the packer itself, which then repeats everything. Debug and release builds count as the same.
    public string Packer => packer ??= Digest(string.Concat(new DirectoryInfo(Path.Combine(Folder, "../src/Pack")) is { Exists: true } own
        ? own.EnumerateFiles("*.cs", SearchOption.AllDirectories).OrderBy(file => file.FullName, StringComparer.Ordinal)
            .Select(file => File.ReadAllText(file.FullName))
        : []));

    public bool Has(string path) => marks.ContainsKey(path);

    /// The size and time of a file, or empty if it doesn't exist.
    public string Mark(string path) => marks.GetValueOrDefault(path, "");

    /// Changes with any of the files.
    public string State => Digest(string.Join('\n', marks));

    public IEnumerable<string> Below(string folder, string ending = "") =>
        marks.Keys.Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal) && path.EndsWith(ending, StringComparison.Ordinal));

    public byte[] Bytes(string path) => File.ReadAllBytes(Path.Combine(Folder, path));

    public string Text(string path) => File.ReadAllText(Path.Combine(Folder, path), Encoding.UTF8);

    /// The line number of a position in a text.
    public static int LineAt(string text, int place) => text.AsSpan(0, place).Count('\n') + 1;

    /// The number of the first line with this text, or of the first line.
    public static int LineOf(string text, string words) => LineAt(text, Math.Max(text.IndexOf(words, StringComparison.Ordinal), 0));

    public static string Digest(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    void List(string folder, string pattern)
    {
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles(pattern, SearchOption.AllDirectories))
            marks[Path.GetRelativePath(Folder, file.FullName).Replace('\\', '/')] = $"{file.Length} {file.LastWriteTimeUtc.Ticks}";
    }
}
