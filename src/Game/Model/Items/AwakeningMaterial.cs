/*
 * Turns an awakening material row into an item with a thumbnail.
 */
namespace Quorvin.Model;

public class AwakeningMaterial(Master.ItemAwakeningMaterial item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(ItemThumbnail t) => t.SetItem(item);
}
