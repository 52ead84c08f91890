using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// Puts the English into the scripts of the dramas. Their texts are numbered in the order of the script: what is said,
/// and the options of each choice.
sealed partial class DramaPacker(SourceFiles sources, string output)
{
    const string Folder = "story/dramas";

    public static IEnumerable<string> Scripts(SourceFiles sources) => sources.Below(Folder, ".txt");

    /// The name by which the game asks for a script.
    public static string NameOf(string script) => script[(Folder.Length + 1)..^".txt".Length];

    public IEnumerable<Job> Jobs() => Scripts(sources).Select(script => new Job(script, [script, TextsOf(script)], faults => Pack(script, faults))
    {
        Results = Language.All.Select(language => language.Data(script)),
    });

    static string TextsOf(string script) => Path.ChangeExtension(script, ".en.csv");

    void Pack(string script, Faults faults)
    {
        string text = sources.Text(script);
        File.WriteAllText(Path.Combine(output, Language.Japanese.Data(script)), text);
        if (!sources.Has(TextsOf(script))) faults.Add(script, 1, $"there is no '{TextsOf(script)}'");
        else File.WriteAllText(Path.Combine(output, Language.English.Data(script)), English(text, new Table(sources, TextsOf(script), faults), faults));
    }

    static string English(string script, Table texts, Faults faults)
    {
        string[] lines = script.Split('\n');
        int said = 0, window = -1;
        for (int i = 0; i < lines.Length; i++)
        {
            if (lines[i].TrimStart().StartsWith("messageWindow ")) window = i;
            if (!Talks().IsMatch(lines[i])) continue;
            lines[i] = Said().Replace(lines[i], match =>
            {
                if (said++ >= texts.Rows.Count) return match.Value;
                var row = texts.Rows[said - 1].Fields;
                if (window >= 0) lines[window] = Speaker().Replace(lines[window], row[2]);
                window = -1;
                return row[1];
            });
        }
        if (said != texts.Rows.Count) faults.Add(texts.Path, 1, $"{texts.Rows.Count} texts for the {said} of the script");
        return string.Join('\n', lines);
    }

    [GeneratedRegex(@"^\s*(textSet|selector)\s")]
    private static partial Regex Talks();

    [GeneratedRegex(@"(?<=\btext[1-4]?="")[^""]*")]
    private static partial Regex Said();

    [GeneratedRegex(@"(?<=\bspeaker="")[^""]*")]
    private static partial Regex Speaker();
}
