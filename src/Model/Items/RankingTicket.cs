/*
 * Shows a ranking ticket with the texts and thumbnail of its row.
 */
namespace Quorvin.Model;

public class RankingTicket(Master.ItemRankingTicket item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
