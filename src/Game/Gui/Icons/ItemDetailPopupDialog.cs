/*
 * Opens beside a reward's icon and explains the reward. Show asks Describe for the texts and the
 * count; if there are none, it closes itself and, for a character, opens the character's own
 * dialog instead. Otherwise it fills in the texts, has the popup laid out, places it next to the
 * icon and puts a bright copy of the icon into the highlight.
 */
using System.Numerics;
using Quorvin.Dialog;
using Quorvin.Model;

namespace Quorvin.GUI;

/// Beside a reward: what it is, and how many of it the player has.
public sealed class ItemDetailPopupDialog : DialogBase<ItemDetailPopupDialog, GiftableObjectIcon>
{
    /// <summary>
    /// Larger counts are cut: 1,000,000 shows as "999999+", while 999,999 still shows in full.
    /// </summary>
    const int MostShown = 999_999;

    /// <summary>
    /// The first is the gap between icon and popup, the second the least distance to the screen's
    /// upper and lower edges.
    /// </summary>
    [Layout] readonly float popupMargin = 16, popupScreenMargin = 20;
    [Layout] readonly Rect popup = null!;
    [Layout] readonly Text itemTitleText = null!, itemDescriptionText = null!, itemCountText = null!;
    [Layout] readonly SceneObject itemCountGroup = null!, highlight = null!;
    [Layout] readonly GiftableObjectIcon popupIcon = null!;

    public override void Show(GiftableObjectIcon icon)
    {
        var (type, id) = (icon.CurrentTypeString, icon.CurrentId);
        if (Describe(type, id) is not { } words)
        {
            Close();
            // The type is checked as well, since the id of another kind of reward can equal a
            // card's id.
            if (Master.Character.Get(id) is { } card && GiftableTypeHelper.IsCharacter(type)) CharacterDetailDialog.Open(new(card.CreateCharacter(1)) { StartTabMode = CharacterDetailDialog.TabMode.Skill, DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter, UpdateCharacterAsset = true });
            return;
        }
        (itemTitleText.Value, itemDescriptionText.Value) = (words.Title, words.Description);
        // Null means that there is nothing to count, as for trophies and titles. A count of 0 is
        // shown.
        itemCountGroup.Active = words.Count != null;
        itemCountText.Value = words.Count > MostShown ? $"{MostShown}+" : $"{words.Count}";
        // Amount 0 keeps a number off the popup's picture.
        popupIcon.SetGiftItem(type, id, 0);
        // Must come before Place, which reads the popup's size, and that can change with the texts
        // just set.
        World.Arranger.Rebuild(popup.Object);
        Place(icon.Rect);
        Highlight(icon.Object);
    }

    /// None for what has nothing to say here.
    static (string Title, string Description, int? Count)? Describe(string typeString, int id)
    {
        // The case is chosen by the class of the master data. Only material cards are described
        // here; other cards reach the last case, and the null makes Show open their own dialog. A
        // material the player doesn't have counts as 0.
        GiftableTypeHelper.Parse(typeString, out var type, out _);
        return (type, GiftableTypeHelper.GetMaster(typeString, id)) switch
        {
            (_, Model.Master.Character card) when card.IsMaterial() => (card.GetCharacterProfile()?.FullName ?? "", DescriptionOf(card), Player.MaterialCharacter.GetMaterialByCharacterId(id)?.amount ?? 0),
            (_, MasterItem item) => (item.title, item.description, GiftableTypeHelper.GetAmount(typeString, id)),
            (_, Model.Master.PointResource resource) => (resource.title, resource.description, PointResource.CurrentAmount(resource.EnumType)),
            (_, Model.Master.Trophy trophy) => (trophy.title, trophy.description, null),
            (_, Model.Master.Epithet epithet) => (epithet.title, epithet.description, null),
            _ => null,
        };
    }

    /// <summary>
    /// Every value other than 0 to 3 gets the limit break text.
    /// </summary>
    static string DescriptionOf(Model.Master.Character card) => card.combineStuffCharacter switch
    {
        0 => Localize.I.Get("ItemDetailPopupCharacterMaterialSellStuffDescription"),
        1 => Localize.I.Get("ItemDetailPopupCharacterMaterialNormalDescription"),
        2 => Localize.I.Get("ItemDetailPopupCharacterMaterialPotentialStuffDescription"),
        3 => Localize.I.Get("ItemDetailPopupCharacterMaterialPotentialExtraStuffDescription"),
        _ => Localize.I.Get("ItemDetailPopupCharacterMaterialLimitBreakStuffDescription"),
    };

    // The reward itself stays bright.
    void Highlight(SceneObject icon)
    {
        // Removes the copy from an earlier call, or the two would lie on top of each other.
        highlight.DestroyChildren();
        var copy = icon.Copy(highlight).Rect;
        // The copy has a new parent, so it is anchored to a point before it takes over the icon's
        // size and place on the screen.
        copy.AnchorAt(new(0.5f));
        (copy.Size, copy.ScreenPosition) = (icon.Rect.Size, icon.Rect.ScreenPosition);
    }

    // On the side where there is more room.
    void Place(Rect target)
    {
        // Two opposite corners of the icon on the screen. Local points count from the pivot: at
        // pivot 0.5, a width of 100 runs from -50 to 50.
        var (from, to) = (target.ToScreen(target.Size * -target.Pivot), target.ToScreen(target.Size * (Vector2.One - target.Pivot)));
        var half = popup.Size / 2;
        // With a screen 1000 wide, a popup 300 wide and the margin 16, an icon from 100 to 200
        // puts the popup's center at 200 + 16 + 150 = 366.
        float x = (from.X + to.X) / 2 < Engine.Screen.Width / 2 ? to.X + popupMargin + half.X : from.X - popupMargin - half.X;
        // Level with the icon, but kept inside the margins. Math.Clamp requires that the popup and
        // both margins fit into the screen's height.
        float y = Math.Clamp((from.Y + to.Y) / 2, popupScreenMargin + half.Y, Engine.Screen.Height - popupScreenMargin - half.Y);
        // x and y are the popup's center, while the position is that of its pivot. For pivot 0 and
        // width 300 this moves it by -150.
        popup.ScreenPosition = new Vector2(x, y) + popup.Size * (popup.Pivot - new Vector2(0.5f));
    }
}
