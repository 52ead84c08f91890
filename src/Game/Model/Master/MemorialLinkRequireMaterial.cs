/*
 * Names an item and amount for a level of a material group; MemorialLink refers to the group.
 */
namespace Quorvin.Model.Master;

public class MemorialLinkRequireMaterial : MasterRecord
{
    public int groupId;
    public int level;
    public string itemType = "";
    public int itemId;
    public int amount;
}

public class MemorialLinkRequireMaterialContainer : ArrayContainer<MemorialLinkRequireMaterial>;
