/// <summary>
/// Finds a cell of one CSV row by its field name; a missing name is logged and gives null, which
/// callers must handle.
/// </summary>
public sealed record csvRow(List<csvCell> csvCellList)
{
    public csvCell? GetCell(string fieldName)
    {
        var cells = csvCellList.FindAll(cell => cell.fieldName == fieldName);
        if (cells.Count == 0) Log.Error($"[csvRow] no field named {fieldName}. null will be returned.");
        if (cells.Count > 1) Log.Warning($"[csvRow] fields named {fieldName} duplicated in row.\n[csvRow] 1st {fieldName} cell will be returned.");
        return cells.FirstOrDefault();
    }
}
