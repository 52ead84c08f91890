/*
 * Load turns UTF-8 bytes into rows of named cells, which GetRow finds by index and GetRows by the
 * value of a field. Failed searches are logged and give null or an empty list instead of an
 * exception.
 */
using System.Text;

/// A small table whose first line names the fields. It knows no quotation marks.
public sealed class csvPack
{
    public List<csvRow> csvRows { get; private init; } = [];

    public static csvPack Load(byte[] pData)
    {
        string[] lines = Encoding.UTF8.GetString(pData).TrimStart('\uFEFF').Split('\n', StringSplitOptions.RemoveEmptyEntries);
        if (lines.Length == 0) return new();
        string[] names = lines[0].TrimEnd('\r').Split(',');
        // The split stops at the number of names, so with two fields "7,a,b" becomes "7" and
        // "a,b". A shorter line simply lacks its last cells.
        return new()
        {
            csvRows = [.. lines.Skip(1).Select(line => new csvRow([.. names.Zip(line.Split(',', names.Length), (name, value) => new csvCell(name, value))]))],
        };
    }

    public csvRow? GetRow(int index)
    {
        if (index >= 0 && index < csvRows.Count) return csvRows[index];
        Log.Error($"The table has no row {index}, only {csvRows.Count}");
        return null;
    }

    public List<csvRow> GetRows(string fieldName, string value)
    {
        if (csvRows.Count == 0) Log.Error("The table is empty");
        var found = csvRows.FindAll(row => row.GetCell(fieldName)?.value == value);
        if (found.Count == 0) Log.Error($"No row has {fieldName} = {value}");
        return found;
    }
}
