namespace Quorvin.Model;

public static class MissionSheetExtensions
{
    /// The sheets to show: those with unclaimed rewards, and those that stay visible.
    public static List<MissionSheet> GetValidSheets(this IEnumerable<MissionSheet> source) =>
        [.. source.Where(sheet => !sheet.AlreadyReceivedAllReward || sheet.Master is { showCompleted: true })];

    /// Counts the rewards of its missions and the one for the whole sheet.
    public static int CountWaitingRewards(this MissionSheet sheet) =>
        Player.Mission.GetTypeTargetIdGroupingMissionStep(sheet.id).Count(step => step.RewardReceivable) + (sheet.SheetRewardWaits ? 1 : 0);
}
