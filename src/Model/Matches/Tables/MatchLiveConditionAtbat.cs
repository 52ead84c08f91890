namespace Quorvin.Model.Master;

public class MatchLiveConditionAtbat : MasterRecord
{
    public int inning;
    public int outCount;
    public int runnerCount;
    public int pointDiffFrom;
    public int pointDiffTo;
}

public class MatchLiveConditionAtbatContainer : ArrayContainer<MatchLiveConditionAtbat>;
