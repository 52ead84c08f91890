/*
 * Posts a girl's choice of skill categories; the base class takes the returned profile into the
 * model.
 */
using Quorvin.Model.Master;

namespace Quorvin.Network;

/// Exchanges the skills that a girl's trust has brought.
public class TrustNodeExchangeTask(int characterProfileId, IEnumerable<int> trustNodeSkillCategoryIds, SkillNodeType type)
    : TrustNodeTask($"/character_profiles/{characterProfileId}/exchange")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("trustNodeSkillCategoryIds", trustNodeSkillCategoryIds);
        // Sent as the number of the enum value, so renumbering SkillNodeType would change the
        // request.
        AddRequestBody("categoryType", (int)type);
    }

    /// <summary>
    /// The callback is passed on as the success handler.
    /// </summary>
    public static void RequestExchange(int characterProfileId, IEnumerable<int> trustNodeSkillCategoryIds, SkillNodeType type, Action? callback = null) =>
        Request(new TrustNodeExchangeTask(characterProfileId, trustNodeSkillCategoryIds, type), callback);
}
