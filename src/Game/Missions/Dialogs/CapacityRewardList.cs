/*
 * Lists capacity rewards as text rows copied from a template.
 */
namespace Quorvin.Dialog;

/// Rewards that add capacity, such as a larger roster.
public sealed class CapacityRewardList : Component
{
    [Layout] readonly CapacityRewardInfo capacityRewardInfoOrigin = null!;
    [Layout] readonly SceneObject capacityInfoRoot = null!;

    /// <summary>
    /// The type is text and must equal the enum name exactly, case included.
    /// </summary>
    public static bool IsMeant(GiftableReward reward) => reward.giftableType == $"{GiftableType.Capacity}";

    public void Show(IEnumerable<GiftableReward> rewards)
    {
        // Old rows go first, or repeated calls would pile them up.
        capacityInfoRoot.DestroyChildren();
        foreach (var reward in rewards)
            capacityRewardInfoOrigin.Object.Copy<CapacityRewardInfo>(capacityInfoRoot).Set(Master.Capacity.Get(reward.giftableId)?.title ?? "", reward.amount);
    }
}
