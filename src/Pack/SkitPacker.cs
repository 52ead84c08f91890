/*
 * Puts the lines of "x.en.csv" into the skit "x.csv" and writes the result for English alone. The
 * rows of the two tables are matched by number, not by an id, so inserting a row into a skit means
 * renumbering its texts.
 */
namespace Quorvin.Pack;

/// Adds the English texts to the skits.
sealed class SkitPacker(SourceFiles sources, string output)
{
    const string Folder = "story/skits", English = ".en.csv";

    public static IEnumerable<string> Skits(SourceFiles sources) =>
        sources.Below(Folder, ".csv")
            .Where(path => path.StartsWith($"{Folder}/skit", StringComparison.Ordinal) && !path.EndsWith(English, StringComparison.Ordinal));

    /// <summary>
    /// The texts are a source even if they are missing: their mark is then empty, and changes once
    /// the file is there.
    /// </summary>
    public IEnumerable<Job> Jobs() =>
        Skits(sources).Select(skit => new Job(skit, [skit, TextsOf(skit)], faults => Pack(skit, faults)) { Results = [Language.English.Data(skit)] });

    static string TextsOf(string skit) => Path.ChangeExtension(skit, English);

    void Pack(string path, Faults faults)
    {
        if (!sources.Has(TextsOf(path)))
        {
            faults.Add(path, 1, $"there is no '{TextsOf(path)}'");
            return;
        }
        Table skit = new(sources, path, faults), texts = new(sources, TextsOf(path), faults);
        // Numbers start at 1 below the header and count the rows that Table kept, so 3 means
        // Rows[2].
        foreach (var (line, fields) in texts.Rows)
            if (fields is [var number, var talk, var name] && int.TryParse(number, out int row) && row > 0 && row <= skit.Rows.Count)
            {
                skit.Rows[row - 1].Fields[skit.Column("talk")] = talk;
                if (name != "") skit.Rows[row - 1].Fields[skit.Column("characterName")] = name;
            }
            else faults.Add(texts.Path, line, "write the number of a row, its text, and the name of a speaker without a picture");
        // Done after the replacement, so what is still Japanese here had no text, or one that is
        // itself Japanese.
        foreach (var (line, fields) in skit.Rows)
            if (Translations.IsJapanese(fields[skit.Column("talk")])) faults.Add(path, line, "there is no English");
        ResultFile.Write(Path.Combine(output, Language.English.Data(path)), skit.Write((row, column) => row.Fields[column]));
    }
}
