namespace Quorvin.Model.Master;

/// A row of a master table.
public interface IMasterRecordKey
{
    int RecordKey { get; }
}
