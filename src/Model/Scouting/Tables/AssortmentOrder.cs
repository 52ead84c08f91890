/*
 * Master row of an order, with its texts and the id of its schedule.
 */
namespace Quorvin.Model.Master;

[MasterTable("assortment_orders")]
public class AssortmentOrder : MasterRecord
{
    public string title = "";
    public string description = "";
    public int scheduleId;
}
