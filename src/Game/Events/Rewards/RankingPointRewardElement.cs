namespace Quorvin.Scene;

/// One reward for a sum.
public sealed class RankingPointRewardElement : Component
{
    public sealed record Data(GiftableReward Reward, int RequiredPoint, bool Acquired);

    [Layout] readonly GiftableObjectIcon rewardIcon = null!;
    [Layout] readonly Text requiredPoint = null!, rewardName = null!;
    [Layout] readonly SceneObject acquired = null!;

    public void SetData(Data data, string unit)
    {
        rewardIcon.SetGiftItem(data.Reward.giftableType, data.Reward.giftableId, 0);
        requiredPoint.Value = $"{data.RequiredPoint:N0}{unit}";
        rewardName.Value = $"{GiftableTypeHelper.GetTitleOfMaster(data.Reward.giftableType, data.Reward.giftableId)} ×{data.Reward.amount:N0}";
        acquired.Active = data.Acquired;
    }
}
