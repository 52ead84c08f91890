namespace Quorvin.Model.Master;

[MasterTable("team_grade_scores")]
public class TeamGradeScore : MasterRecord
{
    public int teamGrade;
    public int minimumGradeScore;
}
