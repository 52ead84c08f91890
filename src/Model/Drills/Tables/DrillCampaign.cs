namespace Quorvin.Model.Master;

public class DrillCampaign : MasterRecord
{
    public int scheduleId;
    public int bonusCoefficient;
}

public class DrillCampaignContainer : ArrayContainer<DrillCampaign>;
