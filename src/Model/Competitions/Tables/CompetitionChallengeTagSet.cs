/*
 * Assigns challenge tags to groups and marks those offered for practice. The two list methods give
 * only tag ids, read through an index by group; GetPracticeTagInformation turns the practice ids
 * into tag rows and keeps those open to the class.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_challenge_tag_sets")]
public class CompetitionChallengeTagSet : MasterRecord
{
    public int groupId;
    public int competitionChallengeTagId;
    public bool forPractice;
}

public class MasterCompetitionChallengeTagSetController : Table<CompetitionChallengeTagSet>
{
    RowIndex<int, CompetitionChallengeTagSet> Groups => field ??= new(this, row => row.groupId);

    public List<int> GetTagIdListByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.competitionChallengeTagId)];

    public List<int> GetTagIdListForPracticeByGroupId(int groupId) =>
        [.. Groups.All(groupId).Where(row => row.forPractice).Select(row => row.competitionChallengeTagId)];

    /// The tags of a class, independent of any current tournament.
    public PracticeTagInformation GetPracticeTagInformation(Competition competition, CompetitionClass competitionClass)
    {
        // Ids without a tag row are dropped here, before their limits are tested.
        var tags = GetTagIdListForPracticeByGroupId(competition.competitionChallengeTagSetGroupId).Select(Manager.Master.CompetitionChallengeTag.Get)
            .OfType<CompetitionChallengeTag>();
        // The class must be of the same group as the tags' limits, or the comparison in IsFor
        // throws.
        return new(competition, competitionClass, [.. tags.Where(tag => tag.IsFor(competitionClass))]);
    }
}
