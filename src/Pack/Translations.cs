using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// The English texts of one file: a line for each object and field. An empty text counts as missing.
sealed partial class Translations
{
    readonly Dictionary<(string Id, string Field), (int Line, string Text)> texts = [];

    public Translations(SourceFiles sources, string name, Faults faults)
    {
        Path = PathOf(name);
        if (!sources.Has(Path)) return;
        foreach (var row in new Table(sources, Path, faults).Rows.Where(row => row.Fields[2] != ""))
            if (!texts.TryAdd((row.Fields[0], row.Fields[1]), (row.Line, row.Fields[2])))
                faults.Add(Path, row.Line, $"'{row.Fields[1]}' of {row.Fields[0]} has two texts");
    }

    public string Path { get; }

    public static string PathOf(string name) => $"texts/{name}.en.csv";

    public string? Find(string id, string field) => texts.TryGetValue((id, field), out var found) ? found.Text : null;

    /// Reports texts that aren't used.
    public void CheckUse(Func<string, string, bool> isUsed, Faults faults)
    {
        foreach (var ((id, field), (line, _)) in texts)
            if (!isUsed(id, field)) faults.Add(Path, line, $"there is no '{field}' of {id}");
    }

    /// The name of the member with the English text, beside the Japanese one.
    public static string EnglishOf(string name) => $"english{char.ToUpperInvariant(name[0])}{name[1..]}";

    public static bool IsJapanese(string text) => Japanese().IsMatch(text);

    [GeneratedRegex(@"[\u3040-\u30ff\u4e00-\u9fff]")]
    private static partial Regex Japanese();
}
