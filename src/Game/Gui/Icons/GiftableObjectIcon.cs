using Quorvin.Model;

namespace Quorvin.GUI;

/// A reward: its picture and how many there are.
public sealed class GiftableObjectIcon : Component
{
    [Layout] readonly ItemThumbnail item = null!;
    [Layout] readonly Image thumbnail = null!;
    [Layout] readonly SceneObject elementImg = null!;
    [Layout] readonly Text? amount;

    public string CurrentTypeString { get; private set; } = "";
    public int CurrentId { get; private set; }
    public int CurrentAmount { get; private set; }

    public void SetGiftItem(string typeString, int id, int amount)
    {
        (CurrentTypeString, CurrentId, CurrentAmount) = (typeString, id, amount);
        GiftableTypeHelper.Parse(typeString, out var type, out int kind);
        elementImg.Active = (type, (ItemType)kind) == (GiftableType.Item, ItemType.AwakeningMaterial);
        if (type == GiftableType.Item) Item.GetMasterItem((ItemType)kind, id).SetThumbNail(item);
        else thumbnail.Picture = type switch
        {
            GiftableType.PointResource when PointResourceThumbnail.NameOf(GiftableTypeHelper.GetPointResourceType(typeString, id)) is { } name => IconAtlasManager.I.GetItemIcon(name),
            GiftableType.Character when Master.Character.Get(id) is { } card => card.GetCharacterListSquareSprite(),
            GiftableType.Trophy when Master.Trophy.Get(id) is { } trophy => IconAtlasManager.I.GetItemIcon($"trophy_{trophy.imageId:D7}_SA_rgb"),
            GiftableType.TrustPoint when Master.TrustPoint.Get(id) is { } gift => TrustPointThumbnail.PictureOf(gift),
            _ => null,
        };
        this.amount?.Value = amount > 1 ? $"×{amount:N0}" : "";
    }
}
