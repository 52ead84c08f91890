/*
 * Turns an adventure support row into an item with a thumbnail.
 */
namespace Quorvin.Model;

public class AdventureSupportItem(Master.ItemAdventureSupport item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(ItemThumbnail t) => t.SetItem(item);
}
