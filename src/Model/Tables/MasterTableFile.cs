/*
 * Turns CSV tables into objects by matching header names to public fields through reflection. Load
 * finds and opens the file and passes the parsed table to the generic Read; the other Read fills a
 * sheet whose row type is known only at run time. Both use ColumnsIn for the header and Fill for
 * each row.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Reads tables from their source format, one file per table.
public static class MasterTableFile
{
    /// <summary>
    /// Reflection runs once per row type and is then shared by all threads.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Dictionary<string, FieldInfo>> Columns = [];

    /// The columns of a row type: its public fields by name.
    public static IReadOnlyDictionary<string, FieldInfo> ColumnsOf(Type rowType) =>
        Columns.GetOrAdd(rowType, type => type.GetFields(BindingFlags.Instance | BindingFlags.Public).ToDictionary(field => field.Name));

    public static string PathOf(Type rowType) => rowType.GetCustomAttribute<ServerTableAttribute>()?.Path ?? $"master/{rowType.Name}.csv";

    public static T[]? Load<T>(Func<string, Stream?> open) where T : class, IMasterRecordKey, new()
    {
        using var file = open(PathOf(typeof(T)));
        // A missing file gives null, while a file with only a header gives an empty array.
        if (file == null) return null;
        var table = Csv.Read(file);
        // An empty table must still have a header.
        return table.Columns.Length > 0 ? Read<T>(table) : throw new FormatException("The file is empty.");
    }

    /// <summary>
    /// Unlike the other overload, this leaves "\n" in a cell as two characters.
    /// </summary>
    public static T[] Read<T>(Csv table) where T : class, new()
    {
        var columns = ColumnsIn(table, typeof(T));
        var rows = new T[table.Rows.Count];
        for (int r = 0; r < rows.Length; r++) Fill(rows[r] = new(), columns, table.Rows[r].Fields);
        return rows;
    }

    /// Creates objects of the table's row type. "\n" in a cell is a line break.
    public static void Read(Csv table, ICsvConvertable sheet)
    {
        var columns = ColumnsIn(table, sheet.ContentType);
        sheet.Clear();
        foreach (var (_, fields) in table.Rows)
        {
            object row = Activator.CreateInstance(sheet.ContentType)!;
            Fill(row, columns, Array.ConvertAll(fields, field => field.Replace("\\n", "\n")));
            sheet.Add(row);
        }
    }

    /// <summary>
    /// Unknown names become null but keep their place: with id, foo, name and no field foo, the
    /// third cell still reaches name.
    /// </summary>
    static FieldInfo?[] ColumnsIn(Csv table, Type rowType)
    {
        var known = ColumnsOf(rowType);
        return [.. table.Columns.Select(name => known.GetValueOrDefault(name))];
    }

    static void Fill(object row, FieldInfo?[] columns, string[] fields)
    {
        // A short row leaves its remaining fields as the constructor set them, and surplus cells
        // are ignored.
        for (int c = 0; c < Math.Min(columns.Length, fields.Length); c++)
            columns[c]?.SetValue(row, Value(fields[c], columns[c]!.FieldType));
    }

    /// <summary>
    /// An empty cell gives 0 for an int, but stays "" for a string. Other text that does not
    /// convert throws.
    /// </summary>
    public static object Value(string text, Type type) =>
        type == typeof(string) ? text : text == "" ? Activator.CreateInstance(type)! : Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
}
