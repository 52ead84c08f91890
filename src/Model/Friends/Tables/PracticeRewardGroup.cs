namespace Quorvin.Model.Master;

public class PracticeRewardGroup : MasterRecord
{
    public int localId;
    public int weight;
    public int drawNum;
    public int groupId;
}

public class PracticeRewardGroupContainer : ArrayContainer<PracticeRewardGroup>;
