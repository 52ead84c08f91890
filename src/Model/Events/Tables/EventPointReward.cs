/*
 * Maps a row of event_point_rewards: a gift and the total yell that an event requires for it.
 */
namespace Quorvin.Model.Master;

[MasterTable("event_point_rewards")]
public class EventPointReward : MasterRecord
{
    public string title = "";
    public int eventId;
    public int requireTotalYell;
    public int giftableId;
    public string giftableType = "";
    public int quantity;
}
