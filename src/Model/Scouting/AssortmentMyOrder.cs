/*
 * Plain state of the player's own order; PlayerAssortmentMyOrderController derives the remaining
 * executions from executableCount minus executeCount.
 */
namespace Quorvin.Model.AssortmentOrderGacha;

public class AssortmentMyOrder
{
    public int assortmentOrderId;
    public string title = "";
    public string description = "";
    public string startAt = "";
    public string endAt = "";
    public int executeCount; // towards the next one
    public int executableCount;
    public int executedCount;
    public int orderChangeCount;
    public int orderChangeableCount; // the remaining number
}
