/*
 * Fills one row of the promotion reward list from an Argument. Both kinds of reward share the
 * layout and differ only in the label and the rate.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// The rewards for reaching a level or a rate.
public sealed class LeagueMatchPromotionRewardListItem : Component
{
    public enum RewardType { ClassReward, VipRateReward }

    /// <summary>
    /// The vipRate is read only for a VipRateReward; class rewards pass 0.
    /// </summary>
    public readonly record struct Argument(RewardType rewardType, LeagueMatchLevel level, List<GiftableReward> rewards, bool isReceived, int vipRate);

    [Layout] readonly LeagueMatchLevelIconPresenter levelIconPresenter = null!;
    [Layout] readonly Text title = null!, vipRateText = null!, rewardTypeText = null!;
    [Layout] readonly GiftableObjectIcon giftableObjectIconOrigin = null!;
    [Layout] readonly SceneObject itemRoot = null!, receivedIcon = null!, disabledMask = null!;

    public void Set(Argument argument)
    {
        levelIconPresenter.Present(argument.level.level);
        // The icon and the mask always change together, so a received row is both marked and
        // dimmed.
        receivedIcon.Active = disabledMask.Active = argument.isReceived;
        title.Value = argument.level.LevelTitle;
        bool isRate = argument.rewardType == RewardType.VipRateReward;
        rewardTypeText.Value = Localize.I.Get(isRate ? "LeagueMatchRateReward" : "LeagueMatchClassReward");
        // Emptied for class rewards, so that their 0 is not shown as a rate.
        vipRateText.Value = isRate ? Localize.I.Format("LeagueMatchRate", argument.vipRate) : "";
        giftableObjectIconOrigin.ShowAll(ItemSorter.SortLeagueMatchRewards(argument.rewards), itemRoot);
    }
}
