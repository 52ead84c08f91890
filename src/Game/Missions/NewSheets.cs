using Quorvin.Storage;

namespace Quorvin;

/// Sheets on which nothing has been done call to the player until she has looked at them.
static class NewSheets
{
    static readonly PlayedIds Opened = new("CampaignMissionCheckList");

    public static bool Contain(MissionSheet sheet) => sheet is { OverEndAtNow: false, cleared: false } && !Opened.Contains(sheet.id)
        && !Player.Mission.GetTypeTargetIdGroupingMissionStep(sheet.id).Exists(step => step.Cleared);

    public static void Open(MissionSheet sheet) => Opened.Add(sheet.id);
}
