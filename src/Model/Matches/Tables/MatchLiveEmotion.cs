namespace Quorvin.Model.Master;

[MasterTable("match_live_emotions")]
public class MatchLiveEmotion : MasterRecord
{
    public int groupId;
    public string message = "";
}
