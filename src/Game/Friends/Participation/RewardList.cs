/*
 * Shows rewards as icons copied from one origin object. Callers pick the source, a location's
 * expected rewards or the finished practice's own, and both end in ShowRewards, which rebuilds the
 * list.
 */
namespace Quorvin.Scene.Participation;

/// The possible or the actual rewards of a practice.
public sealed class RewardList : Component
{
    readonly List<GiftableObjectIcon> rewardIcons = [];

    [Layout] readonly SceneObject listBase = null!, noRewardMessage = null!, giftableObjectOrigin = null!;

    public void ShowExpectationList(int locationId) => ShowRewards([.. Master.PracticeRewardGroup.GetExpectationListByLocationId(locationId)]);

    /// Empty before she is back.
    public void ShowResultList()
    {
        // Greetable also guards the forced reads of Data and practice; when it is false the list
        // stays as it is.
        if (Player.Participation.Greetable) ShowRewards(Player.Participation.Data!.practice!.rewards);
    }

    public void ShowRewards(List<Model.Participation.Reward> rewards)
    {
        // Only the copies made here are destroyed, so other children of listBase survive.
        foreach (var icon in rewardIcons) icon.Object.Destroy();
        rewardIcons.Clear();
        foreach (var reward in rewards)
        {
            var icon = giftableObjectOrigin.Copy<GiftableObjectIcon>(listBase);
            icon.SetGiftItem(reward.giftableType, reward.giftableId, reward.quantity);
            rewardIcons.Add(icon);
        }
        noRewardMessage.Active = rewards.Count == 0;
    }
}
