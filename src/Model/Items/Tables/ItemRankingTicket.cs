/*
 * Describes a ranking ticket by its texts and image override.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_ranking_tickets")]
public class ItemRankingTicket : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}
