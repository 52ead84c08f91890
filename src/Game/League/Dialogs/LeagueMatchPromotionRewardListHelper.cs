/*
 * Builds the row arguments from master data, the player's league status and the finished promotion
 * task. The status must be loaded before any call here. Each level gives its rate rewards, then
 * its class reward, and the whole list is sorted at the end.
 */
using Quorvin.Model.Master;
using static Quorvin.GUI.LeagueMatchPromotionRewardListItem;

namespace Quorvin.GUI;

/// Collects the rows for the list of promotion rewards.
public static class LeagueMatchPromotionRewardListHelper
{
    static LeagueMatchStatus Status => Player.LeagueMatchStatusController.Data!;

    public static List<Argument> GetSortedItemArguments(LeagueMatchPromotionTask promotions)
    {
        // Null when there is no next reward, which marks all rate rewards as received.
        int? next = Master.LeagueMatchVipRateReward.Get(Status.nextVipRateRewardId)?.rate;
        // Max skips unknown levels and gives null without promotions, so top is then 0.
        int top = promotions.GetPromotedLevelIds().Select(Master.LeagueMatchLevel.Get).Max(level => level?.level) ?? 0;
        // False sorts before true, so open rewards come first. The sort is stable and keeps the
        // order of levels within both groups.
        return
        [
            .. from level in Master.LeagueMatchLevel.GetLeagueLevels(Status.LeagueMatchId).OrderBy(level => level.level)
                from row in Rows(level)
                orderby row.isReceived
                select row,
        ];

        // Rewards for rates far above the current one are left out.
        IEnumerable<Argument> Rows(LeagueMatchLevel level)
        {
            // With top at 5, rate rewards are listed up to level 6.
            if (Status.IsVip && level.IsVip && level.level <= top + 1)
                foreach (var row in GetVipRateRewardItemArgumentsByLevel(level, next)) yield return row;
            if (level.LevelClearRewards.Count > 0) yield return GetClassRewardItemArgumentByLevel(level, promotions);
        }
    }

    /// <summary>
    /// Rates below the next reward's count as received: if that is 1500, 1400 is received and 1500
    /// is still open.
    /// </summary>
    public static IEnumerable<Argument> GetVipRateRewardItemArgumentsByLevel(LeagueMatchLevel level, int? nextRewardVipRate) =>
        from row in Master.LeagueMatchVipRateReward.GetVipRateRewardsByLevel(Status.LeagueMatchId, level)
        orderby row.rate
        let received = nextRewardVipRate == null || row.rate < nextRewardVipRate
        select new Argument(RewardType.VipRateReward, level, row.Rewards, received, row.rate);

    public static Argument GetClassRewardItemArgumentByLevel(LeagueMatchLevel level, LeagueMatchPromotionTask promotions) =>
        new(RewardType.ClassReward, level, level.LevelClearRewards, promotions.AlreadyReceivedPromotionReward(level.id), 0);
}
