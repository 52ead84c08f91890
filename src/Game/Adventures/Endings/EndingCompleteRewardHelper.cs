/*
 * Checks whether the reward for a complete album is due, claims it, and lists the rewards for
 * display. ReceiveIfAvailable sends the claim, stores the time of receipt in AdventureManager and
 * opens a dialog with the rewards that were available at that time. The stored time makes later
 * checks fail, and GetCompleteRewardDataList uses it to mark rewards as received.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.Logic;

/// The rewards for discovering all endings.
public static class EndingCompleteRewardHelper
{
    public static bool CanReceiveEndingCompleteReward() => AdventureManager.I.EndingAchievementRate > 99
        && AdventureManager.I.EndingCompleteRewardReceivedAt < 1;

    public static IEnumerator ReceiveIfAvailable()
    {
        if (!CanReceiveEndingCompleteReward()) yield break;
        var task = new AdventureReceiveEndingCompleteRewardTask();
        yield return NetworkManager.I.RequestSerialAsync(new(task, new ItemsTask(), new UserTask()));
        // A time below 1 means that the claim brought nothing. The stored time stays as it was, so
        // a later call can try again.
        if (task.ReceivedAt < 1) yield break;
        AdventureManager.I.EndingCompleteRewardReceivedAt = task.ReceivedAt;
        AdventureEndingCompleteRewardReceivedDialog.Open(GetReceivedEndingCompleteRewards(task.ReceivedAt));
    }

    static IEnumerable<AdventureEndingCompleteReward> Rows =>
        Manager.Master.AdventureEndingCompleteReward.Where(row => row.adventureId == Player.Adventure.Current?.adventureId);

    public static List<GiftableReward> GetReceivedEndingCompleteRewards(long receivedAt) =>
        [.. Rows.Where(row => row.IsAvailable(receivedAt)).SelectMany(RewardsOf)];

    /// Rewards that can still be earned come first, sorted by their deadline.
    public static List<AdventureEndingCompleteRewardData> GetCompleteRewardDataList(long checkAt)
    {
        long receivedAt = AdventureManager.I.EndingCompleteRewardReceivedAt;
        // Descending order puts true before false. A reward counts as received when the claim came
        // before its row's ExpireAt: a claim at 500 covers a row that expires at 600, but not one
        // that expires at 500.
        return
        [
            .. from row in Rows.OrderByDescending(row => row.IsAvailable(checkAt)).ThenByDescending(row => row.HasExpiration)
                .ThenBy(row => row.availableSeconds)
               from reward in RewardsOf(row)
               select new AdventureEndingCompleteRewardData(reward, TimeUtil.FromUnixTime(row.ExpireAt), row.HasExpiration, row.IsAvailable(checkAt),
                   receivedAt != 0 && receivedAt < row.ExpireAt),
        ];
    }

    static IEnumerable<GiftableReward> RewardsOf(AdventureEndingCompleteReward row) =>
        Manager.Master.AdventureRewardSet.GetRewards(row.adventureRewardSetGroupId).Select(reward => reward.ToGiftable());
}
