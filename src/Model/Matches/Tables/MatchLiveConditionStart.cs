namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_starts")]
public class MatchLiveConditionStart : MasterRecord
{
    public int promotionFlag;
}
