namespace Quorvin.Model.Master;

[MasterTable("match_win_conditions")]
public class MatchWinCondition : MasterRecord
{
    public int conditionType;
    public int value1;
}
