namespace Quorvin.Dialog;

/// The rewards of a mission. Holding one shows its details. Capacity has no picture and is listed as text below, if the layout has a place for it.
public sealed class MissionRewardIcons : Component
{
    [Layout] readonly GiftableObjectIcon giftableObjectIconOrigin = null!;
    [Layout] readonly SceneObject iconRoot = null!;
    [Layout] readonly CapacityRewardList? capacities;

    public void Show(IEnumerable<GiftableReward> rewards)
    {
        var room = rewards.ToLookup(CapacityRewardList.IsMeant);
        giftableObjectIconOrigin.ShowAll(room[false], iconRoot);
        capacities?.Show(room[true]);
    }
}
