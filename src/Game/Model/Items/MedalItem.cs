/*
 * Turns a medal row into an item with a thumbnail.
 */
namespace Quorvin.Model;

public class MedalItem(Master.ItemMedal item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(ItemThumbnail t) => t.SetItem(item);
}
