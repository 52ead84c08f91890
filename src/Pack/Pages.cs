namespace Quorvin.Pack;

/// Longer texts are in separate files below "pages"; the tables only contain their names.
sealed class Pages(SourceFiles sources)
{
    /// Columns and members with this name refer to a page.
    public const string Member = "content";

    public static IEnumerable<string> Files(SourceFiles sources) => sources.Below("pages", ".txt");

    public string Text(string name, Language language) => sources.Has(PathOf(name, language)) ? sources.Text(PathOf(name, language)).TrimEnd('\n') : name;

    public void Check(string name, string file, int line, Faults faults)
    {
        foreach (var language in Language.All)
            if (!sources.Has(PathOf(name, language))) faults.Add(file, line, $"there is no page '{PathOf(name, language)}'");
    }

    static string PathOf(string name, Language language) => $"pages/{language.Code}/{name}";
}
