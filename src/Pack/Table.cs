using System.Text;

namespace Quorvin.Pack;

/// A table of the content with its path. Rows that don't have the length of the header are left out.
sealed class Table
{
    public Table(SourceFiles sources, string path, Faults faults)
    {
        Path = path;
        var csv = Csv.Parse(sources.Text(path));
        Columns = csv.Columns;
        foreach (var row in csv.Rows)
            if (row.Fields.Length == Columns.Length) Rows.Add(row);
            else faults.Add(path, row.Line, $"{row.Fields.Length} fields under {Columns.Length} columns");
        Id = Column("id");
    }

    public string Path { get; }
    public string[] Columns { get; }
    public List<Csv.Row> Rows { get; } = [];

    /// The index of the id column, or -1.
    public int Id { get; }

    public int Column(string name) => Array.IndexOf(Columns, name);

    public string IdOf(Csv.Row row) => Id < 0 ? "" : row.Fields[Id];

    /// The table as a file with replaced values.
    public string Write(Func<Csv.Row, int, string> field)
    {
        var text = new StringBuilder().AppendJoin(',', Columns).Append('\n');
        foreach (var row in Rows) text.AppendJoin(',', row.Fields.Select((_, i) => Quoted(field(row, i)))).Append('\n');
        return text.ToString();
    }

    public static string Quoted(string field) => field.AsSpan().IndexOfAny(",\"\n") < 0 ? field : $"\"{field.Replace("\"", "\"\"")}\"";
}
