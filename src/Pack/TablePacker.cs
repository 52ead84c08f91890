/*
 * Makes one job for each table, joining the files that exist with the master tables known only
 * from their classes. Pack checks the values by the fields of the class, lets TableTexts check and
 * fill in the texts, and passes the text for each language through EventRounds. Tables without a
 * class skip the check of ids and values but are still translated.
 */
using System.Reflection;
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Pack;

/// Checks the tables of the game and its server against the classes that read them, and adds the texts of each language. A class
/// without a file gets an empty table.
sealed class TablePacker(SourceFiles sources, string output)
{
    /// <summary>
    /// The key is the path of the table, so two classes with the same path would throw here.
    /// </summary>
    static readonly Dictionary<string, Type> RowTypes = new[] { typeof(MasterRecord).Assembly, typeof(LocalServer.GameServer).Assembly }
        .SelectMany(assembly => assembly.GetTypes()).Where(type => type.IsSubclassOf(typeof(MasterRecord)) && !type.IsAbstract)
        .ToDictionary(MasterTableFile.PathOf);

    /// Includes tables without a file.
    public static IEnumerable<string> MasterTables(SourceFiles sources) =>
        sources.Below("master", ".csv").Union(RowTypes.Keys.Where(path => path.StartsWith("master/")));

    public IEnumerable<Job> Jobs() => MasterTables(sources).Concat(sources.Below("server", ".csv")).Select(path =>
    {
        var type = RowTypes.GetValueOrDefault(path);
        var columns = type == null ? null : MasterTableFile.ColumnsOf(type);
        string name = type?.Name ?? Path.GetFileNameWithoutExtension(path);
        // Pages are sources only for classes with a page column; other tables don't become due
        // when a page changes.
        var pages = columns?.ContainsKey(Pages.Member) == true ? Pages.Files(sources) : [];
        // The name of the class, or else of the file, selects the translations: "server/x.csv"
        // without a class uses "texts/x.en.csv".
        return new Job(path, [path, Translations.PathOf(name), .. pages, .. EventRounds.SourcesOf(path)], faults => Pack(path, name, columns, faults))
        {
            Variant = string.Join(' ', columns?.Values.Select(column => $"{column.FieldType.Name} {column.Name}") ?? []),
            Results = Language.All.Select(language => language.Data(path)),
        };
    });

    void Pack(string path, string name, IReadOnlyDictionary<string, FieldInfo>? columns, Faults faults)
    {
        if (!sources.Has(path))
        {
            // A path without a file comes from RowTypes, so it has a class and the columns can't
            // be null here.
            foreach (var language in Language.All) ResultFile.Write(Path.Combine(output, language.Data(path)), string.Join(',', columns!.Keys) + "\n");
            return;
        }
        var table = new Table(sources, path, faults);
        var texts = new TableTexts(table, new(sources, name, faults), new(sources));
        if (columns != null) CheckValues(table, columns, faults);
        texts.Check(faults);
        // Rounds are expanded last, so the checks above see the rows as written in the source,
        // with their line numbers.
        foreach (var language in Language.All)
            ResultFile.Write(Path.Combine(output, language.Data(path)), EventRounds.Expand(sources, path, texts.Write(language)));
    }

    static void CheckValues(Table table, IReadOnlyDictionary<string, FieldInfo> columns, Faults faults)
    {
        // Only surplus columns are reported; a column of the class that is missing in the file is
        // not.
        foreach (var name in table.Columns.Except(columns.Keys)) faults.Add(table.Path, 1, $"there is no column '{name}'");
        var ids = new HashSet<string>();
        foreach (var row in table.Rows)
        {
            if (table.Id >= 0 && !ids.Add(table.IdOf(row))) faults.Add(table.Path, row.Line, $"the id {table.IdOf(row)} is there twice");
            foreach (var (name, value) in table.Columns.Zip(row.Fields))
                if (columns.TryGetValue(name, out var column) && !Fits(column.FieldType, value))
                    faults.Add(table.Path, row.Line, $"'{name}' cannot be '{value}'");
        }
    }

    static bool Fits(Type type, string value)
    {
        // Null or one of these two exceptions means that the value doesn't fit. Other exceptions
        // go up to the ledger, which reports them as a mistake of the whole job.
        try { return MasterTableFile.Value(value, type) != null; }
        catch (Exception e) when (e is FormatException or OverflowException) { return false; }
    }
}
