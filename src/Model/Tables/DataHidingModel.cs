namespace Quorvin.Model;

/// The master rows that the server hides for now.
public class DataHidingModel
{
    public List<DataHiding>? dataHidings;
    public int cacheExpireAt;

    public DataHiding? GetHideData(string tableName) => dataHidings?.Find(hiding => hiding.hideTableName == tableName);

    public bool IsCacheExpired() => cacheExpireAt < TimeManager.ClientTimeStamp;
}
