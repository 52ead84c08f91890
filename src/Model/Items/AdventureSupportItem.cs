/*
 * Wraps an adventure support row as a MasterItem and passes the row to thumbnails.
 */
namespace Quorvin.Model;

public class AdventureSupportItem(Master.ItemAdventureSupport item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
