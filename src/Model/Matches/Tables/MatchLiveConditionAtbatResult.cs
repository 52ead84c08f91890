namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_atbat_results")]
public class MatchLiveConditionAtbatResult : MasterRecord
{
    public int offenceFlag;
    public int atbatResult;
}
