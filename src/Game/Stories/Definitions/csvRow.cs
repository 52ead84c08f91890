/// <summary>
/// Finds a cell by its exact field name, logging missing or repeated names; a missing one gives
/// null.
/// </summary>
public sealed record csvRow(List<csvCell> csvCellList)
{
    public csvCell? GetCell(string fieldName)
    {
        var cells = csvCellList.FindAll(cell => cell.fieldName == fieldName);
        if (cells.Count == 0) Log.Error($"The row has no {fieldName}");
        if (cells.Count > 1) Log.Warning($"The row has several {fieldName}; the first counts");
        return cells.FirstOrDefault();
    }
}
