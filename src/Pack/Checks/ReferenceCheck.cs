namespace Quorvin.Pack;

/// Looks up every id that a table names in another one. The schema files say which column refers to what.
sealed class ReferenceCheck(SourceFiles sources)
{
    // Groups that begin with 0, where other ids use that for "none".
    static readonly HashSet<string> FromZero = ["GrowthType.growthType"];

    static readonly Dictionary<string, string> TablesOfKinds = new()
    {
        ["MemorialPhoto"] = "MemorialPhotoLootBox", ["CharacterVoice"] = "CharacterVoiceExtraVoice",
        ["CharacterStory"] = "CharacterStoryExtraStory", ["StoryStage"] = "OrivelleStairsStoryStage",
    };

    readonly Dictionary<string, Table> tables = [];
    readonly Dictionary<string, HashSet<string>?> known = [];

    public Job Job() => new("references", [.. sources.Below("master", ".csv"), .. Schemas], Check);

    IEnumerable<string> Schemas => sources.Below("tools", ".txt").Where(path => path.StartsWith("tools/schema-"));

    void Check(Faults faults)
    {
        foreach (var path in sources.Below("master", ".csv"))
            tables[Path.GetFileNameWithoutExtension(path)] = new Table(sources, path, new());
        foreach (var schema in Schemas)
            foreach (var line in sources.Text(schema).Split('\n'))
                if (!line.StartsWith('#') && line.Split(": ") is [var table, var columns] && tables.TryGetValue(table, out var file))
                    foreach (var column in columns.Split(' '))
                        if (column.Split('>') is [var name, var target] && file.Column(name) is >= 0 and var at) Check(file, at, target, faults);
    }

    void Check(Table file, int at, string target, Faults faults)
    {
        int kind = file.Column(target);
        var missing = new HashSet<(string, string)>();
        foreach (var row in file.Rows)
        {
            string table = kind < 0 ? target : TableOf(row.Fields[kind]), id = row.Fields[at];
            if (id is "" or "0" && !FromZero.Contains(table) || Ids(table) is not { } ids || ids.Contains(id) || !missing.Add((table, id))) continue;
            faults.Add(file.Path, row.Line, $"'{file.Columns[at]}' names {id}, which {table} does not have");
        }
    }

    // The kind of a reward, such as "Item::Medal", tells where its id belongs.
    static string TableOf(string kind) => kind.Split("::") is ["Item", var item] ? $"Item{item}" : TablesOfKinds.GetValueOrDefault(kind.Split("::")[0], kind.Split("::")[0]);

    // Nothing for a table that nobody has written yet.
    HashSet<string>? Ids(string target)
    {
        if (known.TryGetValue(target, out var ids)) return ids;
        var words = target.Split('.');
        if (tables.TryGetValue(words[0], out var file) && file.Column(words.Length > 1 ? words[1] : "id") is >= 0 and var at)
            ids = [.. file.Rows.Select(row => row.Fields[at])];
        return known[target] = ids;
    }
}
