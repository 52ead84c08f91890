/*
 * Asks the server to raise a girl's trust to a curve step, then takes the returned profile,
 * achievements and items into the player's model.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Deepens a girl's trust.
public class TrustGrowTask(int profileId, int trustGrowthCurveId, bool rankUp) : ApiTask<TrustGrowth>(Post, $"/character_profiles/{profileId}/grow")
{
    protected override void PrepareRequest() => AddRequestBody("trust_growth_curve_id", trustGrowthCurveId);

    /// <summary>
    /// Each part of the answer may be absent and is then skipped. The rankUp flag isn't sent to the
    /// server; it only selects the tracked event.
    /// </summary>
    protected override void UpdateModel()
    {
        if (Answer?.characterProfile is { } profile) Player.CharacterProfiles.UpdateCharacterProfile(profile, false);
        if (Answer?.buddyAchievements is { } achievements) Player.BuddyAchievement.RankUpBuddyAchievements(achievements);
        foreach (var item in Answer?.items ?? []) Player.Item.AddOrUpdateItem(item);
        MarketingService.TrackEvent(rankUp ? MarketingDefine.TrackEvent.ExecuteTrustRankup : MarketingDefine.TrackEvent.ExecuteTrustLevelup);
    }
}
