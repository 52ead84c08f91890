/*
 * Wraps a gacha ticket row as a MasterItem and passes the row to thumbnails.
 */
namespace Quorvin.Model;

public class GachaTicket(Master.ItemGachaTicket item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
