/*
 * Turns a skip ticket row into an item with a thumbnail.
 */
namespace Quorvin.Model;

public class SkipTicketItem(Master.ItemSkipTicket item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(ItemThumbnail t) => t.SetItem(item);
}
