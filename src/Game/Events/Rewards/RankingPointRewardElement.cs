/*
 * Turns the reward rows of a ranking or a scarecrow event into Data, each with its threshold and
 * whether the total has reached it, and shows one Data in a list element. RankingPointReward calls
 * SetData each time the list shows an item.
 */
namespace Quorvin.Scene;

/// One reward for a total.
public sealed class RankingPointRewardElement : Component
{
    public sealed record Data(GiftableReward Reward, int RequiredPoint, bool Acquired)
    {
        /// <summary>
        /// Reaching the threshold exactly is enough: 500 points acquire the reward for 500.
        /// </summary>
        public static IEnumerable<Data> OfRanking(int rankingId, int points) => Master.RankingPointReward.GetByRankingId(rankingId)
            .Select(row => new Data(new(row.giftableType, row.giftableId, row.quantity), row.requireTotalRankingPoint, points >= row.requireTotalRankingPoint));

        public static IEnumerable<Data> OfScarecrow(int scarecrowId, int rounds) =>
            Master.ScarecrowMatchTimesReward.GetByGroupId(Master.Scarecrow.Get(scarecrowId)?.matchTimesRewardGroupId ?? 0)
                .Select(row => new Data(new(row.giftableType, row.giftableId, row.amount), row.requireTotalMatchTimes, rounds >= row.requireTotalMatchTimes));
    }

    [Layout] readonly GiftableObjectIcon rewardIcon = null!;
    [Layout] readonly Text requiredPoint = null!, rewardName = null!;
    [Layout] readonly SceneObject acquired = null!;

    public void SetData(Data data, string unit)
    {
        // The icon gets 0 as its amount; the real amount is written with the name.
        rewardIcon.SetGiftItem(data.Reward.giftableType, data.Reward.giftableId, 0);
        requiredPoint.Value = $"{data.RequiredPoint:N0}{unit}";
        rewardName.Value = GiftableTypeHelper.TitleWithAmount(data.Reward.giftableType, data.Reward.giftableId, data.Reward.amount);
        acquired.Active = data.Acquired;
    }
}
