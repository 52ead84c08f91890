/*
 * Shows an item's picture, and for awakening materials also an element and a usage mark. Each
 * SetItem overload passes its item type, id and override name to SetItemSprite, which takes the
 * override if there is one and otherwise builds the icon's name from type and id. Apart from
 * Clear, nothing here removes the usage mark, so a thumbnail that is used again has to be cleared
 * before the next item.
 */
using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// The picture of an item.
public sealed class ItemThumbnail : Component, IItemThumbnail
{
    const string AwakeningIconPath = "thumb_icon_awakening";

    [Layout] readonly Image thumbnail = null!, usageImg = null!;
    [Layout] readonly ElementMark elementImg = null!;

    /// <summary>
    /// Leaves the element as it is; GiftableObjectIcon shows or hides that mark itself.
    /// </summary>
    public void Clear() => thumbnail.Picture = usageImg.Picture = null;

    public void SetItem(ItemAwakeningMaterial item)
    {
        SetItemSprite(ItemType.AwakeningMaterial, item.id, item.overrideImagePath);
        elementImg.Element = item.Element;
        usageImg.Picture = IconAtlasManager.I.GetItemIcon(AwakeningIconPath);
    }

    /// <summary>
    /// This and the following overloads set the main picture only.
    /// </summary>
    public void SetItem(ItemGachaTicket item) => SetItemSprite(ItemType.GachaTicket, item.id, item.overrideImagePath);
    public void SetItem(ItemRecoverItem item) => SetItemSprite(ItemType.RecoverItem, item.id, item.overrideImagePath);
    public void SetItem(ItemRankingTicket item) => SetItemSprite(ItemType.RankingTicket, item.id, item.overrideImagePath);
    public void SetItem(ItemSkipTicket item) => SetItemSprite(ItemType.SkipTicket, item.id, item.overrideImagePath);
    public void SetItem(ItemTrustRankMaterial item) => SetItemSprite(ItemType.TrustRankMaterial, item.id, item.overrideImagePath);
    public void SetItem(ItemMedal item) => SetItemSprite(ItemType.Medal, item.id, item.overrideImagePath);
    public void SetItem(ItemSkillBook item) => SetItemSprite(ItemType.SkillBook, item.id, item.overrideImagePath);
    public void SetItem(ItemTrainingMaterial item) => SetItemSprite(ItemType.TrainingMaterial, item.id, item.overrideImagePath);
    public void SetItem(ItemAdventureSupport item) => SetItemSprite(ItemType.AdventureSupport, item.id, item.overrideImagePath);

    /// <summary>
    /// An empty override name means that the item uses the icon named after its id.
    /// </summary>
    public void SetItemSprite(ItemType type, int itemId, string overrideIconName) =>
        thumbnail.Picture = IconAtlasManager.I.GetItemIcon(overrideIconName == "" ? IconPath(type, itemId) : overrideIconName);

    /// <summary>
    /// The padding is part of the name. Awakening and training materials share a prefix and differ
    /// only in their digits: id 12 gives "thumb_material_item_0012" for the first and
    /// "thumb_material_item_00012" for the second.
    /// </summary>
    static string IconPath(ItemType type, int id) => type switch
    {
        ItemType.SuccessItem => $"thumb_success_item_{id:D4}",
        ItemType.AwakeningMaterial => $"thumb_material_item_{id:D4}",
        ItemType.GachaTicket => $"thumb_ticket_item_{id:D4}",
        ItemType.RecoverItem => $"thumb_recover_item_{id:D4}",
        ItemType.RankingTicket => $"thumb_rankingticket_item_{id:D4}",
        ItemType.SkipTicket => $"thumb_skip_ticket_item_{id:D4}",
        ItemType.TrustRankMaterial => $"thumb_trust_item_{id:D5}",
        ItemType.Medal => $"thumb_medal_item_{id:D4}",
        ItemType.SkillBook => $"thumb_skillbook_item_{id:D4}",
        ItemType.TrainingMaterial => $"thumb_material_item_{id:D5}",
        ItemType.AdventureSupport => $"thumb_adventure_support_item_{id:D4}",
        _ => "",
    };
}
