/*
 * Shows a medal with the texts and thumbnail of its master row.
 */
namespace Quorvin.Model;

public class MedalItem(Master.ItemMedal item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
