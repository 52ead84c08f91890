/*
 * Resolves a code in steps: ParseCode splits it, GetRowFromCode finds the matching rows in the
 * table registered under the file's tag, and GetCellFromCode takes the wanted column of the first
 * one.
 */
namespace Quorvin.Dirarorev;

/// Reads cells of registered tables by codes like "names@id::7@text".
public static class csvFunc
{
    public static bool ParseCode(string code, out string csvfilename, out string fieldname, out string fieldvalue, out string fieldnameToUse,
        bool allowErrorCheck)
    {
        // "names@id::7@text" gives the table "names", the condition id = 7 and the column "text".
        // Empty parts are dropped, so "id::" has no value and is invalid; parts after the column
        // are ignored.
        if (code.Split('@', StringSplitOptions.RemoveEmptyEntries) is [var file, var condition, var column, ..]
            && condition.Split("::", StringSplitOptions.RemoveEmptyEntries) is [var field, var value])
        {
            (csvfilename, fieldname, fieldvalue, fieldnameToUse) = (file, field, value, column);
            return true;
        }
        csvfilename = fieldname = fieldvalue = fieldnameToUse = "";
        if (allowErrorCheck) CoreDebug.LogError($"[csvFunc] csv code is invalid!! {code}");
        return false;
    }

    /// <summary>
    /// Null means an invalid code; an empty list means that the table isn't registered or no row
    /// matches.
    /// </summary>
    public static List<csvRow>? GetRowFromCode(string code)
    {
        if (!ParseCode(code, out string file, out string field, out string value, out _, true)) return null;
        if (DirarorevManager.GetExternalData(file)?.dataCsv is { } table) return table.GetRows(field, value);
        CoreDebug.LogError($"[csvFunc] CSV ExternalData Not registered! ({file})");
        return [];
    }

    public static csvCell? GetCellFromCode(string code)
    {
        if (GetRowFromCode(code) is not { } rows) return null;
        // The code has already proved valid, so this second pass only fetches the column and needs
        // no error check.
        ParseCode(code, out _, out _, out _, out string column, false);
        if (rows.Count > 1) CoreDebug.LogWarning($"[csvFunc] csvRows found={rows.Count}!!\n only Row[0] is used!!");
        if (rows.Count > 0) return rows[0].GetCell(column);
        CoreDebug.LogError($"[csvFunc] No Cell found with the fieldname={column}");
        return null;
    }
}
