/*
 * Turns each JSON file below "server" into one file per language. Jobs looks up the class for a
 * path, and Pack uses it for a check before RecordTexts puts in the texts and pages. A file
 * without a class is translated unchecked.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;
using Quorvin.LocalServer;

namespace Quorvin.Pack;

/// Checks the records of the game server against the classes that read them, and adds the texts of each language.
sealed partial class RecordPacker(SourceFiles sources, string output)
{
    static readonly JsonSerializerOptions Strict = new(GameJson.Options) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    public IEnumerable<Job> Jobs() => sources.Below("server", ".json").Select(path =>
    {
        var type = ServerRecords.TypeOf(path);
        // Any record may name any page, so all pages count as sources.
        return new Job(path, [path, Translations.PathOf(ServerRecords.TextsOf(path)), .. Pages.Files(sources)], faults => Pack(path, type, faults))
        {
            Variant = type?.Module.ModuleVersionId.ToString() ?? "",
            Results = Language.All.Select(language => language.Data(path)),
        };
    });

    void Pack(string path, Type? type, Faults faults)
    {
        string text = sources.Text(path);
        try
        {
            // The object is thrown away; reading it strictly is the check. It comes before the
            // loop, so a record that fails it writes nothing.
            if (type != null) JsonSerializer.Deserialize(text, type, Strict);
            foreach (var language in Language.All)
            {
                // Translate changes the record in place, so each language needs a fresh one.
                var record = JsonNode.Parse(text)!.AsObject();
                new RecordTexts(record, path, text, new(sources), faults).Translate(language, new(sources, ServerRecords.TextsOf(path), faults));
                ResultFile.Write(Path.Combine(output, language.Data(path)), record.ToJsonString(GameJson.Options));
            }
        }
        catch (JsonException e)
        {
            // The exception counts lines from 0, so its 4 is reported as 5, and a missing number
            // as 1.
            faults.Add(path, (int)(e.LineNumber ?? 0) + 1, UnknownMember().Match(e.Message) is { Success: true } match
                ? $"there is no member '{match.Groups[1].Value}'" : e.Message);
        }
    }

    [GeneratedRegex("^The JSON property '(.+)' could not be mapped")]
    private static partial Regex UnknownMember();
}
