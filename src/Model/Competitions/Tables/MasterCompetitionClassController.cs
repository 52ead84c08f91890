/*
 * Finds the classes that matter to a tournament, such as the next one to reach. Searches by point
 * or ranking type go through ClassesOf, which sorts the tournament's group by border and is empty
 * without a master row, so they then give null.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionClassController : Table<CompetitionClass>
{
    RowIndex<int, CompetitionClass> Groups => field ??= new(this, row => row.groupId);

    /// From the lowest to the highest.
    public List<CompetitionClass> GetAllClassByGroupId(int groupId) => [.. Groups.All(groupId).OrderBy(row => row.borderPoint)];

    /// At a border itself it is already the class above.
    public CompetitionClass? GetNextClass(Competition competition)
    {
        int point = competition.Point;
        // With borders 0, 100 and 300, 100 points lead to 300; above the last border there is no
        // next class.
        return ClassesOf(competition).Find(row => row.borderPoint > point);
    }

    /// <summary>
    /// The first match is the lowest class of this type, because the list ascends.
    /// </summary>
    public CompetitionClass? FirstAreaClass(Competition competition) =>
        ClassesOf(competition).Find(row => row.RankingType == CompetitionRankingType.Area);

    public CompetitionClass? FirstNationalClass(Competition competition) =>
        ClassesOf(competition).Find(row => row.RankingType == CompetitionRankingType.National);

    public CompetitionClass? LastLocalClass(Competition competition) =>
        ClassesOf(competition).Where(row => row.RankingType == CompetitionRankingType.Local).MaxBy(row => row.borderPoint);

    public CompetitionClass? RankingTargetStartClass(Competition competition) =>
        competition.MasterModel is { } master ? Get(master.rankingTargetStartCompetitionClassId) : null;

    List<CompetitionClass> ClassesOf(Competition competition) =>
        competition.MasterModel is { } master ? GetAllClassByGroupId(master.competitionClassGroupId) : [];
}
