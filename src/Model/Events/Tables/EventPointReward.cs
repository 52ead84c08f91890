namespace Quorvin.Model.Master;

public class EventPointReward : MasterRecord
{
    public string title = "";
    public int eventId;
    public int requireTotalYell;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}

public class EventPointRewardContainer : ArrayContainer<EventPointReward>;
