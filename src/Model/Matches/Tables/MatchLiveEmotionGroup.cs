namespace Quorvin.Model.Master;

[MasterTable("match_live_emotion_groups")]
public class MatchLiveEmotionGroup : MasterRecord
{
    public int groupId;
    public int pointDiffFrom;
    public int pointDiffTo;
}
