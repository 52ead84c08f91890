namespace Quorvin.Network;

/// Takes the supporter off a node, with the skills that go with her.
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
