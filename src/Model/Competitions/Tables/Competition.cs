/*
 * Describes a tournament as one table row, whose group ids lead to rows of other tables. The tag
 * lists go from the tag set group to tag ids and through Tags to the tag rows. The rewards for
 * played matches come as one sorted list, which is used both for a sample item and for finding the
 * next reward.
 */
namespace Quorvin.Model.Master;

[MasterTable("competitions")]
public class Competition : MasterRecord
{
    public string title = "";
    public int rematchLimitPerDay;
    public int competitionClassGroupId;
    public int competitionAreaMappingGroupId;
    public int competitionPointAdjustmentGroupId;
    public int competitionClassRewardGroupId;
    public int competitionMatchTimesRewardGroupId;
    public int competitionRankRewardSheetGroupId;
    public int competitionSameLocalRewardGroupId;
    public int rankingTargetStartCompetitionClassId;
    public int competitionSkillConversionGroupId;
    public int skillConversionStartCompetitionClassId; // 0 when no skills are converted
    public int announcementId;
    public int scheduleId;
    public int characterExp;
    public int competitionChallengeTagSetGroupId;

    public List<CompetitionChallengeTag> AllChallengeTags =>
        Tags(Manager.Master.CompetitionChallengeTagSet.GetTagIdListByGroupId(competitionChallengeTagSetGroupId));

    public List<CompetitionChallengeTag> AllPracticeChallengeTags =>
        Tags(Manager.Master.CompetitionChallengeTagSet.GetTagIdListForPracticeByGroupId(competitionChallengeTagSetGroupId));

    public CompetitionClass? SkillConversionStartCompetitionClass => Manager.Master.CompetitionClass.Get(skillConversionStartCompetitionClassId);

    /// One unit of the item that is given for played matches; null without such rewards.
    public Item? MatchCountRewardSample => MatchTimesRewards is [var first, ..]
        ? new() { ItemType = Item.GetItemType(first.giftableType), ItemId = first.giftableId, Amount = 1 }
        : null;

    List<CompetitionMatchTimesReward> MatchTimesRewards => Manager.Master.CompetitionMatchTimesReward.GetByGroupId(competitionMatchTimesRewardGroupId);

    /// After the last reward, they start again from the first.
    /// <param name="remainCount">The number of matches until the next reward.</param>
    public CompetitionMatchTimesReward? GetNextMatchTimesReward(int matchCount, out int remainCount)
    {
        var rewards = MatchTimesRewards;
        // The list is sorted by requirement, so its last entry gives the length of a full round; 0
        // means there is nothing to repeat.
        int cycle = rewards.Count == 0 ? 0 : rewards[^1].requireTotalMatchTimes;
        // With rewards at 5, 10 and 20, 23 matches count as 3, so the next reward is at 5 and 2
        // matches remain. Exactly 20 counts as 0 and starts the next round.
        int played = cycle == 0 ? matchCount : matchCount % cycle;
        var next = rewards.Find(reward => reward.requireTotalMatchTimes > played);
        remainCount = next == null ? 0 : next.requireTotalMatchTimes - played;
        return next;
    }

    /// <summary>
    /// An id without a tag row gives null, which OfType drops, so the result can be shorter than
    /// the list of ids.
    /// </summary>
    static List<CompetitionChallengeTag> Tags(List<int> ids) =>
        [.. ids.Select(Manager.Master.CompetitionChallengeTag.Get).OfType<CompetitionChallengeTag>()];
}
