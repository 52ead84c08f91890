/*
 * Shows one school and the reward that its national place brings the player, or the class that the
 * player lacks for it. SetReward looks up the rewards and switches between the icon and the text,
 * of which exactly one is visible, and resizes the name to fit.
 */
using System.Numerics;
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// One of the region's schools in the national table.
public sealed class SameLocalRewardItem : Component
{
    // Used beside the reward, and above the text that says what the school lacks for one.
    static readonly Vector2 Narrow = new(144, 42), Low = new(184, 24);

    [Layout] readonly Text schoolName = null!, classShortageText = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;

    public List<CompetitionSameLocalReward> RewardList { get; private set; } = [];

    protected override void OnCreated() => rewardIcon.RegisterItemDetailPopup();

    public void SetReward(CompetitionRankUser rankUser, Model.Competition competition)
    {
        schoolName.Value = rankUser.SchoolNameCompletion();
        int group = competition.MasterModel?.competitionSameLocalRewardGroupId ?? 0;
        // Depends on the other school's rank but on the player's own class. Without a class the
        // list is empty, and the text about the condition appears.
        RewardList = competition.Status?.CompetitionClass is { } own ? Master.CompetitionSameLocalReward.GetSameLocalRewardList(rankUser.Rank, own, group) : [];
        (rewardIcon.Object.Active, classShortageText.Object.Active) = (RewardList.Count > 0, RewardList.Count == 0);
        schoolName.Object.Rect.Size = RewardList.Count > 0 ? Narrow : Low;
        // The icon shows only the first reward; RewardList keeps them all.
        if (RewardList is [var first, ..]) rewardIcon.SetGiftItem(first.giftableType, first.giftableId, first.amount);
        else classShortageText.Value = Localize.I.Format("CompetitionSameLocalConditionFormat",
            Master.CompetitionSameLocalReward.LowestClassCanReceiveReward(group)?.title);
    }
}
