namespace Quorvin.Model.AssortmentOrderGacha;

public class AssortmentMyOrder
{
    public int assortmentOrderId;
    public string title = "";
    public string description = "";
    public string startAt = "";
    public string endAt = "";
    public int executeCount; // counted against the next
    public int executableCount;
    public int executedCount;
    public int orderChangeCount;
    public int orderChangeableCount; // what is left
}
