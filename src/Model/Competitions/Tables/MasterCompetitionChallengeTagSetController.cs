/*
 * Gives the tag ids of a group, all or only those for practice, and gathers the practice tags of a
 * tournament that are open to a class.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionChallengeTagSetController : Table<CompetitionChallengeTagSet>
{
    RowIndex<int, CompetitionChallengeTagSet> Groups => field ??= new(this, row => row.groupId);

    public List<int> GetTagIdListByGroupId(int groupId) => [.. Groups.All(groupId).Select(row => row.competitionChallengeTagId)];

    public List<int> GetTagIdListForPracticeByGroupId(int groupId) =>
        [.. Groups.All(groupId).Where(row => row.forPractice).Select(row => row.competitionChallengeTagId)];

    /// <summary>
    /// Limits include their own class, and one whose class isn't found doesn't restrict. The class
    /// must be of the limits' group, as the comparison throws otherwise.
    /// </summary>
    public static PracticeTagInformation GetPracticeTagInformation(Master.Competition competition, CompetitionClass competitionClass) => new(competition, competitionClass,
        competition.AllPracticeChallengeTags.FindAll(tag => (tag.UpperLimitCompetition is not { } upper || upper >= competitionClass) && (tag.LowerLimitCompetition is not { } lower || lower <= competitionClass)));
}
