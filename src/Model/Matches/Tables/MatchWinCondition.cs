namespace Quorvin.Model.Master;

public class MatchWinCondition : MasterRecord
{
    public int conditionType;
    public int value1;
}

public class MatchWinConditionContainer : ArrayContainer<MatchWinCondition>;
