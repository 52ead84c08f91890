/*
 * Works out the price of a reset and the materials it returns, from the links that the player's
 * data holds for the card.
 */
namespace Quorvin.Scene;

/// The cost of removing all links of a card, and the refund.
public static class MemorialLinkResetLogic
{
    public static GiftableReward GetRequireItem() =>
        new($"{GiftableType.Item}::{ItemType.TrainingMaterial}", SharedConstants.I.memorialLink.reset.itemTrainingMaterialId, 1);

    /// <summary>
    /// Links that haven't used up any material give an empty list, so there is nothing to reset.
    /// </summary>
    public static bool CanReset(ulong characterId) => GetReturnItems(characterId).Count > 0;

    public static List<GiftableReward> GetReturnItems(ulong characterId) => ItemSorter.SortMemorialLinkResetItems(GiftableReward.Merge(
        from link in Player.MemorialLink.GetMemorialLinkByCharacterId(characterId)
        from material in link.MemorialLinkRequireMaterialsSoFar
        select new GiftableReward(material.itemType, material.itemId, material.amount)));
}
