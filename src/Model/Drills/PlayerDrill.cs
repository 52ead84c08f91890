/*
 * Holds the player's practice fields, which PlayerDrillController reads, and an optional campaign.
 */
namespace Quorvin.Model;

public class PlayerDrill
{
    public List<DrillField> drillFields = [];
    public DrillCampaign? drillCampaign;
}
