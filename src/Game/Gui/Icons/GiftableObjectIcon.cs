/*
 * Shows a reward given as a type string, an id and an amount. SetGiftItem stores the three, from
 * which the names, the hint and copies to other icons are derived, and then chooses the picture:
 * items draw themselves into the ItemThumbnail, while other types get theirs from PictureOf. The
 * frame, the amount and the name follow, in that order, since the frame looks at the picture and
 * the amount's form depends on the stored type. SetItemIcon replaces only the picture and frame,
 * and leaves the stored reward as it was.
 */
using Quorvin.Card;

namespace Quorvin.GUI;

/// A reward: its picture and amount. Empty for a reward without a picture.
public sealed class GiftableObjectIcon : Component
{
    [Layout] readonly ItemThumbnail item = null!;
    [Layout] readonly Image thumbnail = null!;
    [Layout] readonly SceneObject elementImg = null!;
    /// <summary>
    /// Layouts may lack either text. Without an amount text, the name carries the number instead.
    /// </summary>
    [Layout] readonly Text? amount, giftName;
    [Layout] readonly GoodsFrame? frame;

    /// Shown on material cards for training.
    [Layout] readonly SceneObject? training;

    /// The height in pixels that an amount of money needs below the picture.
    const float RoomForMoney = 30;

    /// Null in layouts without a name.
    public Text? NameText => giftName.Alive() ? giftName : null;

    /// <summary>
    /// An empty type string stands for no reward. Name and the hint's use text are then empty too.
    /// </summary>
    public string CurrentTypeString { get; private set; } = "";
    public int CurrentId { get; private set; }
    public int CurrentAmount { get; private set; }

    /// For layouts that show no number on the picture.
    public string NameWithAmount => Localize.I.Format("GiftItemTitle", Name, GiftableTypeHelper.AmountOf(CurrentTypeString, CurrentAmount));

    /// <summary>
    /// Looked up on each call from the stored type and id, so it follows the last SetGiftItem.
    /// </summary>
    public string Name => CurrentTypeString == "" ? "" : GiftItem.GetGiftName(CurrentTypeString, CurrentId);

    /// The plural, for layouts that show the number on the picture.
    public string NameOfMany => !GiftableTypeHelper.IsCounted(CurrentTypeString) || GiftableTypeHelper.IsCharacter(CurrentTypeString)
        || GiftableTypeHelper.IsMoney(CurrentTypeString) || Name.EndsWith('s') ? Name : Localize.I.Format("GiftNameOfMany", Name);

    public void SetGiftItem(GiftableObjectIcon source) => SetGiftItem(source.CurrentTypeString, source.CurrentId, source.CurrentAmount);
    /// <summary>
    /// A null reward becomes an empty type with id 0 and amount 0, which empties an icon that is
    /// used again.
    /// </summary>
    public void SetGiftItem(GiftableReward? reward) => SetGiftItem(reward?.giftableType ?? "", reward?.giftableId ?? 0, reward?.amount ?? 0);

    /// <param name="amount">Shown from 2 on. Pass 0 where the screen shows it elsewhere.</param>
    public void SetGiftItem(string typeString, int id, int amount)
    {
        (CurrentTypeString, CurrentId, CurrentAmount) = (typeString, id, amount);
        // The meaning of kind depends on type: it is cast to ItemType, PointResourceType or
        // AdventureResourceType.
        GiftableTypeHelper.Parse(typeString, out var type, out int kind);
        // Removes the parts of an earlier item, such as its usage mark, which the next reward may
        // not set itself.
        item.Clear();
        // Compares the pair, because the same kind number can belong to another type.
        elementImg.Active = (type, (ItemType)kind) == (GiftableType.Item, ItemType.AwakeningMaterial);
        if (type == GiftableType.Item) Item.GetMasterItem((ItemType)kind, id).SetThumbNail(item);
        else thumbnail.Picture = PictureOf(type, kind, id);
        training?.Active = type == GiftableType.Character && Master.Character.Get(id)?.IsMaterial() == true;
        // An empty slot has no picture either, but isn't worth a warning.
        if (thumbnail.Picture == null && typeString != "") Log.WarningOnce($"[GiftableObjectIcon] '{typeString}' {id} has no picture");
        // Only cards bring their own rarity. With null, the frame looks it up by the picture's
        // file name.
        frame?.Show(thumbnail.Picture, type == GiftableType.Character ? Master.Character.Get(id)?.Rarity : null);
        SetAmount(amount);
        // For one or none the plain name is enough. From 2 on, the name includes the number if the
        // layout has no amount text, and is otherwise the plural beside it.
        giftName?.Value = amount <= 1 ? Name : this.amount == null ? NameWithAmount : NameOfMany;
        // An existing hint is always renewed, or it would describe the previous reward. A new one
        // is added only to a reward that lies in nothing that handles presses.
        if (Get<Hint>() != null || typeString != "" && IsAlone) Explain();
    }

    /// Whether no object around the icon handles presses.
    bool IsAlone => Object.InParents<IPointerPress>() == null && Object.InParents<IPointerClick>() == null;

    /// Adds a hint with the reward's name and use.
    public void Explain()
    {
        // An object without a visual gets a blocker, so that the pointer can hit it and bring up
        // the hint.
        if (Get<Visual>() == null) Object.Add<RaycastBlocker>();
        string use = CurrentTypeString == "" ? "" : ItemDescription.Of(CurrentTypeString, CurrentId).Use;
        Object.GetOrAdd<Hint>().Words = use == "" ? Name : Localize.I.Format("RewardUse", Name, use);
    }

    /// Sets the picture by name, for products with a picture of their own.
    public void SetItemIcon(string spriteName)
    {
        // The item's parts and the element mark belong to the reward shown before, so they go
        // first.
        item.Clear();
        elementImg.Active = false;
        thumbnail.Picture = IconAtlasManager.I.GetItemIcon(spriteName);
        frame?.Show(thumbnail.Picture);
    }

    /// <summary>
    /// Changes the number on the picture only. CurrentAmount and the names keep the value given to
    /// SetGiftItem.
    /// </summary>
    public void SetAmount(int amount)
    {
        // Without an amount text the picture needs no room for one, so its offset stays untouched
        // too.
        if (this.amount == null) return;
        bool isMoney = GiftableTypeHelper.IsMoney(CurrentTypeString);
        // An amount of 1 or less leaves the text empty. Money gets a plus sign in front.
        this.amount.Value = amount > 1 ? $"{(isMoney ? "+" : "")}{GiftableTypeHelper.AmountOf(CurrentTypeString, amount)}" : "";
        // Money with an amount above 1 raises the picture's lower edge by 30. Everything else sets
        // it back to 0, as the icon may have shown money before.
        thumbnail.Rect.OffsetMin = new(0, isMoney && amount > 1 ? RoomForMoney : 0);
    }

    /// Null for items, whose thumbnails have several parts.
    public static Picture? PictureOf(string typeString, int id)
    {
        GiftableTypeHelper.Parse(typeString, out var type, out int kind);
        return PictureOf(type, kind, id);
    }

    /// <summary>
    /// An id that the master data doesn't know fails its guard and ends in the last case, as items
    /// do, so the result is null. A title without a picture of its own falls back to the common
    /// one. Image ids are padded to three digits: 7 gives "thumb_007_favoriteicon".
    /// </summary>
    static Picture? PictureOf(GiftableType type, int kind, int id) => type switch
    {
        GiftableType.PointResource when Master.PointResource.GetInferredFromTypeOrId((PointResourceType)kind, id) is { } points =>
            points.EnumType == PointResourceType.ClubBudget ? Picture.Find("ui/icons/coin-color")      // the same picture as in the header
            : NameOf(points.EnumType) is { } name ? IconAtlasManager.I.GetItemIcon(name) : null,
        GiftableType.Character when Master.Character.Get(id) is { } card => card.IsMaterial() ? CardPictures.Of(card, CardPart.Girl, CardView.Head)
            : card.GetCharacterListSquareSprite(),
        GiftableType.TrustPoint when Master.TrustPoint.Get(id) is { } gift => IconAtlasManager.I.GetItemIcon($"thumb_{gift.imageId:D3}_favoriteicon"),
        GiftableType.Trophy when Master.Trophy.Get(id) is { } trophy => TrophyCommon.GetTrophySprite(trophy.imageId),
        GiftableType.Epithet when Master.Epithet.Get(id) != null => Picture.Find($"ui/titles/{id}") ?? IconAtlasManager.I.GetItemIcon("thumb_epithet"),
        GiftableType.EventStory or GiftableType.StoryStage or GiftableType.CharacterStory => IconAtlasManager.I.GetItemIcon("thumb_story"),
        GiftableType.CharacterVoice => IconAtlasManager.I.GetItemIcon("thumb_voice"),
        GiftableType.MemorialPhoto => IconAtlasManager.I.GetItemIcon("thumb_lootbox"),
        GiftableType.Adventure when kind == (int)AdventureResourceType.Point => Picture.Find("ui/icons/journey-point-color"),
        GiftableType.Adventure when kind == (int)AdventureResourceType.TrustPoint => Picture.Find("ui/icons/spirit-color"),
        _ => null,
    };

    /// <summary>
    /// ClubBudget is missing because PictureOf handles it before asking here. Types that end in
    /// null have no picture.
    /// </summary>
    static string? NameOf(PointResourceType type) => type switch
    {
        PointResourceType.Star or PointResourceType.PurchasedStar => "thumb_star_item",
        PointResourceType.StarPiece => "thumb_starpiece_item",
        PointResourceType.PocketMoney => "thumb_pocketmoney_item",
        PointResourceType.SoulStoneSmall => "thumb_soul_item_small",
        PointResourceType.SoulStoneMedium => "thumb_soul_item_medium",
        PointResourceType.SoulStoneLarge => "thumb_soul_item_large",
        PointResourceType.PieceOfWisdom => "thumb_pieceofwisdom_item",
        PointResourceType.YouthPoint => "thumb_youthpoint_item",
        _ => null,
    };
}
