namespace Quorvin.Scene.Drill;

/// Tells on a practice weekend how much more there is to gain, and until when.
public sealed class DrillCampaignTag : Component
{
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
