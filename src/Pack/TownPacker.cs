/*
 * Prepares two JSON files for every language with separate jobs. PackLines translates the
 * conversations through RecordTexts, and PackTrains repeats each weekly route up to the last year
 * that BirthdayPacker covers. The timetable has no texts to translate, so all languages get the
 * same one.
 */
using System.Text.Json.Nodes;
using Quorvin.TownMap.Data;

namespace Quorvin.Pack;

/// Adds the English texts to the conversations in town, and creates the timetable of the train for several years.
sealed class TownPacker(SourceFiles sources, string output)
{
    const int DaysAWeek = 7;

    static readonly string Lines = $"data/{MobSerifLibrary.Path}.json", Trains = $"data/{LimitedRelationshipLibrary.Path}.json";

    public static IEnumerable<Asset> Assets(SourceFiles sources) =>
        new[] { new Asset(Lines, MobSerifLibrary.Path), new Asset(Trains, LimitedRelationshipLibrary.Path) }.Where(asset => sources.Has(asset.File));

    /// <summary>
    /// Both files must exist, or neither job is offered.
    /// </summary>
    public IEnumerable<Job> Jobs() => !sources.Has(Lines) || !sources.Has(Trains) ? [] :
    [
        new("town lines", [Lines, Translations.PathOf(nameof(MobSerif))], PackLines) { Results = Language.All.Select(language => language.Data(Lines)) },
        new("trains", [Trains], PackTrains)
        {
            Variant = $"{typeof(TownPacker).Module.ModuleVersionId}", Results = Language.All.Select(language => language.Data(Trains)),
        },
    ];

    void PackLines(Faults faults)
    {
        string text = sources.Text(Lines);
        foreach (var language in Language.All)
        {
            // Translate replaces texts inside the record, so the next language has to start from
            // the source again.
            var record = JsonNode.Parse(text)!.AsObject();
            new RecordTexts(record, Lines, text, new(sources), faults).Translate(language, new(sources, nameof(MobSerif), faults));
            Write(language, Lines, record);
        }
    }

    // Each route is written once, with the first time at which it is open. It opens again every week.
    void PackTrains(Faults faults)
    {
        var record = JsonNode.Parse(sources.Text(Trains))!;
        var ways = new JsonArray();
        foreach (var way in record["relationships"]!.AsArray())
        {
            var (start, end) = ((DateTime)way!["startAt"]!, (DateTime)way["endAt"]!);
            // Only the start is compared, so the last opening may end in the following year. A
            // route that first opens 10 days before the end of the last year is added twice, on
            // that day and 7 days later.
            for (; start.Year <= BirthdayPacker.LastYear; (start, end) = (start.AddDays(DaysAWeek), end.AddDays(DaysAWeek)))
            {
                // A node can have only one parent, and each opening needs its own times, so the
                // route is copied.
                var week = way.DeepClone();
                (week["startAt"], week["endAt"]) = ($"{start:s}", $"{end:s}");
                ways.Add(week);
            }
        }
        // Replaced after the loop, which still reads the old list.
        record["relationships"] = ways;
        foreach (var language in Language.All) Write(language, Trains, record);
    }

    void Write(Language language, string path, JsonNode record) =>
        ResultFile.Write(Path.Combine(output, language.Data(path)), record.ToJsonString(GameJson.Options));
}
