namespace Quorvin.Model.Master;

[MasterTable("match_live_comments")]
public class MatchLiveComment : MasterRecord
{
    public int conditionId;
    public string conditionType = "";
    public string comment = "";
}
