namespace Quorvin.Model.Master;

/// Something that a level of a bond costs.
[MasterTable("memorial_link_require_materials")]
public class MemorialLinkRequireMaterial : MasterRecord
{
    public int groupId;
    public int level;
    public string itemType = "";
    public int itemId;
    public int amount;
}

public class MasterMemorialLinkRequireMaterialController : Table<MemorialLinkRequireMaterial>
{
    RowIndex<int, MemorialLinkRequireMaterial> Groups => field ??= new(this, row => row.groupId);

    /// What it costs to reach a level.
    public List<MemorialLinkRequireMaterial> GetItemByGroupId(int groupId, int level) => [.. Groups.All(groupId).Where(cost => cost.level == level)];

    /// What all levels up to this one have cost.
    public List<MemorialLinkRequireMaterial> GetAllItemsByGroupId(int groupId, int maxLevel) =>
        [.. Groups.All(groupId).Where(cost => cost.level <= maxLevel)];
}
