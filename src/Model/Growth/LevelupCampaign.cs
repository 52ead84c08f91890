namespace Quorvin.Model;

public class LevelupCampaign
{
    public int expBonus; // percent

    public double SupplyExpBonus => expBonus / 100.0;
}
