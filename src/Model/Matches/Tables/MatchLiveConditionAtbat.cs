namespace Quorvin.Model.Master;

[MasterTable("match_live_condition_atbats")]
public class MatchLiveConditionAtbat : MasterRecord
{
    public int inning;
    public int outCount;
    public int runnerCount;
    public int pointDiffFrom;
    public int pointDiffTo;
}
