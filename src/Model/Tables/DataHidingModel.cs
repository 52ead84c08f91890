namespace Quorvin.Model;

/// The table rows that the server currently hides.
public class DataHidingModel
{
    public List<DataHiding>? dataHidings;
    public int cacheExpireAt;

    public DataHiding? GetHideData(string tableName) => dataHidings?.Find(hiding => hiding.hideTableName == tableName);

    public bool IsCacheExpired() => cacheExpireAt < TimeManager.ClientTimeStamp;
}
