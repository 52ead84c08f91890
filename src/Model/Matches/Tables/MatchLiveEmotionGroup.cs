namespace Quorvin.Model.Master;

public class MatchLiveEmotionGroup : MasterRecord
{
    public int groupId;
    public int pointDiffFrom;
    public int pointDiffTo;
}

public class MatchLiveEmotionGroupContainer : ArrayContainer<MatchLiveEmotionGroup>;
