/*
 * Describes the reward of an icon and places a popup next to it. Show lets Describe fill in the
 * texts first; if that returns false, the popup closes without being placed. Otherwise the reward
 * is drawn twice, in the popup and as a highlight over the held icon, and Place arranges both.
 */
using System.Numerics;

namespace Quorvin.Dialog;

/// Explains a reward beside its icon while the player holds it.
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
        // The popup tells how many the player owns, not how many the reward gives, so its icon
        // carries no amount.
        popupIcon.SetAmount(0);
        highlightIcon.SetGiftItem(icon);
        Place(icon.Rect);
    }

    /// False for girls, who have a dialog of their own, and for rewards without a description.
    bool Describe(GiftableObjectIcon icon)
    {
        var (type, id) = (icon.CurrentTypeString, icon.CurrentId);
        switch (GiftableTypeHelper.GetMaster(type, id))
        {
            // Material cards fail this condition and go on to the next case, where they are
            // described like items.
            case Model.Master.Character card when !card.IsMaterial():
                CharacterDetailDialog.Open(new(card.CreateCharacter(1))
                {
                    StartTabMode = CharacterDetailDialog.TabMode.Skill,
                    DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter,
                    UpdateCharacterAsset = true,
                });
                return false;
            case Model.Master.Character or MasterItem:
                SetItemDetail(ItemDescription.Of(type, id), GiftableTypeHelper.GetAmount(type, id));
                return true;
            case Model.Master.PointResource points:
                SetItemDetail(ItemDescription.Of(type, id), PointResource.CurrentAmount(points.EnumType));
                return true;
            case Model.Master.Trophy or Model.Master.Epithet or Model.Master.TrustPoint:
                // No amount is passed for these, which hides the count.
                SetItemDetail(ItemDescription.Of(type, id));
                return true;
            default: return false;
        }
    }

    /// The use of a daruma or a ball.
    public static string UseOf(Model.Master.Character card) => card.SupplyKind switch
    {
        SupplyKind.None when card.sellStuffCharacter => Localize.I.Get("ItemDetailPopupCharacterMaterialSellStuffDescription"),
        SupplyKind.None => card.GetCharacterProfile()?.description ?? "",
        SupplyKind.Levels => Localize.I.Format("ItemDetailPopupCharacterMaterialNormalDescription", card.Element.GetAttributeDescription(),
            SharedConstants.I.character.combine.sameElementExpBonus),
        SupplyKind.Potentials => Localize.I.Get("ItemDetailPopupCharacterMaterialPotentialStuffDescription"),
        SupplyKind.ExtraPotentials => Localize.I.Get("ItemDetailPopupCharacterMaterialPotentialExtraStuffDescription"),
        _ when card.IsProfileIdCrystalBearMax || card.IsDedicatedCrystalBearMax() =>
            Localize.I.Get("ItemDetailPopupCharacterMaterialLimitBreakStuffDescription"),
        _ => Localize.I.Format("ItemDetailPopupCharacterMaterialWishDescription", card.Rarity),
    };

    void SetItemDetail((string Title, string Use) words, int? amount = null)
    {
        (titleText.Value, descriptionText.Value) = words;
        // Null hides the count, while 0 is still shown as an amount. Larger numbers are limited to
        // 999999.
        itemCountGroup.Active = amount != null;
        itemCountText.Value = (amount ?? 0).UpTo(MostShown);
    }

    /// Places the popup beside the icon, towards the middle of the screen; without room there, above or below it.
    void Place(Rect target)
    {
        var center = target.ScreenCenter();
        highlightIcon.Rect.ScreenPosition = center;
        // Scaled by width alone and equally in all directions: a highlight 100 wide over an icon
        // 120 wide gets 1.2.
        highlightIcon.Rect.Scale = new(target.Size.X / highlightIcon.Rect.Size.X);

        var (panel, half) = (popupPanel.Rect, target.Size / 2);
        // The limits apply to the panel's centre, hence half its size: a panel 400 wide with a
        // margin of 24 can't go below X 224.
        var (lowest, highest) = (new Vector2(popupScreenMargin) + panel.Size / 2, Screen - new Vector2(popupScreenMargin) - panel.Size / 2);
        bool left = center.X < Screen.X / 2;
        // An icon in the left half gets the panel on its right, and the other way round. With a
        // centre at 100, an icon 80 wide, a margin of 18 and a panel 400 wide, this is 100 + 40 +
        // 18 + 200 = 358.
        float beside = center.X + (left ? 1 : -1) * (half.X + popupMargin + panel.Size.X / 2);
        // If that X is outside the limits, the panel keeps the icon's X and moves vertically
        // towards the middle instead.
        var place = beside >= lowest.X && beside <= highest.X
            ? new Vector2(beside, center.Y)
            : new(center.X, center.Y + (center.Y < Screen.Y / 2 ? 1 : -1) * (half.Y + popupMargin + panel.Size.Y / 2));
        // Only X was checked for the place beside the icon, and the other place wasn't checked at
        // all. Near an edge the panel is therefore pushed back inside the margins.
        panel.ScreenPosition = Vector2.Clamp(place, lowest, highest);
    }
}
