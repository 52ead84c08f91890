using Quorvin.Storage;

namespace Quorvin;

/// Marks sheets without any progress as new, until the player has opened them.
static class NewSheets
{
    static readonly PlayedIds Opened = new("CampaignMissionCheckList");

    public static bool Contain(MissionSheet sheet) => sheet is { OverEndAtNow: false, cleared: false } && !Opened.Contains(sheet.id)
        && !Player.Mission.GetTypeTargetIdGroupingMissionStep(sheet.id).Exists(step => step.Cleared);

    public static void Open(MissionSheet sheet) => Opened.Add(sheet.id);
}
