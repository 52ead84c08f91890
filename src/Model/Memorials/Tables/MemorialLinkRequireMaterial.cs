namespace Quorvin.Model.Master;

/// A part of the price of a link's level.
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

    /// The price of one level.
    public List<MemorialLinkRequireMaterial> GetItemByGroupId(int groupId, int level) => [.. Groups.All(groupId).Where(cost => cost.level == level)];

    /// The total price of all levels up to this one.
    public List<MemorialLinkRequireMaterial> GetAllItemsByGroupId(int groupId, int maxLevel) =>
        [.. Groups.All(groupId).Where(cost => cost.level <= maxLevel)];
}
