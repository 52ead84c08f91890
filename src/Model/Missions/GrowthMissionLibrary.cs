namespace Quorvin.Scene;

/// The growth sheets in order, with the girls beside them.
public sealed class GrowthMissionLibrary : DataLibrary<GrowthMissionLibrary>, IDataLibrary
{
    public static string Path => "GrowthMission/Data/GrowthMissionLibrary";

    public List<GrowthMissionSheetData> sheets = [];

    public IEnumerable<GrowthMissionSheetData> OrderedSheets => sheets.OrderBy(sheet => sheet.groupId).ThenBy(sheet => sheet.orderInGroup);
}
