namespace Quorvin.Network;

/// Exchanges the skills that a girl's trust has brought.
public class TrustNodeExchangeTask(int characterProfileId, IEnumerable<int> trustNodeSkillCategoryIds, int skillCategoryType)
    : TrustNodeTask($"/character_profiles/{characterProfileId}/exchange")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("trustNodeSkillCategoryIds", trustNodeSkillCategoryIds);
        AddRequestBody("categoryType", skillCategoryType);
    }

    public static void RequestExchange(int characterProfileId, IEnumerable<int> trustNodeSkillCategoryIds, int skillCategoryType, Action? callback = null) =>
        Request(new TrustNodeExchangeTask(characterProfileId, trustNodeSkillCategoryIds, skillCategoryType), callback);
}
