/*
 * Gathers the keys of the text tables, then looks up the keys that layouts and program code
 * mention. The tables must all be read before the first lookup, or keys of later tables would seem
 * to be missing.
 */
using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// Checks that every text that a layout or the program requests by key exists once, in every language.
sealed partial class TextCheck(SourceFiles sources)
{
    readonly string[] tables = [.. sources.Below("texts/keys", ".csv")], layouts = [.. sources.Below("layouts", ".xml")],
        program = [.. SourceFiles.Program.SelectMany(program => sources.Below(program, ".cs"))];
    /// <summary>
    /// Shared by the tables, so a key repeated in another file is found too. It is never emptied,
    /// so the work may run once per instance.
    /// </summary>
    readonly HashSet<string> keys = [];

    public Job Job() => new("texts", [.. tables, .. layouts, .. program], faults =>
    {
        foreach (var path in tables) ReadKeys(path, faults);
        var names = new Names(sources, "text", keys);
        names.Check(layouts, InLayout(), faults);
        names.Check(program, InProgram(), faults);
    });

    void ReadKeys(string path, Faults faults)
    {
        var table = new Table(sources, path, faults);
        // A missing column is reported once, not for each row.
        foreach (var language in Language.All)
            if (table.Column(language.Column) is var column && column < 0) faults.Add(path, 1, $"there is no column '{language.Column}'");
            else
                foreach (var row in table.Rows.Where(row => row.Fields[column] == ""))
                    faults.Add(path, row.Line, $"'{row.Fields[0]}' has no {language.Column}");
        foreach (var row in table.Rows)
            if (!keys.Add(row.Fields[0])) faults.Add(path, row.Line, $"the key '{row.Fields[0]}' is there twice");
    }

    /// <summary>
    /// Takes abc from both key="abc" and titleKey="abc".
    /// </summary>
    [GeneratedRegex("""[\s.](?:key|\w+Key)="([^"]+)""")]
    private static partial Regex InLayout();

    /// <summary>
    /// Takes only a complete literal: Localize.Get("a") gives a, but Get("a" + b) is passed over,
    /// as its key isn't known here.
    /// </summary>
    [GeneratedRegex("""\bLocalize\.(?:I\.)?(?:Get|Format)\("([^"\\]+)"[,)]""")]
    private static partial Regex InProgram();
}
