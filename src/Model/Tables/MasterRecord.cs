namespace Quorvin.Model.Master;

/// A row of a master table. Its public fields are the table's columns.
public abstract class MasterRecord : IMasterRecordKey
{
    public int id;

    public int RecordKey => id;
}
