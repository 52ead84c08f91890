/*
 * Describes an item with the amount needed and the amount owned, for any kind of item. Of builds
 * the list for an awakening, through the constructor that turns a master row into such a
 * description.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

public sealed record MaterialRequirementListItemArgument(string ItemType, int ItemId, int RequiredQuantity, int CurrentQuantity)
{
    /// <summary>
    /// Exactly enough is not missing: with 5 required, 5 gives false and 4 gives true.
    /// </summary>
    public bool IsMissing => CurrentQuantity < RequiredQuantity;

    public MaterialRequirementListItemArgument(AwakeningMaterialRequirement material, int owned) :
        this($"Item::{Model.ItemType.AwakeningMaterial}", material.awakeningMaterialId, material.amount, owned) { }

    /// Without the player's items, as in the tutorial, there is always enough.
    public static List<MaterialRequirementListItemArgument> Of(Awakening awakening, PlayerItem? items)
    {
        var materials = Manager.Master.AwakeningMaterialRequirement.GetByAwakeningId(awakening.id).AsEnumerable();
        // Only results above SSR are sorted by id. An unknown result character compares as false
        // and keeps the master order.
        if (Manager.Master.Character.Get(awakening.resultCharacterId)?.Rarity > RarityEnum.SSR) materials = materials.OrderBy(material => material.id);
        return [.. materials.Select(material =>
            new MaterialRequirementListItemArgument(material,
                items?.GetItemAmount(Model.ItemType.AwakeningMaterial, material.awakeningMaterialId) ?? material.amount))];
    }
}
