/*
 * Watches the drill data for a campaign that hasn't ended, and shows its bonus with the time left;
 * otherwise the object is hidden.
 */
namespace Quorvin.Scene.Drill;

/// Shows the bonus of a practice weekend, and its end.
public sealed class DrillCampaignTag : Component
{
    /// <summary>
    /// Subtracted from the coefficient, so that 150 is shown as 50.
    /// </summary>
    const int Usual = 100;

    [Layout] readonly Text magnification = null!;

    protected override void OnCreated()
    {
        Object.Active = false;
        WatchNowAndThen(() => Player.Drill.Data?.drillCampaign is { } campaign && (long)campaign.endAt > TimeManager.ClientTimeStamp
            ? Localize.I.Format("DrillCampaign", campaign.bonusCoefficient - Usual, TimeLeft.Until(TimeUtil.FromUnixTime((long)campaign.endAt))) : null,
            words => (Object.Active, magnification.Value) = (words != null, words ?? ""));
    }
}
