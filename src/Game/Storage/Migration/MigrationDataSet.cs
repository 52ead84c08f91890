namespace Quorvin.Migration;

/// The local data that a player takes along to another device.
public sealed class MigrationDataSet
{
    public string appVersion = "";
    public int formatVersion;
    public List<MigrationKeyValue> dataList = [];
}
