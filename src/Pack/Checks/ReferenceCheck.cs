using System.Text.RegularExpressions;

namespace Quorvin.Pack;

/// Checks every id with which a table or a record of the server refers to another table. The schema files say which column refers
/// to what.
sealed partial class ReferenceCheck(SourceFiles sources)
{
    // Groups that begin with 0, while other ids use 0 for "none".
    static readonly HashSet<string> FromZero = ["GrowthType.growthType"];

    static readonly Dictionary<string, string> TablesOfKinds = new()
    {
        ["MemorialPhoto"] = "MemorialPhotoLootBox", ["CharacterVoice"] = "CharacterVoiceExtraVoice",
        ["CharacterStory"] = "CharacterStoryExtraStory", ["StoryStage"] = "OrivelleStairsStoryStage",
        ["chapter"] = "OrivelleStairsChapter", ["stage"] = "OrivelleStairsGameStage", ["story"] = "OrivelleStairsStoryStage",
    };

    readonly Dictionary<string, Table> tables = [];
    readonly Dictionary<string, HashSet<string>?> known = [];

    public Job Job() => new("references", [.. Tables, .. Records, .. Schemas], Check);

    IEnumerable<string> Tables => sources.Below("master", ".csv").Concat(sources.Below("server", ".csv")).Concat(sources.Below("match", ".csv"));

    IEnumerable<string> Records => sources.Below("server", ".json");

    IEnumerable<string> Schemas => sources.Below("tools", ".txt").Where(path => path.StartsWith("tools/schema-"));

    void Check(Faults faults)
    {
        foreach (var path in Tables) tables[path[..^".csv".Length].Replace("master/", "")] = new Table(sources, path, new());
        foreach (var schema in Schemas)
            foreach (var line in sources.Text(schema).Split('\n'))
                if (!line.StartsWith('#') && line.Split(": ") is [var table, var columns] && tables.TryGetValue(table, out var file))
                    foreach (var column in columns.Split(' '))
                        if (column.Split('>') is [var name, var target] && file.Column(name) is >= 0 and var at) Check(file, at, target, faults);
        foreach (var path in Records) CheckThings(path, faults);
        foreach (var path in sources.Below("server", "serials.csv")) CheckThings(path, faults);
    }

    // Rewards and prices are written as a kind and an id.
    void CheckThings(string path, Faults faults)
    {
        string text = sources.Text(path);
        foreach (System.Text.RegularExpressions.Match thing in Thing().Matches(text))
            if (TableOf(thing.Groups["kind"].Value) is var table && thing.Groups["id"].Value is not "0" and var id && Ids(table)?.Contains(id) == false)
                faults.Add(path, SourceFiles.LineAt(text, thing.Index), $"{table} does not have {id}");
    }

    void Check(Table file, int at, string target, Faults faults)
    {
        int kind = file.Column(target);
        var missing = new HashSet<(string, string)>();
        foreach (var row in file.Rows)
        {
            string table = kind < 0 ? target : TableOf(row.Fields[kind]);
            foreach (string id in row.Fields[at].Split(' ', StringSplitOptions.RemoveEmptyEntries))
                if ((id != "0" || FromZero.Contains(table)) && Ids(table)?.Contains(id) == false && missing.Add((table, id)))
                    faults.Add(file.Path, row.Line, $"'{file.Columns[at]}' names {id}, which {table} does not have");
        }
    }

    // The table for the id of a reward, by its kind, such as "Item::Medal", or "Medal" among items.
    string TableOf(string kind) => kind.Split("::") is ["Item", var item] ? $"Item{item}"
        : tables.ContainsKey($"Item{kind}") ? $"Item{kind}" : TablesOfKinds.GetValueOrDefault(kind.Split("::")[0], kind.Split("::")[0]);

    // Null for a table without a file.
    HashSet<string>? Ids(string target)
    {
        if (known.TryGetValue(target, out var ids)) return ids;
        var words = target.Split('.');
        if (tables.TryGetValue(words[0], out var file) && file.Column(words.Length > 1 ? words[1] : "id") is >= 0 and var at)
            ids = [.. file.Rows.Select(row => row.Fields[at])];
        else if (sources.Has($"{target}.json")) ids = [.. RecordId().Matches(sources.Text($"{target}.json")).Select(match => match.Groups[1].Value)];
        return known[target] = ids;
    }

    // "giftableType": "Item::Medal", "giftableId": 1 in a record, Item::Medal/1/20 in a table.
    [GeneratedRegex("""Type":\s*"(?<kind>\w+(?:::\w+)?)",\s*"\w+Id":\s*(?<id>\d+)|(?<kind>\w+(?:::\w+)?)/(?<id>\d+)/\d+""")]
    private static partial Regex Thing();

    [GeneratedRegex("""\{\s*"id":\s*(\d+)""")]
    private static partial Regex RecordId();
}
