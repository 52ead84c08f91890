/*
 * Makes one job that writes the cue sheets of all languages, or none if the speakers' lines table
 * is missing. Jobs derives the sheet names from the home lines and declares every result up front.
 * When the job runs, Pack first checks that each speaker has a voice, then lets one VoiceSheets
 * per language write all sheets.
 */
using System.Globalization;
using Quorvin.Manager;

namespace Quorvin.Pack;

/// Creates the cue sheets of the voices, which speak the texts of their language. The tables have to be packed before.
sealed class VoicePacker(SourceFiles sources, string output)
{
    const string Lines = "story/lines", Speakers = "sound/speakers", Serifs = "master/CharacterSerifInVoice.csv";

    public static string PathOf(string sheet) => $"sound/{sheet}/cues.json";

    /// The sheets of all speakers.
    public static IEnumerable<string> Sheets(SourceFiles sources) => !sources.Has($"{Speakers}/lines.csv") ? []
        : People(sources).Select(row => int.Parse(row.Fields[1], CultureInfo.InvariantCulture)).Distinct()
            .SelectMany(VoiceSheets.NamesOf);

    /// <summary>
    /// Field 0 is the speaker's key in the voices table, field 1 the number from which the sheet
    /// names come.
    /// </summary>
    static List<Csv.Row> People(SourceFiles sources) => Csv.Parse(sources.Text($"{Lines}/home.csv")).Rows;

    public IEnumerable<Job> Jobs()
    {
        string[] sheets = [.. Sheets(sources)];
        if (sheets.Length == 0) return [];
        return [new("voices", [.. sources.Below(Lines), .. sources.Below(Speakers, ".csv"), Serifs, Translations.PathOf("CharacterSerifInVoice")],
            faults => Pack(sheets, faults))
        {
            // The sheets depend on the code of VoiceSheets too, so its build is part of the job's
            // variant.
            Variant = typeof(VoiceSheets).Module.ModuleVersionId.ToString(),
            Results = Language.All.SelectMany(language => sheets.Select(sheet => language.Data(PathOf(sheet)))),
        }];
    }

    void Pack(string[] sheets, Faults faults)
    {
        var known = PersonalVoice.ReadAll(Csv.Parse(sources.Text(PersonalVoice.Table)));
        // Distinct reports a speaker with many lines once.
        foreach (string who in People(sources).Select(row => row.Fields[0]).Where(who => !known.ContainsKey(who)).Distinct())
            faults.Add(PersonalVoice.Table, 1, $"'{who}' has no voice");
        // One missing voice stops the job before it writes a sheet in any language.
        if (faults.Count > 0) return;
        foreach (var language in Language.All)
        {
            // A table packed for this language goes first; the source serves only where no packed
            // file exists.
            var voices = new VoiceSheets(path => Csv.Parse(File.Exists(Packed(path)) ? File.ReadAllText(Packed(path)) : sources.Text(path)), language.Code);
            foreach (string sheet in sheets) ResultFile.Write(Packed(PathOf(sheet)), voices.Write(sheet)!);

            string Packed(string path) => Path.Combine(output, language.Data(path));
        }
    }
}
