namespace Quorvin.Scene;

/// The growth sheets in their order, and who stands beside them.
public sealed class GrowthMissionLibrary : DataLibrary<GrowthMissionLibrary>, IDataLibrary
{
    public static string Path => "GrowthMission/Data/GrowthMissionLibrary";

    public List<GrowthMissionSheetData> sheets = [];

    public IEnumerable<GrowthMissionSheetData> OrderedSheets => sheets.OrderBy(sheet => sheet.groupId).ThenBy(sheet => sheet.orderInGroup);
}
