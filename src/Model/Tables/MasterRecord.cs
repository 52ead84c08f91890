namespace Quorvin.Model.Master;

/// A row of a master table. Its public fields are the table's columns, also those that nobody has asked for yet: they belong to the format.
public abstract class MasterRecord : IMasterRecordKey
{
    public int id;

    public int RecordKey => id;
}
