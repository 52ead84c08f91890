/*
 * Shows a currency's icon, and over soul stones a second mark for skills. Set looks up the icon's
 * name by type and then switches the mark on or off, so one thumbnail can show different
 * currencies in turn.
 */
namespace Quorvin.GUI;

/// The picture of a currency, with a mark for what it is spent on.
public sealed class PointResourceThumbnail : Component
{
    const string SkillIconPath = "thumb_icon_talent";

    [Layout] readonly Image icon = null!, usageImage = null!, backGround = null!;

    /// <summary>
    /// The icon takes over the thumbnail's size once, on creation.
    /// </summary>
    protected override void OnCreated() => icon.Rect.Size = Rect.Size;

    public void Set(Model.Master.PointResource pointResource)
    {
        // A type without a name here leaves the earlier picture and mark in place.
        if (NameOf(pointResource.EnumType) is not { } name) return;
        icon.Picture = IconAtlasManager.I.GetItemIcon(name);
        // Relies on the order of the enum: a value added between the small and the large soul
        // stone would get the mark too.
        bool forSkills = pointResource.EnumType is >= PointResourceType.SoulStoneSmall and <= PointResourceType.SoulStoneLarge;
        if (forSkills) usageImage.Picture = IconAtlasManager.I.GetItemIcon(SkillIconPath);
        usageImage.Enabled = forSkills;
    }

    public void BgVisible(bool visible) => backGround.Object.Active = visible;

    /// <summary>
    /// ClubBudget has an item icon here, whereas GiftableObjectIcon shows it with the header's
    /// coin.
    /// </summary>
    internal static string? NameOf(PointResourceType type) => type switch
    {
        PointResourceType.Star or PointResourceType.PurchasedStar => "thumb_star_item",
        PointResourceType.StarPiece => "thumb_starpiece_item",
        PointResourceType.ClubBudget => "thumb_clubbudget_item",
        PointResourceType.PocketMoney => "thumb_pocketmoney_item",
        PointResourceType.SoulStoneSmall => "thumb_soul_item_small",
        PointResourceType.SoulStoneMedium => "thumb_soul_item_medium",
        PointResourceType.SoulStoneLarge => "thumb_soul_item_large",
        PointResourceType.PieceOfWisdom => "thumb_pieceofwisdom_item",
        _ => null,
    };
}
