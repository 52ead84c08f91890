namespace Quorvin.Model.Master;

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

public class MatchGradeEvaluateContainer : ArrayContainer<MatchGradeEvaluate>;
