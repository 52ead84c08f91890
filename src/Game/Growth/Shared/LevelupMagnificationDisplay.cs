namespace Quorvin.GUI;

/// Tells that girls rise faster today.
public sealed class LevelupMagnificationDisplay : Component
{
    [Layout] readonly Text magnification = null!;

    public void SetLevelupCampaignMagnification(PlayerLevelupCampaign? campaign)
    {
        Object.Active = campaign?.IsDuringCampaign() == true;
        if (campaign?.levelupCampaign is { } running) magnification.Value = Localize.I.Format("TrainingCampaign", $"{running.SupplyExpBonus:0.#}");
    }
}
