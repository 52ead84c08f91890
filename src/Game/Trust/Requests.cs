using Quorvin.Model.Master;

namespace Quorvin.Network;

/// Loads the girls in the portal.
public class PortalProfilesTask() : ApiTask<PortalProfiles>(Get, "/character_stories/profiles/profile_ids")
{
    public PortalProfiles? PortalProfilesResponse => Answer;
}

/// Raises a girl's trust.
public class TrustGrowTask(int profileId, int trustGrowthCurveId, bool rankUp) : ApiTask<TrustGrowth>(Post, $"/character_profiles/{profileId}/grow")
{
    protected override void PrepareRequest() => AddRequestBody("trust_growth_curve_id", trustGrowthCurveId);

    protected override void UpdateModel()
    {
        if (Answer?.characterProfile is { } profile) Player.CharacterProfiles.UpdateCharacterProfile(profile);
        if (Answer?.buddyAchievements is { } achievements) Player.BuddyAchievement.RankUpBuddyAchievements(achievements);
        foreach (var item in Answer?.items ?? []) Player.Item.AddOrUpdateItem(item);
        MarketingService.TrackEvent(rankUp ? MarketingDefine.TrackEvent.ExecuteTrustRankup : MarketingDefine.TrackEvent.ExecuteTrustLevelup);
    }
}

/// Assigns a card to a node as its supporter; null leaves the node empty.
/// <param name="byGame">The game has chosen her, so she can be used up or removed like any other card.</param>
public class TrustNodeAttachTask(int nodeId, ulong? userCharacterId, bool byGame = false) : TrustNodeTask($"/trust_nodes/{nodeId}/attach")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("userCharacterId", userCharacterId);
        if (byGame) AddRequestBody("isFilledByGame", true);
    }

    protected override void UpdateModel()
    {
        if (!byGame && userCharacterId is { } chosen) Player.CharacterProfiles.GiveWayTo(chosen);
        base.UpdateModel();
    }

    public static void RequestAttach(int nodeId, ICharacter? character, Action? callback = null) =>
        Request(new TrustNodeAttachTask(nodeId, character?.Id), callback);
}

/// Removes the supporter of a node, with the skills that depend on her.
public class TrustNodeDetachTask(int nodeId, IEnumerable<int> trustNodeSkillCategoryIds, int skillCategoryType) : TrustNodeTask($"/trust_nodes/{nodeId}/detach")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("trustNodeSkillCategoryIds", trustNodeSkillCategoryIds);
        AddRequestBody("categoryType", skillCategoryType);
    }

    public static void RequestDetach(int nodeId, IEnumerable<int> trustNodeSkillCategoryIds, int skillCategoryType, Action? callback = null) =>
        Request(new TrustNodeDetachTask(nodeId, trustNodeSkillCategoryIds, skillCategoryType), callback);
}

/// Exchanges the skills that a girl has through trust.
public class TrustNodeExchangeTask(int characterProfileId, IEnumerable<int> trustNodeSkillCategoryIds, SkillNodeType type)
    : TrustNodeTask($"/character_profiles/{characterProfileId}/exchange")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("trustNodeSkillCategoryIds", trustNodeSkillCategoryIds);
        AddRequestBody("categoryType", (int)type);
    }

    public static void RequestExchange(int characterProfileId, IEnumerable<int> trustNodeSkillCategoryIds, SkillNodeType type, Action? callback = null) =>
        Request(new TrustNodeExchangeTask(characterProfileId, trustNodeSkillCategoryIds, type), callback);
}

/// Base of the requests that change a girl's trust board.
public abstract class TrustNodeTask(string path) : ApiTask<PlayerCharacterProfile>(Post, path)
{
    protected override void UpdateModel()
    {
        if (Answer is not { } profile) return;
        Player.CharacterProfiles.UpdateCharacterProfile(profile);
        Player.CharacterProfiles.DescribeOnUpdate(profile.characterProfileId);
    }

    protected static void Request(TrustNodeTask task, Action? callback) => NetworkManager.I.Connect(new(task) { OnSuccess = callback });
}
