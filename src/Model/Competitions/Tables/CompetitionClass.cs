/*
 * Describes the classes of a tournament, each starting at its border point, and finds the ones
 * that matter to a tournament. The comparison operators share Difference, which ranks two classes
 * by their borders. In the controller, the searches by point or ranking type start from ClassesOf,
 * which takes the group from the tournament's master row. Without that row the list is empty and
 * they give null.
 */
namespace Quorvin.Model.Master;

/// Classes of the same group are ordered by their points. Those of different groups can't be compared.
[MasterTable("competition_classes")]
public class CompetitionClass : MasterRecord
{
    public string title = "";
    public string description = "";
    public int groupId;
    public int borderPoint;
    public string type = "";
    public int extraBorderParam;
    public int matchingOpponentUserNum;
    public int changePointAtWin;
    public int changePointAtLose;
    public int requireAct;
    public int matchId;
    public int changePointAtWinEnemyMatch;
    public int stadiumId;
    public int iconRank;
    public int iconLevel;

    /// <summary>
    /// Only the part after the last colon is read. Without a colon LastIndexOf gives -1, so the
    /// slice starts at 0 and takes the whole text.
    /// </summary>
    public CompetitionRankingType RankingType => EnumNames.Read<CompetitionRankingType>(type[(type.LastIndexOf(':') + 1)..]);

    /// The newspaper reports it when a school reaches this class, and the club celebrates.
    public bool IsNews => iconRank >= 2;

    public static bool operator >=(CompetitionClass x, CompetitionClass y) => Difference(x, y) >= 0;
    public static bool operator <=(CompetitionClass x, CompetitionClass y) => Difference(x, y) <= 0;
    public static bool operator >(CompetitionClass x, CompetitionClass y) => Difference(x, y) > 0;
    public static bool operator <(CompetitionClass x, CompetitionClass y) => Difference(x, y) < 0;

    /// <summary>
    /// Classes with equal borders give 0, so both &gt;= and &lt;= hold between them.
    /// </summary>
    static int Difference(CompetitionClass x, CompetitionClass y) => x.groupId == y.groupId
        ? x.borderPoint.CompareTo(y.borderPoint)
        : throw new NotImplementedException("Classes of different groups can't be compared");
}

public class MasterCompetitionClassController : Table<CompetitionClass>
{
    RowIndex<int, CompetitionClass> Groups => field ??= new(this, row => row.groupId);

    /// From the lowest to the highest.
    public List<CompetitionClass> GetAllClassByGroupId(int groupId) => [.. Groups.All(groupId).OrderBy(row => row.borderPoint)];

    /// The limit itself belongs to the higher class.
    public CompetitionClass? GetNextClass(Model.Competition competition)
    {
        int point = competition.Point;
        // The list ascends, so the first border above the points is the nearest: with borders 0,
        // 100 and 300, 100 points lead to 300. In the highest class the result is null.
        return ClassesOf(competition).Find(row => row.borderPoint > point);
    }

    /// <summary>
    /// Relies on the ascending order of ClassesOf: the first match is the lowest class of this
    /// type.
    /// </summary>
    public CompetitionClass? FirstAreaClass(Model.Competition competition) =>
        ClassesOf(competition).Find(row => row.RankingType == CompetitionRankingType.Area);

    public CompetitionClass? FirstNationalClass(Model.Competition competition) =>
        ClassesOf(competition).Find(row => row.RankingType == CompetitionRankingType.National);

    /// <summary>
    /// MaxBy gives null when no class has the local type.
    /// </summary>
    public CompetitionClass? LastLocalClass(Model.Competition competition) =>
        ClassesOf(competition).Where(row => row.RankingType == CompetitionRankingType.Local).MaxBy(row => row.borderPoint);

    public CompetitionClass? RankingTargetStartClass(Model.Competition competition) =>
        competition.MasterModel is { } master ? Get(master.rankingTargetStartCompetitionClassId) : null;

    List<CompetitionClass> ClassesOf(Model.Competition competition) =>
        competition.MasterModel is { } master ? GetAllClassByGroupId(master.competitionClassGroupId) : [];
}
