/*
 * Makes one job for each script, which writes it unchanged for Japanese and with its texts
 * replaced for English. The English texts come from a table beside the script. A further job
 * copies the file of casts, if there is one, to the folders of both languages.
 */
using Quorvin.Dirarorev;
using Quorvin.LocalServer;

namespace Quorvin.Pack;

/// Adds the English texts to the scripts of the dramas.
sealed class DramaPacker(SourceFiles sources, string output)
{
    const string Folder = "story/dramas";

    public static IEnumerable<string> Scripts(SourceFiles sources) => sources.Below(Folder, ".txt");

    /// The name with which the game requests a script.
    public static string NameOf(string script) => script[(Folder.Length + 1)..^".txt".Length];

    /// <summary>
    /// The table of texts is a source as well, so a new translation packs the script again.
    /// </summary>
    public IEnumerable<Job> Jobs() => Scripts(sources).Select(script => new Job(script, [script, TextsOf(script)], faults => Pack(script, faults))
    {
        Results = Language.All.Select(language => language.Data(script)),
    }).Concat(!sources.Has(GameContent.CastsFile) ? []
        : [new Job(GameContent.CastsFile, [GameContent.CastsFile], _ => CopyCasts())
        {
            Results = Language.All.Select(language => language.Data(GameContent.CastsFile)),
        }]);

    void CopyCasts()
    {
        foreach (var language in Language.All)
            ResultFile.Write(Path.Combine(output, language.Data(GameContent.CastsFile)), sources.Bytes(GameContent.CastsFile));
    }

    /// <summary>
    /// The table for story/dramas/a.txt is story/dramas/a.en.csv.
    /// </summary>
    static string TextsOf(string script) => Path.ChangeExtension(script, ".en.csv");

    /// <summary>
    /// The Japanese file is written first and in any case; without a table the English one is left
    /// out and reported.
    /// </summary>
    void Pack(string script, Faults faults)
    {
        string text = sources.Text(script);
        ResultFile.Write(Path.Combine(output, Language.Japanese.Data(script)), text);
        if (!sources.Has(TextsOf(script))) faults.Add(script, 1, $"there is no '{TextsOf(script)}'");
        else ResultFile.Write(Path.Combine(output, Language.English.Data(script)), English(text, new Table(sources, TextsOf(script), faults), faults));
    }

    static string English(string script, Table texts, Faults faults)
    {
        // The second and third columns make up a line of the translation. If the table has 10 rows
        // and 9 are found, that is a fault, but the text is still returned and written.
        string english = DramaTranslation.Apply(script, texts.Rows.ConvertAll(row => new DramaTranslation.Line(row.Fields[1], row.Fields[2])), out int found);
        if (found != texts.Rows.Count) faults.Add(texts.Path, 1, $"{texts.Rows.Count} texts for the {found} of the script");
        return english;
    }
}
