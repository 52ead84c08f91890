/*
 * Wraps an awakening material row as a MasterItem and passes the row to thumbnails.
 */
namespace Quorvin.Model;

public class AwakeningMaterial(Master.ItemAwakeningMaterial item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
