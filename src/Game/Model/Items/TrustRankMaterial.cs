/*
 * Turns a trust rank material row into an item with a thumbnail.
 */
namespace Quorvin.Model;

public class TrustRankMaterial(Master.ItemTrustRankMaterial item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(ItemThumbnail t) => t.SetItem(item);
}
