using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A master table as it is stored.
public abstract class ArrayContainer<T> where T : class, IMasterRecordKey
{
    public T[]? ObjectArray;
}
