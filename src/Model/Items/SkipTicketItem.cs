/*
 * Shows a skip ticket with the texts and thumbnail of its row.
 */
namespace Quorvin.Model;

public class SkipTicketItem(Master.ItemSkipTicket item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
