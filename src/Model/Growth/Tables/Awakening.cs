namespace Quorvin.Model.Master;

/// The step from one card to the next of its group.
[MasterTable("awakenings")]
public class Awakening : MasterRecord
{
    public int baseCharacterId;
    public int resultCharacterId;
    public int clubBudgetRequirement;

    /// Shared with the game server, which asks the same before it takes anything.
    public bool CanBePaid(IEnumerable<AwakeningMaterialRequirement> materials, ulong clubBudget, List<Item> items) =>
        clubBudget >= (ulong)clubBudgetRequirement && materials.All(material =>
            items.Find(item => item.ItemType == ItemType.AwakeningMaterial && item.ItemId == material.awakeningMaterialId)?.Amount >= material.amount);
}
