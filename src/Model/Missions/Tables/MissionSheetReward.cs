namespace Quorvin.Model.Master;

public class MissionSheetReward : MasterRecord
{
    public int missionSheetId;
    public int giftableId;
    public string giftableType = "";
    public int amount;
}

public class MissionSheetRewardContainer : ArrayContainer<MissionSheetReward>;
