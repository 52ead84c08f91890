/*
 * Shows a recovery item with the texts and thumbnail of its row.
 */
namespace Quorvin.Model;

public class RecoverItem(Master.ItemRecoverItem item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
