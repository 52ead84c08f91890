namespace Quorvin.Dialog;

/// An item with its name, use and amount. Holding a girl shows her details.
public sealed class ItemDescription : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, description = null!, count = null!;

    protected override void OnCreated() => icon.RegisterItemDetailPopup();

    public void Set(ShopItemContent content)
    {
        icon.SetGiftItem(content.giftableType, content.giftableId, 0);
        (title.Value, description.Value) = Of(content.giftableType, content.giftableId);
        count.Value = GiftableTypeHelper.AmountOf(content.giftableType, content.amount);
    }

    public static (string Title, string Use) Of(string giftableType, int giftableId) => GiftableTypeHelper.GetMaster(giftableType, giftableId) switch
    {
        Model.Master.Character card when card.IsMaterial() => (card.asKnownAs, ItemDetailPopupDialog.UseOf(card)),
        Model.Master.Character card => ($"{card.Rarity} {card.GetCharacterProfile()?.FullName}", card.asKnownAs),
        MasterItem item => (item.title, item.description),
        Model.Master.PointResource points => (points.title, points.description),
        Model.Master.Trophy trophy => (trophy.title, trophy.description),
        Model.Master.Epithet epithet => (epithet.title, epithet.description),
        Model.Master.TrustPoint gift => (gift.title,
            Localize.I.Format("TrustPointGiftWords", Master.CharacterProfile.Get(gift.characterProfileId)?.FullName, gift.point)),
        _ => (GiftItem.GetGiftName(giftableType, giftableId),
            GiftableTypeHelper.IsMemorialPhoto(giftableType) ? Localize.I.Get("MemorialPhotoUse") : ""),
    };

    /// A single line, without the girls whom a daruma suits best.
    public static string UseOf(string giftableType, int giftableId)
    {
        var (title, use) = Of(giftableType, giftableId);
        if (GiftableTypeHelper.GetMaster(giftableType, giftableId) is Model.Master.Character { SupplyKind: SupplyKind.Levels })
            use = Localize.I.Get("RewardUseDaruma");
        return use == "" ? "" : Localize.I.Format("RewardUse", title, use);
    }

    /// The use of the first item that is new to the club.
    public static string UseOfNew(IEnumerable<GiftableReward> rewards) => rewards.Where(IsNew)
        .Select(reward => UseOf(reward.giftableType, reward.giftableId)).FirstOrDefault(use => use != "") ?? "";

    // Money needs no explanation. Some rewards are added to the player's items only after they were
    // shown. The first darumas count as new, because no player has seen them.
    static bool IsNew(GiftableReward reward)
    {
        bool isDaruma = GiftableTypeHelper.GetMaster(reward.giftableType, reward.giftableId) is Model.Master.Character card && card.IsMaterial();
        return isDaruma && Player.Mypage.IsNewcomer
            || (isDaruma || Item.GetGiftableType(reward.giftableType) == GiftableType.Item || NeedsWords(reward.giftableType))
            && GiftableTypeHelper.GetAmount(reward.giftableType, reward.giftableId) <= reward.amount;
    }

    static bool NeedsWords(string giftableType) => PointResource.GiftableTypeToType(giftableType)
        is PointResourceType.SoulStoneSmall or PointResourceType.SoulStoneMedium or PointResourceType.SoulStoneLarge or PointResourceType.PieceOfWisdom;
}
