/*
 * Announces the bonus while a campaign is running, and hides itself otherwise, also when there is
 * no campaign data.
 */
namespace Quorvin.GUI;

/// Announces that girls gain more experience today.
public sealed class LevelupMagnificationDisplay : Component
{
    [Layout] readonly Text magnification = null!;

    public void SetLevelupCampaignMagnification(PlayerLevelupCampaign? campaign)
    {
        Object.Active = campaign?.IsDuringCampaign() == true;
        // Shows one decimal at most, and none for whole numbers: 1.5 stays 1.5, and 2.0 becomes 2.
        if (campaign?.levelupCampaign is { } running) magnification.Value = Localize.I.Format("TrainingCampaign", $"{running.SupplyExpBonus:0.#}");
    }
}
