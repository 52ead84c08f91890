/*
 * Finds master missions by sheet, or by category and target. The second way goes through the
 * sheets of the category, because a mission row has no category itself.
 */
namespace Quorvin.Model;

public class MasterMissionController : Table<Master.Mission>
{
    /// <summary>
    /// Created on first use, then kept.
    /// </summary>
    RowIndex<int, Master.Mission> Sheets => field ??= new(this, mission => mission.missionSheetId);

    public IReadOnlyList<Master.Mission> GetBySheetId(int sheetId) => Sheets.All(sheetId);

    /// <param name="targetId">Whom or what they are about, such as a girl.</param>
    public List<Master.Mission> GetMissionsByCategoryAndTargetId(MissionSheet.Category category, int targetId) =>
        [.. Manager.Master.MissionSheet.GetByCategory(category).SelectMany(sheet => GetBySheetId(sheet.id)).Where(mission => mission.targetId == targetId)];
}
