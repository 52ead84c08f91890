namespace Quorvin.Model.Master;

public class TeamGradeScore : MasterRecord
{
    public int teamGrade;
    public int minimumGradeScore;
}

public class TeamGradeScoreContainer : ArrayContainer<TeamGradeScore>;
