/*
 * Holds a weighted reward of a practice group; rows with the same groupId belong together.
 */
namespace Quorvin.Model.Master;

public class PracticeReward : MasterRecord
{
    public int groupId;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
    public int weight;
}

public class PracticeRewardContainer : ArrayContainer<PracticeReward>;
