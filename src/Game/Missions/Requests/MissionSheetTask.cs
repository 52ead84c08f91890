/*
 * Loads one category's sheets into Player.Mission.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The missions of one category.
public class MissionSheetTask(MissionSheet.Category categoryId) : ApiTask<PlayerMissionSheet>(Get, $"/mission_sheets/?category={(int)categoryId}")
{
    protected override void UpdateModel()
    {
        // No sheets in the answer means the category is emptied, not left as it was.
        if (Answer?.missionSheets is { Count: > 0 }) Player.Mission.Set(Answer);
        else Player.Mission.RemoveAllSheetByCategory((int)categoryId);
    }
}
