namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_ends")]
public class MatchLiveConditionEnd : MasterRecord
{
    public int result;
    public int pointDiffFrom;
    public int pointDiffTo;
}
