namespace Quorvin.Model;

public static class MissionSheetExtensions
{
    /// Those worth showing: something is left to earn, or the sheet stays as a memory.
    public static List<MissionSheet> GetValidSheets(this IEnumerable<MissionSheet> source) =>
        [.. source.Where(sheet => !sheet.AlreadyReceivedAllReward || sheet.Master is { showCompleted: true })];

    /// Of its missions, and the one for all of them.
    public static int CountWaitingRewards(this MissionSheet sheet) =>
        Player.Mission.GetTypeTargetIdGroupingMissionStep(sheet.id).Count(step => step.RewardReceivable) + (sheet.SheetRewardWaits ? 1 : 0);
}
