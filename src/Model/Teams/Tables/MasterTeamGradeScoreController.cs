using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("team_grade_scores")]
public class MasterTeamGradeScoreController : SOTableController<TeamGradeScore, TeamGradeScoreContainer>
{
    RowIndex<int, TeamGradeScore> Grades => field ??= new(this, row => row.teamGrade);

    /// The strength from which a team has this grade.
    public int GetMinimumGradeScore(int teamGrade) => Grades.First(teamGrade)?.minimumGradeScore ?? 0;
}
