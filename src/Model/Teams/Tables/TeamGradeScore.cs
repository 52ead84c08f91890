namespace Quorvin.Model.Master;

[MasterTable("team_grade_scores")]
public class TeamGradeScore : MasterRecord
{
    public int teamGrade;
    public int minimumGradeScore;
}

public class MasterTeamGradeScoreController : Table<TeamGradeScore>
{
    RowIndex<int, TeamGradeScore> Grades => field ??= new(this, row => row.teamGrade);

    /// The grade of a team with so many points. Nobody without points has one.
    public TeamEvaluateEnum GetTeamGrade(int gradeScore) => gradeScore == 0 ? TeamEvaluateEnum.none
        : this.Where(row => row.minimumGradeScore <= gradeScore).MaxBy(row => row.minimumGradeScore) is { } row ? (TeamEvaluateEnum)row.teamGrade
        : TeamEvaluateEnum.g1;

    /// The strength from which a team has this grade.
    public int GetMinimumGradeScore(int teamGrade) => Grades.First(teamGrade)?.minimumGradeScore ?? 0;
}
