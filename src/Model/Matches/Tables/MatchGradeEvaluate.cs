namespace Quorvin.Model.Master;

[MasterTable("match_grade_evaluates")]
public class MatchGradeEvaluate : MasterRecord
{
    public int groupId;
    public string title = "";
    public int playType;
    public int unitType;
    public int optionValue;
    public int priority;
    public int coefficient;
}

public class MasterMatchGradeEvaluateController : Table<MatchGradeEvaluate>;
