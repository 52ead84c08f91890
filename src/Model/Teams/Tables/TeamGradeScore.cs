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

    /// The grade for this number of points. None for 0.
    public TeamEvaluateEnum GetTeamGrade(int gradeScore) => gradeScore == 0 ? TeamEvaluateEnum.none
        : this.Where(row => row.minimumGradeScore <= gradeScore).MaxBy(row => row.minimumGradeScore) is { } row ? (TeamEvaluateEnum)row.teamGrade
        : TeamEvaluateEnum.g1;

    /// The minimum strength for this grade.
    public int GetMinimumGradeScore(int teamGrade) => Grades.First(teamGrade)?.minimumGradeScore ?? 0;
}
