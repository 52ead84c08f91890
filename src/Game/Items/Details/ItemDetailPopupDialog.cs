using System.Numerics;

namespace Quorvin.Dialog;

/// Tells what a reward is, beside it, as long as the player holds it.
public sealed class ItemDetailPopupDialog : DialogBase<ItemDetailPopupDialog, GiftableObjectIcon>
{
    const int MostShown = 999999;
    static readonly Vector2 Screen = new(GUIDefine.ReferenceWidth, GUIDefine.ReferenceHeight);

    [Layout] readonly Text titleText = null!, descriptionText = null!, itemCountText = null!;
    [Layout] readonly SceneObject itemCountGroup = null!, popupPanel = null!;
    [Layout] readonly GiftableObjectIcon popupIcon = null!, highlightIcon = null!;
    [Layout] readonly float popupMargin = 18, popupScreenMargin = 24;

    public override void Show(GiftableObjectIcon icon)
    {
        if (!Describe(icon))
        {
            Close();
            return;
        }
        popupIcon.SetGiftItem(icon);
        popupIcon.SetAmount(0);
        highlightIcon.SetGiftItem(icon);
        Place(icon.Rect);
    }

    bool Describe(GiftableObjectIcon icon)
    {
        GiftableTypeHelper.Parse(icon.CurrentTypeString, out var type, out int kind);
        switch (type)
        {
            case GiftableType.Character when Master.Character.Get(icon.CurrentId) is { } card && card.IsMaterial():
                SetItemDetail(card.asKnownAs, UseOf(card), Player.MaterialCharacter.GetMaterialByCharacterId(card.id)?.amount ?? 0);
                return true;
            case GiftableType.Character when Master.Character.Get(icon.CurrentId) is { } card:
                CharacterDetailDialog.Open(new(card.CreateCharacter(1))
                {
                    StartTabMode = CharacterDetailDialog.TabMode.Skill,
                    DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter,
                    UpdateCharacterAsset = true,
                });
                return false;
            case GiftableType.Item:
                var item = Item.GetMasterItem((ItemType)kind, icon.CurrentId);
                SetItemDetail(item.title, item.description, Player.Item.Data?.GetItemAmount((ItemType)kind, icon.CurrentId) ?? 0);
                return true;
            case GiftableType.PointResource when Master.PointResource.GetInferredFromTypeOrId((PointResourceType)kind, icon.CurrentId) is { } points:
                SetItemDetail(points.title, points.description, PointResource.CurrentAmount(points.EnumType));
                return true;
            case GiftableType.Trophy when Master.Trophy.Get(icon.CurrentId) is { } trophy:
                SetItemDetail(trophy.title, trophy.description);
                return true;
            case GiftableType.Epithet when Master.Epithet.Get(icon.CurrentId) is { } epithet:
                SetItemDetail(epithet.title, epithet.description);
                return true;
            case GiftableType.TrustPoint when Master.TrustPoint.Get(icon.CurrentId) is { } gift:
                SetItemDetail(gift.title, Localize.I.Format("TrustPointGiftWords", Master.CharacterProfile.Get(gift.characterProfileId)?.FullName, gift.point));
                return true;
            default: return false;
        }
    }

    /// What a daruma or a ball is good for.
    public static string UseOf(Model.Master.Character card) => card.combineStuffCharacter switch
    {
        0 => card.sellStuffCharacter ? Localize.I.Get("ItemDetailPopupCharacterMaterialSellStuffDescription") : card.GetCharacterProfile()?.description ?? "",
        1 => Localize.I.Format("ItemDetailPopupCharacterMaterialNormalDescription", card.Element.GetAttributeDescription(),
            SharedConstants.I.character.combine.sameElementExpBonus),
        2 => Localize.I.Get("ItemDetailPopupCharacterMaterialPotentialStuffDescription"),
        3 => Localize.I.Get("ItemDetailPopupCharacterMaterialPotentialExtraStuffDescription"),
        _ when card.IsProfileIdCrystalBearMax || card.IsDedicatedCrystalBearMax() => Localize.I.Get("ItemDetailPopupCharacterMaterialLimitBreakStuffDescription"),
        _ => Localize.I.Format("ItemDetailPopupCharacterMaterialWishDescription", card.Rarity),
    };

    void SetItemDetail(string? title, string? description, int? amount = null)
    {
        (titleText.Value, descriptionText.Value) = (title ?? "", description ?? "");
        itemCountGroup.Active = amount != null;
        itemCountText.Value = (amount ?? 0).UpTo(MostShown);
    }

    /// Beside the icon, towards the middle of the screen; where there is no room, above or below it.
    void Place(Rect target)
    {
        var centre = target.ScreenCentre();
        highlightIcon.Rect.ScreenPosition = centre;
        highlightIcon.Rect.Scale = new(target.Size.X / highlightIcon.Rect.Size.X);

        var (panel, half) = (popupPanel.Rect, target.Size / 2);
        var (lowest, highest) = (new Vector2(popupScreenMargin) + panel.Size / 2, Screen - new Vector2(popupScreenMargin) - panel.Size / 2);
        bool left = centre.X < Screen.X / 2;
        float beside = centre.X + (left ? 1 : -1) * (half.X + popupMargin + panel.Size.X / 2);
        var place = beside >= lowest.X && beside <= highest.X
            ? new Vector2(beside, centre.Y)
            : new(centre.X, centre.Y + (centre.Y < Screen.Y / 2 ? 1 : -1) * (half.Y + popupMargin + panel.Size.Y / 2));
        panel.ScreenPosition = Vector2.Clamp(place, lowest, highest);
    }
}
