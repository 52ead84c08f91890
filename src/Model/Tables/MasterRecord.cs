namespace Quorvin.Model.Master;

/// A row of a master table. Its public fields are the columns. Unused ones stay, because they are part of the format.
public abstract class MasterRecord : IMasterRecordKey
{
    public int id;

    public int RecordKey => id;
}
