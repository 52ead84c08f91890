using System.Globalization;
using Quorvin.Manager;

namespace Quorvin.Pack;

/// Makes the cue sheets of the voices, which speak the texts of their language. So the tables must be packed before.
sealed class VoicePacker(SourceFiles sources, string output)
{
    const string Lines = "story/lines", Speakers = "sound/speakers", Serifs = "master/CharacterSerifInVoice.csv";

    public static string PathOf(string sheet) => $"sound/{sheet}/cues.json";

    /// The sheets of everybody who has lines.
    public static IEnumerable<string> Sheets(SourceFiles sources) => !sources.Has($"{Speakers}/lines.csv") ? []
        : Csv.Parse(sources.Text($"{Lines}/home.csv")).Rows.Select(row => int.Parse(row.Fields[1], CultureInfo.InvariantCulture)).Distinct()
            .SelectMany(VoiceSheets.NamesOf);

    public IEnumerable<Job> Jobs()
    {
        string[] sheets = [.. Sheets(sources)];
        if (sheets.Length == 0) return [];
        return [new("voices", [.. sources.Below(Lines), .. sources.Below(Speakers, ".csv"), Serifs, Translations.PathOf("CharacterSerifInVoice")],
            _ => Pack(sheets))
        {
            Variant = typeof(VoiceSheets).Module.ModuleVersionId.ToString(),
            Results = Language.All.SelectMany(language => sheets.Select(sheet => language.Data(PathOf(sheet)))),
        }];
    }

    void Pack(string[] sheets)
    {
        foreach (var language in Language.All)
        {
            var voices = new VoiceSheets(path => Csv.Parse(File.Exists(Packed(path)) ? File.ReadAllText(Packed(path)) : sources.Text(path)), language.Code);
            foreach (string sheet in sheets) ResultFile.Write(Packed(PathOf(sheet)), voices.Write(sheet)!);

            string Packed(string path) => Path.Combine(output, language.Data(path));
        }
    }
}
