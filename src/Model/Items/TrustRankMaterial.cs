/*
 * Shows a trust rank material with the texts and thumbnail of its row.
 */
namespace Quorvin.Model;

public class TrustRankMaterial(Master.ItemTrustRankMaterial item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
