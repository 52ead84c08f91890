namespace Quorvin.Model.Master;

public class MatchLiveConditionEnd : MasterRecord
{
    public int result;
    public int pointDiffFrom;
    public int pointDiffTo;
}

public class MatchLiveConditionEndContainer : ArrayContainer<MatchLiveConditionEnd>;
