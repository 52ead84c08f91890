/*
 * Wraps the player's current campaign, where null means that none is running.
 */
namespace Quorvin.Model;

public class PlayerLevelupCampaign
{
    public LevelupCampaign? levelupCampaign;

    /// <summary>
    /// The presence of a campaign is enough; no dates are checked here.
    /// </summary>
    public bool IsDuringCampaign() => levelupCampaign != null;
}
