namespace Quorvin.Model.Master;

/// The rewards for schools of a region when one of them does well in the last stage.
[MasterTable("competition_same_local_rewards")]
public class CompetitionSameLocalReward : MasterRecord
{
    public int groupId;
    public int sameLocalUserNationalRank;
    public int competitionClassId;
    public int giftableId;
    public string giftableType = "";
    public int amount;

    public CompetitionClass? CompetitionClass => Manager.Master.CompetitionClass.Get(competitionClassId);
}

public class MasterCompetitionSameLocalRewardController : Table<CompetitionSameLocalReward>
{
    RowIndex<int, CompetitionSameLocalReward> Groups => field ??= new(this, row => row.groupId);

    /// Schools below this class get nothing, however well others of the region do.
    public CompetitionClass? LowestClassCanReceiveReward(int groupId)
    {
        var lowest = Groups.All(groupId).Select(row => row.CompetitionClass).OfType<CompetitionClass>().MinBy(row => row.borderPoint);
        if (lowest == null) Log.Error("The tournament has no rewards for schools of the same region");
        return lowest;
    }

    /// <param name="rank">The rank of the region's best school.</param>
    /// <param name="selfClass">The class of the player's school.</param>
    public List<CompetitionSameLocalReward> GetSameLocalRewardList(int rank, CompetitionClass selfClass, int groupId)
    {
        if (LowestClassCanReceiveReward(groupId) is not { } lowest || lowest > selfClass) return [];
        var best = Groups.All(groupId)
            .Where(row => row.sameLocalUserNationalRank >= rank && row.CompetitionClass is { } of && of <= selfClass)
            .GroupBy(row => (Rank: row.sameLocalUserNationalRank, Class: row.CompetitionClass!))
            .OrderBy(group => group.Key.Rank).ThenByDescending(group => group.Key.Class.borderPoint)
            .FirstOrDefault();
        if (best != null) return [.. best];
        Log.Error("There is no reward for the region's rank in the nationals");
        return [];
    }
}
