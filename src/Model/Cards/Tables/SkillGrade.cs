namespace Quorvin.Model.Master;

public class SkillGrade : MasterRecord
{
    public int grade;
    public int minimumScore;
}

public class SkillGradeContainer : ArrayContainer<SkillGrade>;
