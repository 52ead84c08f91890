/*
 * Shows the next reward for a number of matches played and how many matches are still missing, or
 * hides itself when there is none.
 */
namespace Quorvin.Scene.Competition;

/// The rewards for the next matches, whether won or lost.
public sealed class MatchCountRewardDisplay : Component
{
    [Layout] readonly GiftableObjectIcon matchCountRewardIcon = null!;
    [Layout] readonly Text matchCountRewardRemainCount = null!;

    protected override void OnCreated() => matchCountRewardIcon.RegisterItemDetailPopup();

    public void SetMatchCount(Model.Competition competition)
    {
        int left = 0;
        // Outside the playing period nothing is looked up, so next is null and the whole display
        // disappears. The lookup also hands back the matches still missing through left.
        var next = competition.InHolding ? competition.MasterModel?.GetNextMatchTimesReward(competition.HomeMatchCountForMatchTimesRewards, out left) : null;
        Object.Active = next != null;
        if (next == null) return;
        matchCountRewardRemainCount.Value = Localize.I.Format("CompetitionMatchTimeRewardRemainFormat", left);
        matchCountRewardIcon.SetGiftItem(next.giftableType, next.giftableId, next.amount);
    }
}
