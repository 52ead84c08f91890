namespace Quorvin.Dialog;

/// The rewards of a mission. Holding one tells what it is. More room has no picture and stands in words below, where the layout has a place for them.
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
