/*
 * Finds the rewards that belong to this tournament by comparing group ids with those in its master
 * record. Without a master record the id to compare is null, which equals no group that has one,
 * so the lookups come out empty.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public partial class Competition
{
    /// By class, in the order of the table.
    public ILookup<int, CompetitionClassReward> ClassReachingRewards => ClassRewards(CompetitionClassReward.ClassRewardType.Reaching);
    public ILookup<int, CompetitionClassReward> ClassKeepingRewards => ClassRewards(CompetitionClassReward.ClassRewardType.Keeping);

    /// <summary>
    /// A ranking type without sheets gives an empty sequence, not an exception.
    /// </summary>
    public ILookup<CompetitionRankingType, CompetitionRankRewardSheet> RankRewardSheets =>
        Manager.Master.CompetitionRankRewardSheet.Where(sheet => sheet.groupId == MasterModel?.competitionRankRewardSheetGroupId)
            .ToLookup(sheet => sheet.RankingType);

    public bool CanReceiveResultReward => this is { Entered: true, IsAggregated: true, IsReceivedResultReward: false };

    /// The player's amount of the item that is given for played matches.
    public int MedalCount => MasterModel?.MatchCountRewardSample is { } medal ? Player.Item.GetRequireItem(medal).Amount : 0;

    /// <summary>
    /// The table is searched again on each access, so keep the lookup when reading several classes.
    /// </summary>
    ILookup<int, CompetitionClassReward> ClassRewards(CompetitionClassReward.ClassRewardType type) => Manager.Master.CompetitionClassReward
        .Where(reward => reward.RewardType == type && reward.groupId == MasterModel?.competitionClassRewardGroupId)
        .ToLookup(reward => reward.competitionClassId);
}
